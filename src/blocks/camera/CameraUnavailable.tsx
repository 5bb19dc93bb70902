import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import css from './CameraUnavailable.module.css';

/** On a device without a camera a file serves as well. */
export function CameraUnavailable({ onChooseFile }: { onChooseFile: () => Promise<void> }) {
  const { text } = useTexts();
  return (
    <div className={css.notice}>
      <p role="alert">{text('cameraUnavailable')}</p>
      <SecondaryButton label={text('gallery')} onPressed={() => void onChooseFile()} />
    </div>
  );
}
