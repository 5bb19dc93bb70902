import type { Account, ProviderKey } from './data/accounts.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { emailOf, textOf, type Values } from './values.ts';

export const accountByEmail = (store: Store, email: string): Account | undefined =>
  store.data.accounts.find(account => account.email === email);

/** An address that somebody wants to register: well formed and not in use. */
export function freeEmail(store: Store, value: unknown): string {
  const email = emailOf(value);
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw new Refusal(422, 'invalid_email');
  if (accountByEmail(store, email)) throw new Refusal(422, 'taken');
  return email;
}

const strongPassword = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[!@#$%^&*()\-_=+{};:,<.>]).{8,16}$/;

export function acceptablePassword(value: unknown): string {
  if (typeof value === 'string' && strongPassword.test(value)) return value;
  throw new Refusal(422, 'weak_password');
}

const providerKeys: ProviderKey[] = ['google_id', 'apple_id', 'facebook_id'];

export function providerIdIn(body: Values): { key: ProviderKey; id: string } | null {
  const key = providerKeys.find(candidate => textOf(body[candidate]));
  return key ? { key, id: textOf(body[key]) } : null;
}

export const accountByProvider = (store: Store, { key, id }: { key: ProviderKey; id: string }): Account | undefined =>
  store.data.accounts.find(({ providerIds }) => providerIds[key] === id);

/** The provider, if any, with which somebody registers who has no account yet. */
export function freeProviderId(store: Store, body: Values): ReturnType<typeof providerIdIn> {
  const provider = providerIdIn(body);
  if (provider && accountByProvider(store, provider)) throw new Refusal(422, 'registered');
  return provider;
}

export function linkProvider(account: Account, body: Values): void {
  const provider = providerIdIn(body);
  if (provider) account.providerIds[provider.key] = provider.id;
}
