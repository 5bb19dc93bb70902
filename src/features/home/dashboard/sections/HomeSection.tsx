/*
 * Picks the view for a home section by its key and puts it under the section's title. One table
 * holds, for each known key, the content, an optional action, the tour's mark and the list that
 * has to be filled. Both hasContent and HomeSection read that table, so a new kind of section
 * needs only an entry there.
 */
import type { ComponentType } from 'react';
import type { MenuSectionModel } from '#data/models/menu.ts';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { FeaturedAppsSection } from './FeaturedAppsSection.tsx';
import { AllNewsOffersLink, NewsOffersSectionList } from './NewsOffersSectionList.tsx';
import { OnlineStoresSection } from './OnlineStoresSection.tsx';
import type { SectionProps } from './SectionProps.ts';
import { ServicesMenuSectionView, ServicesMenuViewSwitch } from './ServicesMenuSectionView.tsx';

interface SectionViews {
  /** By which the tour finds it. */
  coachMark: string;
  Content: ComponentType<SectionProps>;
  /** Beside the title. */
  Action?: ComponentType<SectionProps>;
  /** The list that it draws. */
  list: 'menu_items' | 'offers_and_news';
}

/** What the app can show, by the key under which the backend sends it. */
const views: Readonly<Record<string, SectionViews>> = {
  services: {
    coachMark: 'keyServices',
    Content: ServicesMenuSectionView,
    Action: ServicesMenuViewSwitch,
    list: 'menu_items',
  },
  online_store: { coachMark: 'keyOnlineStore', Content: OnlineStoresSection, list: 'menu_items' },
  offers_and_news: {
    coachMark: 'keyNewsOffers',
    Content: NewsOffersSectionList,
    Action: AllNewsOffersLink,
    list: 'offers_and_news',
  },
  featured_apps: { coachMark: 'keyFeaturedApp', Content: FeaturedAppsSection, list: 'menu_items' },
};

/**
 * Tells whether a section is worth drawing. One with the key offers_and_news that carries only
 * menu items is not, since its view draws the other list.
 */
export function hasContent(section: MenuSectionModel): boolean {
  // The key comes from the backend, and hasOwn keeps one such as "constructor" from finding what
  // every object inherits.
  const view = Object.hasOwn(views, section.key ?? '') ? views[section.key ?? ''] : undefined;
  return view !== undefined && (section[view.list]?.length ?? 0) > 0;
}

/**
 * Draws nothing for a key without a view, because Content is then undefined.
 */
export function HomeSection({ section }: SectionProps) {
  const { Content, Action, coachMark } = views[section.key ?? ''] ?? {};
  return (
    Content && (
      <div data-coach-mark={coachMark}>
        <TitledSection title={section.name} trailing={Action && <Action section={section} />}>
          <Content section={section} />
        </TitledSection>
      </div>
    )
  );
}
