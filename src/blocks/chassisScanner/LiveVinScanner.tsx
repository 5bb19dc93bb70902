/*
 * Shows the camera's picture with a window in it, and gives the scanner a function that cuts out
 * of the current frame what lies under that window. The scanner calls it with one width after
 * another and emits the words it read, which are then laid over the window. How the device is held
 * and the zoom decide which part is cut, so window and cut have to follow the same values.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import type { CameraCubit } from '#blocks/camera/CameraCubit.ts';
import { CameraPreview } from '#blocks/camera/CameraPreview.tsx';
import { useDeviceHold } from '#blocks/camera/useDeviceHold.ts';
import { useHolder } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { cut, sizeOf } from '#platform/pictures.ts';
import { usePinch } from '#ui/controls/usePinch.ts';
import css from './LiveVinScanner.module.css';
import type { ScannerCubit } from './ScannerCubit.ts';
import { scannedPart, scanWindow } from './scanWindow.ts';

/** Shows what the camera sees, a window for the number, and the words that were read in it. */
export function LiveVinScanner({ camera, scanner }: { camera: CameraCubit; scanner: ScannerCubit }) {
  const { text } = useTexts();
  const { status } = useHolder(camera);
  const { words, picture } = useHolder(scanner);
  const preview = useRef<HTMLVideoElement>(null);
  const turn = useDeviceHold();
  const { zoom, pinch } = usePinch({ largest: () => 10 });

  // An effect event sees the turn and zoom of the latest render, so the endless loop below needn't
  // be started anew when they change.
  const look = useEffectEvent((width: number) => {
    const video = preview.current;
    // Without a frame the video's width is 0; null lets the scanner skip this round and look again
    // after its pause.
    if (!video?.videoWidth) return null;
    const part = scannedPart(sizeOf(video), { width: video.clientWidth, height: video.clientHeight }, turn, zoom);
    // The longer side of the part gets the wanted width: 1000 by 167 at 580 is scaled by 0.58, and
    // an upright 233 by 714 by about 0.81.
    return cut(video, { part, turn, scale: width / Math.max(part.width, part.height) });
  });
  // The loop ends when the scanner is closed; void keeps its promise from being returned as the
  // effect's cleanup.
  useEffect(() => void scanner.watch(width => look(width)), [scanner]);

  // Not divided by the zoom, as the window stands outside the scaled picture; scannedPart divides
  // instead.
  const window = scanWindow(turn);
  // Shares of the preview are already parts of 1, while word boxes are in pixels of the picture
  // read: 29 of 580 becomes 5%.
  const percent = (length: number, whole = 1) => `${(100 * length) / whole}%`;
  return (
    <div className={css.scanner} {...pinch}>
      <div className={css.picture} style={{ scale: zoom }}>
        <CameraPreview ref={preview} camera={camera} />
      </div>
      {status === 'on' && (
        <div className={css.window} style={{ width: percent(window.width), height: percent(window.height) }}>
          <div
            className={css.words}
            style={{ '--turn': `${-turn}deg` } as CSSProperties}
            data-sideways={turn % 180 !== 0}
          >
            {words.map(({ text: word, box }) => (
              <span
                key={`${box.x} ${box.y}`}
                className={css.word}
                style={{ left: percent(box.x, picture.width), top: percent(box.y + box.height, picture.height) }}
              >
                {word}
              </span>
            ))}
          </div>
        </div>
      )}
      {status === 'refused' && <p className={css.notice}>{text('cameraPermissionNotAllowed')}</p>}
      {status === 'unavailable' && <p className={css.notice}>{text('cameraUnavailable')}</p>}
    </div>
  );
}
