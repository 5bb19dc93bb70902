import { useRef } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { LegalType } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TermsConsentText } from '#ui/controls/forms/TermsConsentText.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { TermsConsentCubit } from './TermsConsentCubit.ts';

interface TermsConsentProps {
  /** A holder of the page, which shows while it `isLoading` and has it `check` before the request is sent. */
  consent: TermsConsentCubit;
  /** Called when the user asks for a text. */
  onLink?: (type: LegalType) => void;
}

/** Where the user agrees to the terms of a request and opens their texts. */
export function TermsConsent({ consent, onLink }: TermsConsentProps) {
  const { text } = useTexts();
  const { isAccepted, error } = useHolder(consent);
  const isStillHere = useRef<() => boolean>(() => true);
  useHolderListener(consent, ({ opened, message }) => {
    if (message) showToastMessage(message);
    if (!opened || !isStillHere.current()) return;
    const title = text(opened.type === LegalType.privacy ? 'privacyPolicy' : 'termsConditionsTitle');
    void get(NavigationService).pushRoute('/legalContent', { content: opened.content, title });
  });
  const open = (type: LegalType) => {
    onLink?.(type);
    isStillHere.current = get(NavigationService).watchPlace();
    void consent.openText(type);
  };
  return (
    <TermsConsentText
      isAccepted={isAccepted}
      onAcceptedChanged={consent.setAccepted}
      onLink={open}
      errorText={error && text(error)}
    />
  );
}
