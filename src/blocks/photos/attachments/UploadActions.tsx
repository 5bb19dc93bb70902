import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './UploadActions.module.css';

interface UploadActionsProps {
  /** How many files there are already. */
  count: number;
  onPreview: () => void;
  onUpload: () => void;
  isFull?: boolean;
}

/** Adds a file to a request and shows those that it has. */
export function UploadActions({ count, onPreview, onUpload, isFull }: UploadActionsProps) {
  const { text, capital } = useTexts();
  return (
    <div className={css.actions}>
      {count > 0 && (
        <PlainButton className={css.preview} onTap={onPreview}>
          {capital(text('previewPhotosCount', count))}
        </PlainButton>
      )}
      <div className={css.upload}>
        <PrimaryButton label={text('uploadPhotos')} height={32} fitsContent enabled={!isFull} onPressed={onUpload} />
      </div>
    </div>
  );
}
