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
  /** In full. */
  readonly name: string;
}
