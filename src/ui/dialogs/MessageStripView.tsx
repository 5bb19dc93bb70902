import { useHolder } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import css from './MessageStripView.module.css';
import { messageStrip } from './toast.ts';

export function MessageStripView() {
  const message = useHolder(messageStrip);
  const { directionOf } = useTexts();
  // The region is there before its message, else screen readers miss the first one.
  return (
    <div className={css.area} role="status">
      {message && (
        <div key={message} className={css.strip}>
          <p className={css.message}>
            <bdi dir={directionOf(message)}>{message}</bdi>
          </p>
          <CloseIconButton color="var(--on-dark)" onTap={messageStrip.hide} />
        </div>
      )}
    </div>
  );
}
