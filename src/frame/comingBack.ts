import { get } from './locator.ts';
import { NavigationService } from './navigation/NavigationService.ts';

const listeners = new Set<() => unknown>();

/**
 * The dealer, another device and the clock change what the app keeps of the backend. So whoever keeps some of it hears
 * when its user comes back: to the app, to another of its tabs, or with the connection. Answers how to stop.
 */
export function onComingBack(listener: () => unknown): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function followComingBack(): void {
  const tell = () => {
    for (const listener of [...listeners]) listener();
  };
  const tellIfSeen = () => document.hidden || tell();
  const navigation = get(NavigationService);
  let { tab } = navigation.state;
  let toldAt = Number.NEGATIVE_INFINITY;
  navigation.subscribe(now => {
    if (now.tab === tab) return;
    tab = now.tab;
    // A backend in trouble is not asked anew with each tap.
    if (performance.now() - toldAt < 30_000) return;
    toldAt = performance.now();
    tell();
  });
  document.addEventListener('visibilitychange', tellIfSeen);
  window.addEventListener('online', tellIfSeen);
}
