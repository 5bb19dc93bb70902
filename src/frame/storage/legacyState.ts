import { type StorageToken, storageTokens } from './tokens.ts';

const tokens: readonly string[] = Object.values(storageTokens);

/** A field that only this holder's state has. The first one found decides. */
const signs: readonly (readonly [string, StorageToken])[] = [
  ['loggedInID', storageTokens.user],
  ['preLoginItems', storageTokens.app],
  ['countries', storageTokens.countries],
  ['shouldUseDeviceLanguage', storageTokens.language],
  ['currentAppCountry', storageTokens.location],
  ['newsOffersReadItems', storageTokens.newsOffers],
  ['menuItems', storageTokens.servicesMenu],
];

/** Whose state an entry of an earlier version holds; null when it is nobody's. */
export function storageTokenOf(key: string, state: unknown): string | null {
  if (tokens.includes(key)) return key;
  if (typeof state !== 'object' || state === null) return null;
  const wrapped = tokens.find(token => token in state);
  if (wrapped) return wrapped;
  const [, token] = signs.find(([field]) => field in state) ?? [];
  if (token) return token;
  // Two holders keep a bare number under "version"; their old keys tell them apart.
  if (!('version' in state)) return null;
  return /badge|notification/i.test(key) ? storageTokens.badgeCount : storageTokens.localization;
}
