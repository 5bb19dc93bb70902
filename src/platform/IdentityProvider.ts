/** Where people have an account that tells who they are. */
export interface IdentityProvider {
  /** Has the user choose an account. Answers null when he turns back. */
  signIn(options: { isTrackingLimited: boolean }): Promise<ProviderAccount | null>;
  signOut(): Promise<void>;
}

export interface ProviderAccount {
  readonly id: string;
  /** Empty when the provider knows none. */
  readonly email: string;
  readonly firstName: string;
  readonly lastName: string;
}

/** For a provider that tells only the whole name. */
export function splitName(name: string): Pick<ProviderAccount, 'firstName' | 'lastName'> {
  const [firstName = '', ...others] = name.trim().split(/\s+/);
  return { firstName, lastName: others.join(' ') };
}
