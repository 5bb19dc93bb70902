import { AuthType } from '#data/models/enumerations.ts';
import { appConfig } from '#frame/configuration.ts';

/** Who signs in or up: by e-mail and password, or as an identity provider knows him. */
export interface SignUpFormData {
  readonly authType: AuthType;
  /** Empty for e-mail. */
  readonly socialId: string;
  readonly email?: string;
  readonly password?: string;
  /** As the provider knows them. */
  readonly firstName?: string;
  readonly lastName?: string;
}

export interface SignInAttempt {
  readonly signInData: SignUpFormData;
  /** Whether the account may be joined with the provider's identity. */
  readonly migrateAccount: boolean;
}

/** How somebody for whom an account was prepared is going to sign in. */
export interface InvitedSignIn {
  /** These two are from the link of his invitation. */
  readonly linkEmail: string;
  readonly sessionToken: string;
  readonly signInData: SignUpFormData;
}

export const signInBody = ({ email, password, ...identity }: SignUpFormData) => ({
  email,
  password,
  ...providerId(identity),
  version: appConfig.appVersion,
});

/** The provider's id, under the name that the backend has for that provider. */
export const providerId = ({ authType, socialId }: Pick<SignUpFormData, 'authType' | 'socialId'>) =>
  authType === AuthType.email ? {} : { [`${authType}_id`]: socialId };

export function newPasswordBody({ linkEmail, sessionToken, signInData }: InvitedSignIn) {
  const { email, password } = signInData;
  return { email: linkEmail, new_email: email, session_token: sessionToken, password, ...providerId(signInData) };
}
