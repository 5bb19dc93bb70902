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

export const signInBody = ({ email, password, ...identity }: SignUpFormData) => ({
  email,
  password,
  ...providerId(identity),
  version: appConfig.appVersion,
});

/** The provider's id, under the name that the backend has for that provider. */
export const providerId = ({ authType, socialId }: Pick<SignUpFormData, 'authType' | 'socialId'>) =>
  authType === AuthType.email ? {} : { [`${authType}_id`]: socialId };
