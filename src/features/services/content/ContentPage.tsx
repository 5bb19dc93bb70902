/*
 * Shows a content page that is fetched or brought along by its link, with its sections, related
 * items and up to two buttons in a bottom panel. The route makes the cubit from its arguments and
 * starts it; the screen then shows either the content or the load status. Eligibility for a longer
 * warranty is worked out once here and decides which links are offered further down. Taps from the
 * body and the panel all end in the same handler.
 */
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { useHolder } from '#core/useHolder.ts';
import type { ContentCard, ContentPage, ContentScreenLink } from '#data/models/contentPage.ts';
import { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import { get } from '#frame/locator.ts';
import type { ContentPageArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { ContentCardView } from './ContentCardView.tsx';
import css from './ContentPage.module.css';
import { ExtendedWarrantyCubit } from './ExtendedWarrantyCubit.ts';
import { openContentLink } from './openContentLink.ts';
import { isExtendedWarrantyEligible, offeredLinks } from './warrantyLinks.ts';

export default page('/home/web_content_page', {
  holders: (args: ContentPageArgs) => ({
    warranty: new ExtendedWarrantyCubit(get(CustomerServicesRepository), args),
  }),
  start: ({ warranty }) => void warranty.load(),
  view: ExtendedWarrantyScreen,
});

/** A page whose content the backend puts together, such as what a longer warranty covers. */
function ExtendedWarrantyScreen({ warranty, args }: { warranty: ExtendedWarrantyCubit; args: ContentPageArgs }) {
  const { content, status, message } = useHolder(warranty);
  // Follows the vehicles bloc, so links to the form can disappear while the page is open, once a
  // request has changed the entry for this vehicle.
  const isEligible = useHolder(get(MyVehiclesBloc), ({ warrantyExtendableByCarId }) =>
    isExtendedWarrantyEligible(args.vehicle, warrantyExtendableByCarId),
  );
  // Adds the vehicle of this page to each link, because some of the pages a link can lead to need
  // one.
  const open = (link: ContentScreenLink) => openContentLink(link, args.vehicle);
  // Filtered before it is split, so a form link that is left out gives its place to the next one.
  // One link fills the first button and two fill both; with three, others holds two entries,
  // second stays undefined and only the first link is shown.
  const [main, ...others] = offeredLinks(content?.footers ?? null, isEligible);
  // There is room for two.
  const second = others.length === 1 ? others[0] : undefined;
  return (
    <BrandScaffold
      title={args.title}
      showBackButton
      bodyMaxWidth={700}
      scrollBody={
        content && hasContent(content) ? (
          <ContentPageBody content={content} isEligible={isEligible} onLink={open} />
        ) : (
          <LoadStatusView status={status} message={message} onTryAgain={warranty.load} />
        )
      }
      bottomPanel={
        main && (
          <BottomActionPanel
            primaryText={main.title}
            onPrimary={() => open(main)}
            secondaryText={second?.title}
            onSecondary={second && (() => open(second))}
          />
        )
      }
    />
  );
}

/**
 * Footers don't count: a page that has nothing else shows the load status in its body, while the
 * bottom panel still offers the links.
 */
const hasContent = ({ title, image_url, description, content_buttons, sections, related_items }: ContentPage) =>
  Boolean(title || image_url || description) ||
  [content_buttons, sections, related_items?.items].some(parts => parts?.length);

interface ContentPageBodyProps {
  content: ContentPage;
  isEligible: boolean;
  onLink: (link: ContentScreenLink) => void;
}

function ContentPageBody({ content, isEligible, onLink }: ContentPageBodyProps) {
  const linksOf = (card: ContentCard) => offeredLinks(card.content_buttons, isEligible);
  // The first button of a related item stays whatever the eligibility; only those after it are
  // filtered. Without eligibility, the buttons form, FAQ, form become form, FAQ.
  const relatedLinksOf = ({ content_buttons }: ContentCard) => {
    const [main, ...others] = content_buttons ?? [];
    return main ? [main, ...offeredLinks(others, isEligible)] : [];
  };
  // The empty object lets a page without related items pass; items is then undefined and the block
  // below is skipped.
  const { items, direction } = content.related_items ?? {};
  // Any direction other than horizontal, a missing one included, gives a vertical list.
  const RelatedItems = direction === 'horizontal' ? CardStrip : ItemList;
  return (
    <ItemList spacing={24}>
      <ContentCardView card={content} links={linksOf(content)} onLink={onLink} />
      {content.sections?.map(card => (
        <RoundedBox key={card.id ?? card.title} padded>
          <ContentCardView card={card} links={linksOf(card)} onLink={onLink} />
        </RoundedBox>
      ))}
      {items && items.length > 0 && (
        <RelatedItems>
          {items.map(card => (
            <RoundedBox key={card.id ?? card.title} padded className={css.related}>
              <ContentCardView card={card} links={relatedLinksOf(card)} onLink={onLink} />
            </RoundedBox>
          ))}
        </RelatedItems>
      )}
    </ItemList>
  );
}
