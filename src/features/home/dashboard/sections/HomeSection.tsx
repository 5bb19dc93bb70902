import type { ComponentType } from 'react';
import type { MenuSectionModel } from '#data/models/menu.ts';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { FeaturedAppsSection, ServicesMenuSectionView } from './MenuTiles.tsx';
import { NewsOffersSectionList } from './NewsOffersSectionList.tsx';
import { OnlineStoresSection } from './OnlineStoresSection.tsx';

export interface SectionProps {
  section: MenuSectionModel;
}

/** What the app can show, by the key under which the backend sends it. */
const contents: Readonly<Record<string, ComponentType<SectionProps>>> = {
  services: ServicesMenuSectionView,
  online_store: OnlineStoresSection,
  offers_and_news: NewsOffersSectionList,
  featured_apps: FeaturedAppsSection,
};

export const hasContent = ({ key, menu_items, offers_and_news }: MenuSectionModel): boolean =>
  Object.hasOwn(contents, key ?? '') && (menu_items ?? offers_and_news).length > 0;

export function HomeSection({ section }: SectionProps) {
  const Content = contents[section.key ?? ''];
  return (
    Content && (
      <TitledSection title={section.name}>
        <Content section={section} />
      </TitledSection>
    )
  );
}
