/*
 * Takes the first step to a forgotten password: it checks the email's format, has a code proved in
 * a sheet, and hands the email with the token from the answer to '/forgotPasswordSecond'. Nothing
 * is kept but the fault on show; the address itself stays in the input until a code is asked for.
 */
import { useRef, useState } from 'react';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { validateEmailFormat } from '#features/auth/validators.ts';
import type { ValidationResult } from '#frame/forms/validators.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmailAddressField } from '#ui/controls/fields/EmailAddressField.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

export default page('/forgotPasswordFirst', { view: ForgotPasswordPage });

/** Lets a user prove by a code that an account is his, and choose a new password for it. */
function ForgotPasswordPage() {
  const { text } = useTexts();
  const field = useRef<HTMLInputElement>(null);
  // A text key, translated while drawing, or null. Typing checks the address again only while a
  // fault is on show, so nobody is corrected before the first attempt.
  const [fault, setFault] = useState<ValidationResult>(null);

  const requestCode = async () => {
    // Spaces around the address are dropped before it is checked, and the same trimmed value goes
    // to the sheet and to the next page.
    const email = field.current?.value.trim() ?? '';
    const found = validateEmailFormat(email);
    // Set even when it is null, which takes an earlier fault off the field.
    setFault(found);
    if (found) return;
    const message = text('otpMessageEmail');
    const verified = await showOtpSheet({ purpose: 'forgotPassword', request: { email }, message });
    // Undefined when the sheet ends without an answer; then this page stays as it is.
    const passwordToken = verified?.answer.password_token;
    // Closing the next page leads back to where the password was asked for.
    if (passwordToken) get(NavigationService).replaceRoute('/forgotPasswordSecond', { email, passwordToken });
  };
  return (
    <BrandScaffold
      title={text('forgotPassword')}
      showBackButton
      scrollBody={
        <div className="column16">
          <BidiText as="p">{text('forgotPasswordDesc')}</BidiText>
          <EmailAddressField
            ref={field}
            inputAction="done"
            errorText={fault && text(fault)}
            onChanged={typed => fault && setFault(validateEmailFormat(typed))}
            onSubmitted={requestCode}
          />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('requestAOneTimePassword')} onPrimary={requestCode} />}
    />
  );
}
