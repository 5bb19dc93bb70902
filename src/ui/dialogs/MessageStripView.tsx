import { useEffect } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './MessageStripView.module.css';
import { messageStrip } from './toast.ts';

export function MessageStripView() {
  const message = useHolder(messageStrip);
  useEffect(() => {
    // Before the tap does anything, which may bring a message of its own.
    document.addEventListener('click', messageStrip.noteTap, true);
    return () => document.removeEventListener('click', messageStrip.noteTap, true);
  }, []);
  // The region is there before its message, else screen readers miss the first one.
  return (
    <div className={css.area} role="status">
      {message && (
        <div key={message} ref={takeRoom} className={css.strip}>
          <BidiText as="p" className={css.message}>
            {message}
          </BidiText>
          <CloseIconButton color="var(--on-dark)" onTap={messageStrip.hide} />
        </div>
      )}
    </div>
  );
}

/** Tells the style sheets how much a page has to leave free whose content can't lie below it. */
function takeRoom(strip: HTMLElement | null) {
  if (!strip) return;
  const { style } = document.documentElement;
  style.setProperty('--message-room', `calc(${strip.offsetHeight}px + 2 * var(--gap8))`);
  return () => void style.removeProperty('--message-room');
}
