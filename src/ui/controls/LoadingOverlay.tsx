import { useLayoutEffect, useRef } from 'react';
import { useHoldModal } from '#ui/dialogs/ModalLayer.tsx';
import css from './LoadingOverlay.module.css';
import { ProgressLine } from './ProgressLine.tsx';
import { Spinner } from './Spinner.tsx';

/** Covers the page or sheet in which it lies while a request runs. What has the focus keeps it. */
export function LoadingOverlay({ progress }: { progress?: number }) {
  const overlay = useRef<HTMLDivElement>(null);
  useHoldModal();
  useLayoutEffect(() => {
    const covered = overlay.current?.parentElement;
    for (const type of actions) covered?.addEventListener(type, ignore, { capture: true });
    return () => {
      for (const type of actions) covered?.removeEventListener(type, ignore, { capture: true });
    };
  }, []);
  return (
    <div ref={overlay} className={css.overlay} aria-busy>
      <Spinner />
      {progress !== undefined && (
        <div className={css.progress}>
          <ProgressLine value={progress} />
        </div>
      )}
    </div>
  );
}

/** How a keyboard or a screen reader would use what is covered. */
const actions = ['click', 'keydown', 'beforeinput'];

function ignore(event: Event): void {
  if (event instanceof KeyboardEvent && event.key !== 'Enter') return;
  event.preventDefault();
  event.stopPropagation();
}
