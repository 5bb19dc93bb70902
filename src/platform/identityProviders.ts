import { BrowserIdentityProvider } from './BrowserIdentityProvider.ts';
import type { IdentityProvider } from './IdentityProvider.ts';

export const identityProviders = {
  google: new BrowserIdentityProvider('google'),
  facebook: new BrowserIdentityProvider('facebook'),
  apple: new BrowserIdentityProvider('apple'),
} satisfies Record<string, IdentityProvider>;

export async function signOutOfProviders(): Promise<void> {
  await Promise.all(Object.values(identityProviders).map(provider => provider.signOut()));
}
