import { Cubit } from '#core/Cubit.ts';
import { followKeyboard } from './keyboard.ts';
import { designUnits, layoutOf, type ScreenSize } from './layout.ts';
import { followLetterSize } from './letterSize.ts';

/** Keeps the design units on the root element and the answers of `useLayout` in step with the screen. */
export function followScreen(): void {
  window.addEventListener('resize', () => screenSize.measure());
  screenSize.subscribe(setDesignUnits);
  screenSize.measure();
  followKeyboard();
  followLetterSize();
}

class ScreenSizeCubit extends Cubit<ScreenSize> {
  measure(): void {
    const measured = { width: window.innerWidth, height: window.innerHeight };
    if (!isKeyboardOpening(this.state, measured)) this.emit(measured);
  }
}

export const screenSize = new ScreenSizeCubit({ width: 0, height: 0 });

/** A keyboard makes the window lower, and only while something is being typed into. */
function isKeyboardOpening(before: ScreenSize, now: ScreenSize): boolean {
  return (
    now.width === before.width &&
    now.height < before.height &&
    matchMedia('(pointer: coarse)').matches &&
    document.activeElement?.matches('input, textarea, [contenteditable]') === true
  );
}

function setDesignUnits(size: ScreenSize): void {
  const { w, h, r } = designUnits(size);
  const { isPhoneBreakpoint, isCompactLayout } = layoutOf(size);
  // One design unit: by width, by height, by the smaller factor; --rw and --rh are scaled on phones only.
  const units = {
    '--w': `${w}px`,
    '--h': `${h}px`,
    '--r': `${r}px`,
    '--rw': isPhoneBreakpoint ? `${w}px` : '1px',
    '--rh': isPhoneBreakpoint ? `${h}px` : '1px',
    '--dialog-max-width': isCompactLayout ? 'none' : '450px',
  };
  for (const [name, value] of Object.entries(units)) document.documentElement.style.setProperty(name, value);
}
