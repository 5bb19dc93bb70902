import { useLayoutEffect } from 'react';

/**
 * Whenever another page or step is shown, holds back the second of two quick taps, which was not meant for it. Taps
 * elsewhere, scrolling and the keyboard reach it at once.
 */
export function useTapShield(shownView: number | undefined): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another view is what counts
  useLayoutEffect(raise, [shownView]);
}

/** As long, and in CSS pixels as far, as two taps may be apart to count as a double one. */
const doubleTap = 500;
const sameSpot = 40;

let lastTap: { x: number; y: number } | undefined;
let timer: ReturnType<typeof setTimeout>;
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
    lastTap = { x, y };
    lower();
  }
}

for (const type of ['mousedown', 'click'] as const) addEventListener(type, holdBackSecondTap, true);
