import { Capacitor, registerPlugin } from '@capacitor/core';
import type { InitializeOptions, SocialLoginPlugin } from '@capgo/capacitor-social-login';
import { type IdentityProvider, type ProviderAccount, splitName } from './IdentityProvider.ts';

/** By which the providers know the app. */
export interface IdentityClients {
  readonly facebookAppId: string;
  readonly facebookClientToken: string;
  readonly googleWebClientId: string;
  readonly googleIosClientId: string;
}

/** Without its package, whose code is for browsers. */
const socialLogin = registerPlugin<SocialLoginPlugin>('SocialLogin');

type Name = 'apple' | 'facebook' | 'google';

/** The provider's own sign-in. It can be used once the app has an id there. */
export class PhoneIdentityProvider implements IdentityProvider {
  readonly #name: Name;
  readonly #clients: () => IdentityClients;
  #ready: Promise<void> | undefined;

  constructor(name: Name, clients: () => IdentityClients) {
    this.#name = name;
    this.#clients = clients;
  }

  async signIn({ isTrackingLimited }: { isTrackingLimited: boolean }): Promise<ProviderAccount | null> {
    await this.#start();
    try {
      return await accounts[this.#name](isTrackingLimited);
    } catch (error) {
      if (isCancelled(error)) return null;
      throw error;
    }
  }

  /** Nobody may have been signed in. */
  async signOut(): Promise<void> {
    try {
      await this.#start();
      await socialLogin.logout({ provider: this.#name });
    } catch {}
  }

  #start(): Promise<void> {
    this.#ready ??= introduce(optionsOf(this.#clients())[this.#name]);
    return this.#ready;
  }
}

async function introduce(options: InitializeOptions | false): Promise<void> {
  if (!options) throw new Error('The provider has given the app no id.');
  await socialLogin.initialize(options);
}

/** Without an id, the libraries of Facebook and Google would end the app. */
const optionsOf = (clients: IdentityClients): Record<Name, InitializeOptions | false> => ({
  apple: { apple: {} },
  facebook: clients.facebookAppId !== '' && {
    facebook: { appId: clients.facebookAppId, clientToken: clients.facebookClientToken },
  },
  google: clients[Capacitor.getPlatform() === 'ios' ? 'googleIosClientId' : 'googleWebClientId'] !== '' && {
    google: { webClientId: clients.googleWebClientId, iOSClientId: clients.googleIosClientId },
  },
});

type SignIn = (isTrackingLimited: boolean) => Promise<ProviderAccount>;

const accounts: Record<Name, SignIn> = {
  async apple() {
    const { result } = await socialLogin.login({ provider: 'apple', options: { scopes: ['email', 'name'] } });
    return account(result.profile.user, result.profile);
  },

  async facebook(isTrackingLimited) {
    const options = { permissions: ['email', 'public_profile'], limitedLogin: isTrackingLimited };
    const { result } = await socialLogin.login({ provider: 'facebook', options });
    // Who limits tracking gets no access to the network's own record of him.
    if (!result.accessToken) return account(result.profile.userID, result.profile);
    const fields = ['id', 'name', 'email'];
    const { profile } = await socialLogin.providerSpecificCall({ call: 'facebook#getProfile', options: { fields } });
    return account(profile.id, profile);
  },

  async google() {
    const { result } = await socialLogin.login({ provider: 'google', options: {} });
    if (result.responseType === 'offline') throw new Error('Google tells nothing of the user.');
    return account(subjectOf(result.idToken) ?? result.profile.id, result.profile);
  },
};

/** Whom a token is about. Android's plugin can't read most names in it, and then tells the e-mail address as the id. */
function subjectOf(token: string | null): string | undefined {
  const [, claims] = token?.split('.') ?? [];
  return claims && JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/'))).sub;
}

/** Some providers tell first and last name apart, others only the whole name. */
interface Profile {
  readonly email: string | null;
  readonly name?: string | null;
  readonly givenName?: string | null;
  readonly familyName?: string | null;
}

function account(id: string | null, { email, name, givenName, familyName }: Profile): ProviderAccount {
  if (!id) throw new Error('The provider tells no id.');
  const names = familyName ? { firstName: givenName ?? '', lastName: familyName } : splitName(name || givenName || '');
  return { id, email: email ?? '', ...names };
}

/** Android has a code for it, iOS only words, and Apple a number. */
const isCancelled = (error: unknown): boolean =>
  Object(error).code === 'USER_CANCELLED' || /cancel|AuthorizationError error 1001/i.test(String(error));
