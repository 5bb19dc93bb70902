/*
 * Lays the camera's picture, a switch button, a close button and the shutter over a whole page.
 * What is shown follows the status of the camera cubit, which the page around it owns: the stage
 * neither starts the camera when it appears nor closes it when it goes. A refusal leads to the
 * settings dialog and then off the page, while a missing camera leaves the page open with a button
 * for choosing a file.
 */
import type { ReactNode, RefObject } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { CloseIconButton, IconButton } from '#ui/controls/IconButtons.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { showPermissionSettingsDialog } from '#ui/dialogs/permissionRequests.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import type { CameraCubit } from './CameraCubit.ts';
import { CameraPreview } from './CameraPreview.tsx';
import css from './CameraStage.module.css';

interface CameraStageProps {
  camera: CameraCubit;
  /**
   * Handed on to the video element, so that the owner can reach the picture for its shutter.
   */
  preview: RefObject<HTMLVideoElement | null>;
  /**
   * Its tap arrives only while the status is on. Being busy does not disable it, so a busy owner
   * can still be tapped, for instance to end what it began.
   */
  shutter: { label: string; sign: ReactNode; onTap: () => void };
  /** On a device without a camera a file serves as well. */
  onChooseFile: () => Promise<void>;
  /** Says so. */
  unavailableText: string;
  /** Keeps the camera that is on. */
  isBusy?: boolean;
  /** Lies over the picture. */
  children?: ReactNode;
}

/** A page that is nothing but a camera. */
export function CameraStage({ camera, preview, shutter, isBusy, children, ...fallback }: CameraStageProps) {
  // The two props for a device without a camera are gathered in `fallback`.
  const { spoken, text } = useTexts();
  const { status } = useHolder(camera);
  useStatusBarStyle('--camera-ground', true);
  const closePage = useClosePage();
  // Closing waits for the dialog, as the page would otherwise go while the user still reads it.
  useHolderListener(
    camera,
    state => state.status === 'refused' && void showPermissionSettingsDialog('camera').then(() => closePage()),
  );
  return (
    <main className={css.stage}>
      <CameraPreview ref={preview} camera={camera} />
      {children}
      {status === 'unavailable' && (
        <div className={css.unavailable}>
          <p role="alert">{fallback.unavailableText}</p>
          <SecondaryButton label={text('gallery')} onPressed={() => void fallback.onChooseFile()} />
        </div>
      )}
      <div className={css.topBar}>
        {!isBusy && (
          <IconButton
            icon="assets/images/ic_switch_camera.svg"
            label={spoken('switchCamera')}
            color="var(--on-dark)"
            onTap={() => camera.switchCamera()}
          />
        )}
        <CloseIconButton color="var(--on-dark)" />
      </div>
      <PlainButton className={css.shutter} aria-label={shutter.label} disabled={status !== 'on'} onTap={shutter.onTap}>
        {shutter.sign}
      </PlainButton>
    </main>
  );
}
