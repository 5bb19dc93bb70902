/*
 * Builds a sentence of consent with links in it and uses it as the label of a check box. The state
 * belongs to the owner: the box reports through onAcceptedChanged, a link through onLink with the
 * type of its text, and the mark and the error come back as props.
 */
import { LegalType } from '#data/models/enumerations.ts';
import { textAboutApp } from '#frame/brandTexts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './TermsConsentText.module.css';

interface TermsConsentTextProps {
  isAccepted: boolean;
  onAcceptedChanged: (isAccepted: boolean) => void;
  /** Opens the text behind a link. */
  onLink: (type: LegalType) => void;
  errorText?: string | null;
  /**
   * The words of the link to the terms, in place of the usual title.
   */
  termsLink?: string;
  /** Leaves out the privacy policy. */
  termsOnly?: boolean;
}

/** Where the user accepts the terms, both of which can be read first. */
export function TermsConsentText({
  isAccepted,
  onAcceptedChanged,
  onLink,
  errorText,
  termsLink,
  termsOnly,
}: TermsConsentTextProps) {
  const { text, locale } = useTexts();
  const link = (type: LegalType, label: string) => (
    <PlainButton className={css.link} onTap={() => onLink(type)}>
      {label}
    </PlainButton>
  );
  // The texts are trimmed and the spaces between the parts set here, so blanks around a
  // translation don't add up with them.
  const label = (
    <span className="text15">
      {textAboutApp('registrationTermsNote').trim()} {link(LegalType.terms, termsLink ?? text('termsConditionsTitle'))}
      {!termsOnly && (
        <>
          {` ${text('andWithSpacesText').trim()}`}
          {/* Arabic writes it together with the next word. */}
          {locale !== 'ar' && ' '}
          {link(LegalType.privacy, text('privacyPolicy'))}
        </>
      )}
    </span>
  );
  // The alert element stays in the page even without an error, since screen readers announce a
  // message more reliably when it is put into a region that is already there.
  return (
    <div className={css.consent} data-error={Boolean(errorText)}>
      <CheckBoxRow label={label} isChecked={isAccepted} onChanged={onAcceptedChanged} />
      <div role="alert">{errorText && <ErrorMessageView message={errorText} />}</div>
    </div>
  );
}
