import { Capacitor } from '@capacitor/core';

/**
 * An iPhone tells how large its user wants letters by a font of its own. Android enlarges them itself. They never shrink:
 * an iPhone zooms in on a field of less than 16 px, and may stay there.
 */
export function followLetterSize(): void {
  if (Capacitor.getPlatform() !== 'ios') return;
  const sample = document.createElement('span');
  sample.style.font = '-apple-system-body';
  document.head.append(sample);
  const measure = () => {
    const size = Number.parseFloat(getComputedStyle(sample).fontSize);
    document.documentElement.style.fontSize = `${Math.max(1, Math.min(size / usual, largest)) * 100}%`;
  };
  measure();
  // It is changed in the settings, while the app waits behind them.
  document.addEventListener('visibilitychange', measure);
}

const usual = 17;
/** Every page has room for letters of twice the size. */
const largest = 2;
