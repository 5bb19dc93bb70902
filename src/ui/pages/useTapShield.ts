import { useLayoutEffect } from 'react';

/**
 * Holds back the second of two quick taps, which was not meant for what the first has brought under the finger. Another
 * control that has come to lie there is noticed by itself. This is for what can't be: a view that takes longer to appear,
 * or a button that now acts on something else. Taps elsewhere, scrolling and the keyboard are never held back.
 */
export function useTapShield(shown: unknown): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: that it has changed is what counts
  useLayoutEffect(raise, [shown]);
}

interface Tap {
  x: number;
  y: number;
  control: Element | null;
}

/** As long, and in CSS pixels as far, as two taps may be apart to count as a double one. */
const doubleTap = 500;
const sameSpot = 40;

let lastTap: Tap | undefined;
let timer: ReturnType<typeof setTimeout>;
let watchTimer: ReturnType<typeof setTimeout>;
/** What tests look at too. */
const { dataset } = document.documentElement;

function raise(): void {
  if (!lastTap) return;
  dataset.tapShield = 'true';
  clearTimeout(timer);
  timer = setTimeout(lower, doubleTap);
}

function lower(): void {
  delete dataset.tapShield;
}

function holdBackSecondTap(event: MouseEvent): void {
  const isByKeyboard = event.detail === 0;
  if (isByKeyboard) return;
  const { clientX: x, clientY: y } = event;
  if (dataset.tapShield && lastTap && Math.hypot(x - lastTap.x, y - lastTap.y) < sameSpot) {
    event.preventDefault();
    event.stopPropagation();
  } else if (event.type === 'click') {
    lastTap = { x, y, control: controlAt(x, y) };
    lower();
    watchUnderFinger();
  }
}

const changes = new MutationObserver(() => {
  const control = lastTap && controlAt(lastTap.x, lastTap.y);
  if (!control || control === lastTap?.control) return;
  changes.disconnect();
  // The shield of the view itself is not to last longer, unless a second tap could do what can't be undone.
  if (!dataset.tapShield || control.closest('[data-final="true"]')) raise();
});

/** For as long as a second tap may follow. */
function watchUnderFinger(): void {
  changes.observe(document.body, { subtree: true, childList: true, attributes: true });
  clearTimeout(watchTimer);
  watchTimer = setTimeout(() => changes.disconnect(), doubleTap);
}

const controlAt = (x: number, y: number): Element | null =>
  document.elementFromPoint(x, y)?.closest('a, button, input, label, textarea') ?? null;

for (const type of ['mousedown', 'click'] as const) addEventListener(type, holdBackSecondTap, true);
