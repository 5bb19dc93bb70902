import { failure, success } from '#core/Result.ts';
import { AuthType } from '#data/models/enumerations.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { SignUpFormData } from '#frame/user/signInData.ts';
import { text } from '#l10n/texts.ts';

/** Has an identity provider say who the user is. Answers null when he turns back. */
export async function signInWithProvider(provider: AuthType): Promise<ApiResult<SignUpFormData | null>> {
  if (provider === AuthType.email) return success(null);
  return failure({ kind: 'server', message: text('comingSoonMessage'), code: null });
}
