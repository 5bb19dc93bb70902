import { useRef } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { LegalType } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TermsConsentText } from '#ui/controls/forms/TermsConsentText.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { TermsConsentCubit } from './TermsConsentCubit.ts';

interface TermsConsentProps {
  /** A holder of the page, which shows while it `isLoading` and has it `check` before the request is sent. */
  consent: TermsConsentCubit;
  /** It is about the goods that somebody buys, in place of the terms of the app. */
  isReturnPolicy?: boolean;
  /** Called when the user asks for a text. */
  onLink?: (type: LegalType) => void;
}

/** Where the user agrees to the terms of a request and opens their texts. */
export function TermsConsent({ consent, isReturnPolicy, onLink }: TermsConsentProps) {
  const { text } = useTexts();
  const { isAccepted, error } = useHolder(consent);
  const isStillHere = useRef<() => boolean>(() => true);
  useHolderListener(consent, ({ opened, message }) => {
    if (message) showToastMessage(message);
    if (!opened || !isStillHere.current()) return;
    void get(NavigationService).pushRoute('/legalContent', {
      content: opened.content,
      title: text(titles[opened.type]),
    });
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
      onLink={type => open(isReturnPolicy ? LegalType.returnPolicy : type)}
      termsLink={isReturnPolicy ? text('returnPolicy') : undefined}
      termsOnly={isReturnPolicy}
      errorText={error && text(error)}
    />
  );
}

const titles: Readonly<Record<LegalType, TextKey>> = {
  [LegalType.privacy]: 'privacyPolicy',
  [LegalType.protection]: 'privacyPolicy',
  [LegalType.returnPolicy]: 'returnPolicy',
  [LegalType.terms]: 'termsConditionsTitle',
};
