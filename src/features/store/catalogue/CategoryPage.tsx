/*
 * Shows a grid of cards that each lead to a list of products. Opened with arguments, the page
 * offers the vehicles they contain; opened without, it loads the categories of the collection and
 * offers those. Both ways end in the same function, which records the tap and opens the list with
 * an id, a product type and a title.
 */
import type { ReactNode } from 'react';
import { vehicleTitleText } from '#blocks/vehicles/vehicleTitles.ts';
import { useHolder } from '#core/useHolder.ts';
import { ProductType } from '#data/models/enumerations.ts';
import type { StoreCategory } from '#data/models/store.ts';
import { StoreRepository } from '#features/store/StoreRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { CollectionCategoryArgs, ProductListArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { CategoriesCubit } from './CategoriesCubit.ts';
import { StorePageFrame } from './StorePageFrame.tsx';

export default page('/home/collectionCategory', {
  holders: () => ({ collection: new CategoriesCubit(get(StoreRepository)) }),
  start: ({ collection }, args) => {
    get(AnalyticsService).executeEvent('collectionCategoryScreenViewed');
    // With arguments the vehicles are already at hand, so the categories are not requested and the
    // cubit stays idle.
    if (!args) void collection.load();
  },
  view: CategoryPage,
});

/** Where the user says what he is looking for: accessories for one of his vehicles, or a part of the collection. */
function CategoryPage({ collection, args }: { collection: CategoriesCubit; args?: CollectionCategoryArgs }) {
  return args ? <VehicleChoice {...args} /> : <CollectionChoice collection={collection} />;
}

/**
 * Needs no loading state, as its vehicles come with the route. The name on the card is also handed
 * on as the title of the list.
 */
function VehicleChoice({ vehicles, type, title }: CollectionCategoryArgs) {
  const { text } = useTexts();
  const cards = vehicles.map(vehicle => {
    const name = vehicleTitleText(vehicle);
    return (
      <ImageTitleCard
        key={vehicle.id}
        title={name}
        keepTitleCase
        picture={vehicle}
        aspectRatio={16 / 9}
        onTap={() => openList({ id: vehicle.id, type, title: name })}
      />
    );
  });
  return (
    <StorePageFrame title={title}>
      <CardGrid cards={cards} emptyMessage={text('emptyAccessoriesMessage')} />
    </StorePageFrame>
  );
}

function CollectionChoice({ collection }: { collection: CategoriesCubit }) {
  const { text } = useTexts();
  // Content goes before status: once there are categories, the grid stays whatever the status
  // says. An empty array counts as content too, so it leads to the empty message and not to the
  // loading view.
  const { content: categories, status, message } = useHolder(collection);
  return (
    <StorePageFrame title={text('collection')}>
      {categories ? (
        <CardGrid cards={categories.map(categoryCard)} emptyMessage={text('noContentAvailable')} />
      ) : (
        <LoadStatusView status={status} message={message} onTryAgain={collection.load} />
      )}
    </StorePageFrame>
  );
}

function categoryCard({ id, name, alias_name, image_link }: StoreCategory) {
  // The alias gives way to the name when it is null or undefined; an empty alias would be kept as
  // the title.
  const title = alias_name ?? name;
  return (
    <ImageTitleCard
      key={id}
      title={title}
      keepTitleCase
      picture={image_link}
      aspectRatio={16 / 9}
      onTap={() => openList({ id, type: ProductType.collection, title })}
    />
  );
}

/**
 * Shared by both choices, so an empty list gets a message in place of a blank grid, each with its
 * own wording.
 */
const CardGrid = ({ cards, emptyMessage }: { cards: readonly ReactNode[]; emptyMessage: string }) =>
  cards.length ? <ResponsiveGrid columns={2}>{cards}</ResponsiveGrid> : <EmptyStateView message={emptyMessage} />;

/**
 * The type tells the list how to read the id: for the collection it is a category's. The page does
 * not wait for the navigation to finish.
 */
function openList(list: ProductListArgs): void {
  get(AnalyticsService).executeEvent('collectionCategoryClick');
  void get(NavigationService).pushRoute('/home/productList', list);
}
