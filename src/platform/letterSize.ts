import { Capacitor, type PluginListenerHandle, registerPlugin } from '@capacitor/core';

interface LetterSizePlugin {
  addListener(event: 'changed', listener: (now: { scale: number }) => void): Promise<PluginListenerHandle>;
}

const letterSize = registerPlugin<LetterSizePlugin>('LetterSize');

/** Tells how large the user of a phone wants letters: now, and whenever he changes it. The usual size is 1. */
export function followLetterSize(tell: (scale: number) => void): void {
  const system = Capacitor.getPlatform();
  if (system === 'android') void letterSize.addListener('changed', ({ scale }) => tell(scale));
  if (system === 'ios') followSample(tell);
}

/** An iPhone tells it by a font of its own. */
function followSample(tell: (scale: number) => void): void {
  const sample = document.createElement('span');
  sample.style.font = '-apple-system-body';
  document.head.append(sample);
  // Never smaller: it zooms in on a field of less than 16 px, and may stay there.
  const measure = () => tell(Math.max(1, Number.parseFloat(getComputedStyle(sample).fontSize) / usual));
  measure();
  // It is changed in the settings, while the app waits behind them.
  document.addEventListener('visibilitychange', measure);
}

const usual = 17;
