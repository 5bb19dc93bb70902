import { type IdentityProvider, type ProviderAccount, splitName } from './IdentityProvider.ts';

/**
 * Stands for a provider whose servers know nothing of this site: a page of the stand-in backend offers invented people.
 * Who was chosen stays in the site's storage until he signs out.
 */
export class BrowserIdentityProvider implements IdentityProvider {
  readonly #name: string;
  readonly #place: string;

  constructor(name: string) {
    this.#name = name;
    this.#place = `signed_in_at_${name}`;
  }

  async signIn({ isTrackingLimited }: { isTrackingLimited: boolean }): Promise<ProviderAccount | null> {
    const query = new URLSearchParams({
      locale: document.documentElement.lang,
      tracking: isTrackingLimited ? 'limited' : 'enabled',
    });
    const account = await askIn(`/api/pages/identity/${this.#name}?${query}`);
    if (account) localStorage.setItem(this.#place, account.id);
    return account;
  }

  async signOut(): Promise<void> {
    localStorage.removeItem(this.#place);
  }
}

/** Opens a window that posts the chosen account. */
function askIn(address: string): Promise<ProviderAccount | null> {
  const popup = window.open(address, '_blank', 'popup,width=480,height=720');
  if (!popup) return Promise.reject(new Error('The browser lets no window be opened.'));
  return new Promise(resolve => {
    const finish = (account: ProviderAccount | null) => {
      clearInterval(watch);
      window.removeEventListener('message', receive);
      popup.close();
      resolve(account);
    };
    const receive = ({ source, origin, data }: MessageEvent) => {
      const isChoice = source === popup && origin === window.location.origin && typeof data?.id === 'string';
      if (isChoice) finish({ id: data.id, email: data.email, ...splitName(data.name) });
    };
    // Browsers don't tell when the user closes a window.
    const watch = setInterval(() => popup.closed && finish(null), 300);
    window.addEventListener('message', receive);
  });
}
