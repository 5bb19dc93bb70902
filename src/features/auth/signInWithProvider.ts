import { failure, success } from '#core/Result.ts';
import { AuthType } from '#data/models/enumerations.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { SignUpFormData } from '#frame/user/signInData.ts';
import { text } from '#l10n/texts.ts';
import { recordUncaughtError } from '#platform/crashReports.ts';
import { identityProviders } from '#platform/identityProviders.ts';

/** Has an identity provider say who the user is. Answers null when he turns back. */
export async function signInWithProvider(authType: AuthType): Promise<ApiResult<SignUpFormData | null>> {
  if (authType === AuthType.email) return success(null);
  const provider = identityProviders[authType];
  try {
    // Otherwise the provider goes on with whoever was signed in last.
    await provider.signOut();
    const isTrackingLimited = get(AppDataCubit).state.appTrackingStatus === 'denied';
    const account = await provider.signIn({ isTrackingLimited });
    if (!account) return success(null);
    const { id, ...details } = account;
    return success({ authType, socialId: id, ...details });
  } catch (error) {
    recordUncaughtError(error);
    return failure({ kind: 'server', message: text('commonErrorMessage'), code: null });
  }
}
