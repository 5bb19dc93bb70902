import { withScheme } from '#core/withScheme.ts';

/** Shows outside web content over an element of a page. */
export interface WebFrame {
  load(url: string): void;
  /** Steps through the history of the content, back by a negative number. */
  go(steps: -1 | 1): void;
  /** Closes the window that the content has opened last. */
  closeWindow(): void;
  /** Makes room for what the app shows in its place: a phone lays outside content above all else. */
  setAside(isAside: boolean): void;
  close(): void;
}

export interface WebFrameEvents {
  /** A browser tells the address of a page only when the page itself does. */
  onFinished: (address: string | null) => void;
  onFailed: () => void;
  /** The content has closed itself. */
  onClosed: () => void;
  /** `arrival`, if given: the page there hasn't come yet, and may not even have been asked for. */
  onAddress: (address: string, arrival?: () => Promise<void>) => void;
  onHistory: (history: WebFrameHistory) => void;
  /** A text that the page has posted. */
  onMessage: (message: string) => void;
}

export interface WebFrameHistory {
  canGoBack: boolean;
  canGoForward: boolean;
  /** Whether a window that the content has opened lies above it. Browsers give it a tab of its own. */
  isWindowOpen?: boolean;
}

/** The full address of something on the web, or null. A path alone is one of the backend's. */
export function webAddress(written: string): string | null {
  const address = withScheme(written);
  const base = address.startsWith('/') ? window.location.origin : undefined;
  try {
    const { protocol, href } = new URL(address, base);
    return protocol === 'https:' || protocol === 'http:' ? href : null;
  } catch {
    return null;
  }
}
