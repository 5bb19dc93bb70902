/*
 * Builds the settings pages for the terms and the privacy policy from one factory, to which the
 * kind of text, the title and the analytics event are given. Opening a page starts the load and
 * logs the view. The LoadingCubit then passes content, status and message to the view, which shows
 * either the text or the state of the load.
 */
import { useHolder } from '#core/useHolder.ts';
import { LegalType } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import css from './LegalContentPage.module.css';

/** A legal text to read in the settings, as it stands now. */
const legalTextPage = (kind: LegalType, title: TextKey, viewedEvent: FireBaseEventName) =>
  page('/settings/termsConditions', {
    // The kind is bound into the loader, so a retry through terms.load() asks for the same text
    // again.
    holders: () => ({ terms: new LoadingCubit(() => get(LegalContentRepository).fetchLegalContent(kind)) }),
    start: ({ terms }) => {
      // Not awaited, so the view is logged whether or not the text arrives.
      void terms.load();
      get(AnalyticsService).executeEvent(viewedEvent);
    },
    view: ({ terms }) => <LegalText terms={terms} title={title} />,
  });

export const termsPage = legalTextPage(LegalType.terms, 'termsConditionsTitle', 'settingsTermsConditionScreenViewed');
export const privacyPolicyPage = legalTextPage(LegalType.privacy, 'privacyPolicy', 'settingsPrivacyPolicyScreenViewed');

interface LegalTextProps {
  terms: LoadingCubit<LegalContent | null>;
  title: TextKey;
}

function LegalText({ terms, title }: LegalTextProps) {
  const { text } = useTexts();
  const { content, status, message } = useHolder(terms);
  // The description decides, not the status. Null content and an empty description both lead to
  // the status view, whose retry calls load() again.
  return (
    <BrandScaffold
      title={text(title)}
      showBackButton
      scrollBody={
        content?.description ? (
          <HtmlTextView html={content.description} className={css.text} />
        ) : (
          <LoadStatusView status={status} message={message} onTryAgain={() => void terms.load()} />
        )
      }
    />
  );
}
