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
}

/** What the app can show, by the key under which the backend sends it. */
const views: Readonly<Record<string, SectionViews>> = {
  services: { coachMark: 'keyServices', Content: ServicesMenuSectionView, Action: ServicesMenuViewSwitch },
  online_store: { coachMark: 'keyOnlineStore', Content: OnlineStoresSection },
  offers_and_news: { coachMark: 'keyNewsOffers', Content: NewsOffersSectionList, Action: AllNewsOffersLink },
  featured_apps: { coachMark: 'keyFeaturedApp', Content: FeaturedAppsSection },
};

export const hasContent = ({ key, menu_items, offers_and_news }: MenuSectionModel): boolean =>
  Object.hasOwn(views, key ?? '') && (menu_items ?? offers_and_news).length > 0;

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
