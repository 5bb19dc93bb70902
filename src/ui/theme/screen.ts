import { Cubit } from '#core/Cubit.ts';
import { followLetterSize } from '#platform/letterSize.ts';
import { followKeyboard } from './keyboard.ts';
import { designUnits, layoutOf, type ScreenSize } from './layout.ts';
import { followTouch } from './touch.ts';

/** Keeps the answers of `useLayout`, and what the style sheets know of the screen, in step with it. */
export function followScreen(): void {
  window.addEventListener('resize', () => screenSize.measure());
  // It may have been split while a keyboard was open.
  window.addEventListener('focusout', () => setTimeout(() => screenSize.measure(), keyboardClosing));
  screenSize.subscribe(tellStyleSheets);
  screenSize.measure();
  followKeyboard();
  followLetterSize(scaleLetters);
  followTouch();
}

/** Every page has room for letters of twice the size. */
function scaleLetters(scale: number): void {
  document.documentElement.style.fontSize = `${Math.min(scale, 2) * 100}%`;
}

class ScreenSizeCubit extends Cubit<ScreenSize> {
  measure(): void {
    const measured = { width: window.innerWidth, height: window.innerHeight };
    if (!isKeyboardOpening(this.state, measured)) this.emit(measured);
  }
}

export const screenSize = new ScreenSizeCubit({ width: 0, height: 0 });

/** The longest that a keyboard takes to go, in milliseconds. */
const keyboardClosing = 1000;

/** A keyboard makes the window lower, and only while something is being typed into. */
function isKeyboardOpening(before: ScreenSize, now: ScreenSize): boolean {
  return (
    now.width === before.width &&
    now.height < before.height &&
    matchMedia('(pointer: coarse)').matches &&
    document.activeElement?.matches('input, textarea, [contenteditable]') === true
  );
}

/**
 * On the root element. A style sheet asks it for the layout, as in `:root[data-layout="wide"] .card`: to a media query, a
 * screen with a keyboard on it may lie on its side.
 */
function tellStyleSheets(size: ScreenSize): void {
  const { isPhoneBreakpoint, isCompactLayout, isNarrowScreen } = layoutOf(size);
  const { dataset, style } = document.documentElement;
  dataset.layout = isCompactLayout ? 'compact' : 'wide';
  dataset.narrow = String(isNarrowScreen);
  const { w, h, r } = designUnits(size);
  // One design unit: by width, by height, by the smaller factor; --rw and --rh are scaled on phones only.
  const units = {
    '--w': `${w}px`,
    '--h': `${h}px`,
    '--r': `${r}px`,
    '--rw': isPhoneBreakpoint ? `${w}px` : '1px',
    '--rh': isPhoneBreakpoint ? `${h}px` : '1px',
    '--screen-height': `${size.height}px`,
  };
  for (const [name, value] of Object.entries(units)) style.setProperty(name, value);
}
