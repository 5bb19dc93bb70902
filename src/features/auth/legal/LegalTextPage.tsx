import { useHolder } from '#core/useHolder.ts';
import { LegalType } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import css from './LegalContentPage.module.css';
import { TermsAcceptanceCubit } from './TermsAcceptanceCubit.ts';

/** A legal text to read in the settings, as it stands now. */
const legalTextPage = (kind: LegalType, title: TextKey, viewedEvent: FireBaseEventName) =>
  page('/settings/termsConditions', {
    holders: () => ({ terms: new TermsAcceptanceCubit(get(UserRepository), get(LegalContentRepository)) }),
    start: ({ terms }) => {
      void terms.load(kind);
      get(AnalyticsService).executeEvent(viewedEvent);
    },
    view: ({ terms }) => <LegalText terms={terms} title={title} onTryAgain={() => void terms.load(kind)} />,
  });

export const termsPage = legalTextPage(LegalType.terms, 'termsConditionsTitle', 'settingsTermsConditionScreenViewed');
export const privacyPolicyPage = legalTextPage(LegalType.privacy, 'privacyPolicy', 'settingsPrivacyPolicyScreenViewed');

interface LegalTextProps {
  terms: TermsAcceptanceCubit;
  title: TextKey;
  onTryAgain: () => void;
}

function LegalText({ terms, title, onTryAgain }: LegalTextProps) {
  const { text } = useTexts();
  const { content, status, message } = useHolder(terms);
  return (
    <BrandScaffold
      title={text(title)}
      showBackButton
      scrollBody={
        content?.description ? (
          <HtmlTextView html={content.description} className={css.text} />
        ) : (
          <LoadStatusView status={status} message={message} onTryAgain={onTryAgain} />
        )
      }
    />
  );
}
