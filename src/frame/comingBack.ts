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
  let restsUntil = 0;
  let later: ReturnType<typeof setTimeout> | undefined;
  /** A backend in trouble is not asked anew with each tap, but once for several of them. */
  const tellSeldom = () => {
    clearTimeout(later);
    const rest = restsUntil - performance.now();
    if (rest > 0) {
      later = setTimeout(tellSeldom, rest);
      return;
    }
    restsUntil = performance.now() + 30_000;
    tellIfSeen();
  };
  const navigation = get(NavigationService);
  let { tab } = navigation.state;
  navigation.subscribe(now => {
    if (now.tab === tab) return;
    tab = now.tab;
    tellSeldom();
  });
  document.addEventListener('visibilitychange', tellIfSeen);
  window.addEventListener('online', tellIfSeen);
}
