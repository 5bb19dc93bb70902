/*
 * Decides once, while the module is loaded, whether the providers sign in by the phone's plugins
 * or by the browser.
 */
import { Capacitor } from '@capacitor/core';
import { BrowserIdentityProvider } from './BrowserIdentityProvider.ts';
import type { IdentityProvider } from './IdentityProvider.ts';
import { type IdentityClients, PhoneIdentityProvider } from './PhoneIdentityProvider.ts';

let clients: IdentityClients;

/** Before anybody signs in. */
export function introduceApp(toProviders: IdentityClients): void {
  clients = toProviders;
}

/**
 * The phone's providers get a function instead of the value, because `clients` is still unset when
 * they are made and is filled in later by `introduceApp`.
 */
const provider = (name: 'apple' | 'facebook' | 'google'): IdentityProvider =>
  Capacitor.isNativePlatform() ? new PhoneIdentityProvider(name, () => clients) : new BrowserIdentityProvider(name);

export const identityProviders = {
  google: provider('google'),
  facebook: provider('facebook'),
  apple: provider('apple'),
};

export async function signOutOfProviders(): Promise<void> {
  // One sign-out that fails rejects the whole, though the others have been started by then.
  await Promise.all(Object.values(identityProviders).map(provider => provider.signOut()));
}
