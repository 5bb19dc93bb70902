import { useHolder } from '#core/useHolder.ts';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import css from './MessageStripView.module.css';
import { messageStrip } from './toast.ts';

export function MessageStripView() {
  const strip = useHolder(messageStrip);
  // The region is there before its message, else screen readers miss the first one.
  return (
    <div className={css.area} role="status">
      {strip && (
        <div key={strip.id} className={css.strip}>
          <p className={css.message}>
            <bdi>{strip.message}</bdi>
          </p>
          <CloseIconButton color="var(--on-dark)" onTap={() => messageStrip.hide(strip.id)} />
        </div>
      )}
    </div>
  );
}
