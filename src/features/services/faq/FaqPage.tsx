/*
 * Lists frequently asked questions by section and ends with a card for asking a further one. The
 * route makes the FaqBloc and starts its loading; the page regroups the loaded categories with
 * faqSections and gives each question its own tile. Until there is content, the load status takes
 * the place of the list, and its retry runs the same load again.
 */
import { useHolder } from '#core/useHolder.ts';
import { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ItemList, ItemListView } from '#ui/controls/lists/ItemListView.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { FaqBloc } from './FaqBloc.ts';
import { FaqEntryTile } from './FaqEntryTile.tsx';
import { askFurtherQuestion } from './faqLetters.ts';
import { faqSections } from './faqSections.ts';

export default page('/home/faqPage', {
  // The bloc is given its services here, so it doesn't depend on the locator itself.
  holders: () => ({ faq: new FaqBloc(get(CustomerServicesRepository), get(AnalyticsService)) }),
  start: ({ faq }) => void faq.load(),
  view: FaqPage,
});

function FaqPage({ faq }: { faq: FaqBloc }) {
  const { text } = useTexts();
  const { content, status, message } = useHolder(faq);
  // Null content and an empty list mean different things: null leads to the load status, while an
  // empty list is a finished load that shows the message for no content, with the contact card
  // still below it.
  const sections = content && faqSections(content);
  return (
    <BrandScaffold
      title={text('faq')}
      showBackButton
      bodyMaxWidth={700}
      scrollBody={
        sections ? (
          <ItemList spacing={32}>
            {sections.length === 0 && <EmptyStateView message={text('noContentAvailable')} />}
            {sections.map(({ name, items }) => (
              <ItemListView key={items[0]?.title} title={name ?? undefined}>
                {items.map(item => (
                  <FaqEntryTile key={item.title} item={item} />
                ))}
              </ItemListView>
            ))}
            <ChevronCard
              icon="assets/images/icons/more_options/ic_mail_new.svg"
              label={text('contactClientCare')}
              onTap={() => void askFurtherQuestion()}
            />
          </ItemList>
        ) : (
          <LoadStatusView status={status} message={message} onTryAgain={() => void faq.load()} />
        )
      }
    />
  );
}
