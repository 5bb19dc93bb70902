/*
 * Shows the code field, the messages and the resend row of one `OtpBloc`, and turns what the user
 * does into its events. A full code is submitted at once, without a button. The bloc's state then
 * comes back as an error to show or as `verified`, with which the dialog closes. The typed text
 * lives only here, while the outcome of sending and checking lives in the bloc.
 */
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { onComingBack } from '#frame/comingBack.ts';
import { isLost } from '#frame/network/failures.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { TitledDialog } from '#ui/dialogs/TitledDialog.tsx';
import { clockText } from './Countdown.ts';
import type { OtpBloc } from './OtpBloc.ts';
import { codeLength, OtpCodeField } from './OtpCodeField.tsx';
import css from './OtpInputView.module.css';

interface OtpInputViewProps {
  otp: OtpBloc;
  message: string;
  onVerifyLater?: () => void;
}

/** Where the user types a one-time password. Closes with what the accepted code brings. */
export function OtpInputView({ otp, message, onVerifyLater }: OtpInputViewProps) {
  const { text } = useTexts();
  const close = useCloseModal();
  const [code, setCode] = useState('');
  const messageId = useId();
  const codeInput = useRef<HTMLInputElement>(null);
  const { status, isSent, isResending, sendError, codeFailure } = useHolder(otp);
  // `verified` wraps the answer in an object, so an accepted code closes the dialog even when the
  // answer itself is empty.
  useHolderListener(otp, ({ verified }) => verified && close(verified));
  const isBusy = status === RequestStatus.requesting;

  const change = (typed: string) => {
    // While a code is checked, the field must keep showing that code, and a second check must not
    // start beside the first.
    if (isBusy) return;
    setCode(typed);
    // The length alone decides, so filling in the same six digits again submits them again.
    if (typed.length === codeLength) otp.add({ type: 'OtpCodeSubmitted', code: typed });
  };
  // One that has met no connection, or whose answer was lost.
  const submitAgain = useEffectEvent(() => {
    // Going through `change` keeps the busy check. A code that the server refused isn't sent
    // again.
    if (codeFailure && isLost(codeFailure)) change(code);
  });
  // Subscribes once; the effect event still sees the latest `code` and `codeFailure`.
  useEffect(() => onComingBack(() => submitAgain()), []);
  const resend = () => {
    setCode('');
    // The tapped button is about to be disabled, so the focus goes back to the input.
    codeInput.current?.focus();
    otp.add({ type: 'OtpResendRequested' });
  };
  const verifyLater = () => {
    close();
    onVerifyLater?.();
  };
  const content = (
    <div className="column24">
      <div id={messageId} className={css.message} role="status">
        {sendError ? <ErrorMessageView message={sendError} /> : isSent && message}
      </div>
      <div className={css.code}>
        <OtpCodeField
          ref={codeInput}
          code={code}
          onChanged={change}
          hasError={codeFailure !== null}
          describedBy={messageId}
        />
        <div role="alert">{codeFailure && <ErrorMessageView message={codeFailure.message} />}</div>
      </div>
      <ResendRow
        otp={otp}
        isBusy={isBusy || isResending}
        onResend={resend}
        onVerifyLater={onVerifyLater && verifyLater}
      />
    </div>
  );
  return (
    <>
      <TitledDialog title={text('otp')} content={content} />
      {isBusy && <LoadingOverlay />}
    </>
  );
}

interface ResendRowProps extends Pick<OtpInputViewProps, 'otp' | 'onVerifyLater'> {
  isBusy: boolean;
  onResend: () => void;
}

function ResendRow({ otp, isBusy, onResend, onVerifyLater }: ResendRowProps) {
  const { text } = useTexts();
  // Listening here, not in the parent, keeps the redrawing at each second to this row.
  const waitingTime = useHolder(otp.countdown);
  return (
    <div className={css.resend}>
      {waitingTime > 0 && (
        <p>
          {text('resendOtpMessage')} <bdi className={css.time}>{clockText(waitingTime)}</bdi>
        </p>
      )}
      <div className={css.links}>
        <button type="button" disabled={waitingTime > 0 || isBusy} onClick={onResend}>
          {text('resendOtp')}
        </button>
        {onVerifyLater && (
          <button type="button" onClick={onVerifyLater}>
            {text('verifyLater')}
          </button>
        )}
      </div>
    </div>
  );
}
