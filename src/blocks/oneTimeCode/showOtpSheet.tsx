import type { OTPType } from '#data/models/enumerations.ts';
import { OtpRepository } from './OtpRepository.ts';
import './register.ts';
import { get } from '#frame/locator.ts';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { OtpBloc, type OtpState, type OtpTask } from './OtpBloc.ts';
import { OtpInputView } from './OtpInputView.tsx';

interface OtpSheetOptions<Purpose extends OTPType> extends OtpTask<Purpose> {
  /** Tells where the code went. */
  message: string;
  /** Offers to go on without a code. */
  onVerifyLater?: () => void;
}

/**
 * Has the user type a one-time password, which it first asks for unless `remainingTime` says that it was sent.
 * Answers what the accepted code brings, or nothing when the user gives up.
 */
export async function showOtpSheet<Purpose extends OTPType>(
  options: OtpSheetOptions<Purpose>,
): Promise<OtpState<Purpose>['verified'] | undefined> {
  const { message, onVerifyLater, ...task } = options;
  const otp = new OtpBloc(get(OtpRepository), task);
  const view = <OtpInputView otp={otp} message={message} onVerifyLater={onVerifyLater} />;
  const verified = await showAdaptiveModal<OtpState<Purpose>['verified']>(view);
  otp.close();
  return verified;
}
