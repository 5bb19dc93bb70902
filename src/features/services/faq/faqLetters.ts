/*
 * Hands a question and its summary to the share function, or opens a mail draft to the configured
 * client care address. Both use the same subject, built around an app name that depends on the
 * brand flag.
 */
import type { FaqItem } from '#data/models/faq.ts';
import { appConfig, isVesmarBrand } from '#frame/configuration.ts';
import { text } from '#l10n/texts.ts';
import { launchEmailComposer } from '#ui/links/openLink.ts';
import { shareText } from '#ui/links/shareText.ts';

/**
 * A missing title or summary leaves its place in the text empty.
 */
export const shareEntry = ({ title, summary }: FaqItem): Promise<void> =>
  shareText(text('faqEmailBody', appName(), title ?? '', summary ?? ''), text('faqEmailSubject', appName()));

/** For whatever the answers leave open. */
export const askFurtherQuestion = (): Promise<boolean> =>
  launchEmailComposer({ to: appConfig.clientCareEmail, subject: text('faqEmailSubject', appName()) });

const appName = () => text(isVesmarBrand ? 'vesmarCareAppOranthMobileApp' : 'quenmoorCareAppOranthMobileApp');
