/*
 * Ties the guides route to its cubit and draws what the cubit holds. The route starts one load
 * with the vehicle it was given, and the retry button goes through the same function. Until a load
 * has succeeded, the status view takes the place of the list; after that comes either a note that
 * there is nothing or one card a category. Opening a category goes back to the cubit as an event,
 * while a tap on an entry is left to openGuide.
 */
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { GuideCategoryItem } from '#data/models/guide.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { GuidesRepository } from '#features/vehicles/GuidesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { GuidesCubit } from './GuidesCubit.ts';
import css from './GuidesPage.module.css';
import { openGuide } from './openGuide.ts';

export default page('/home/guides', {
  // The repository and the service are looked up when this function is called, not when the module
  // is imported, so they need to be registered only by then.
  holders: () => ({ guides: new GuidesCubit(get(GuidesRepository), get(AnalyticsService)) }),
  start: ({ guides }, vehicle) => load(guides, vehicle),
  view: GuidesPage,
});

function load(guides: GuidesCubit, vehicle: UserVehicle | null): void {
  // Read at each call, so a retry after a change of country asks for the new one. Without a
  // country the id is null, and the load is still sent.
  const countryId = get(LocationDataCubit).effectiveAppCountry?.id ?? null;
  guides.add({ type: 'LoadGuidesEvent', vehicle, countryId });
}

/** What the importer explains about a vehicle. */
function GuidesPage({ guides, args: vehicle }: { guides: GuidesCubit; args: UserVehicle | null }) {
  const { text } = useTexts();
  const { categories, status, message } = useHolder(guides);
  return (
    <BrandScaffold
      title={text('guides')}
      showBackButton
      bodyMaxWidth={700}
      scrollBody={
        status !== RequestStatus.completedWithSuccess ? (
          <LoadStatusView status={status} message={message} onTryAgain={() => load(guides, vehicle)} />
        ) : categories.length === 0 ? (
          <EmptyStateView message={text('noContentAvailable')} />
        ) : (
          <ItemList>
            {categories.map(category =>
              category.position === 1 ? (
                <Introduction key={category.id} category={category} />
              ) : (
                <Category key={category.id} category={category} vehicle={vehicle} guides={guides} />
              ),
            )}
          </ItemList>
        )
      }
    />
  );
}

/**
 * Drawn for a category at position 1. Only the description of its first guide is shown, with
 * nothing to open or tap; without guides or a description the paragraph is empty.
 */
const Introduction = ({ category: { name, guides } }: { category: GuideCategoryItem }) => (
  <TitledCard title={name ?? ''}>
    <BidiText as="p">{guides?.[0]?.description ?? ''}</BidiText>
  </TitledCard>
);

interface CategoryProps {
  category: GuideCategoryItem;
  vehicle: UserVehicle | null;
  guides: GuidesCubit;
}

/**
 * Keeps no state of its own. A toggle travels to the cubit as an event and returns as a new
 * category, whose isExpanded then sets the row.
 */
function Category({ category, vehicle, guides }: CategoryProps) {
  // The whole category goes along, since the cubit needs its name for the log and its id to find
  // the item.
  const toggle = (isExpanded: boolean) => guides.add({ type: 'GuideExpansionEvent', category, isExpanded });
  return (
    <RoundedBox padded>
      <ExpandableRow title={category.name ?? ''} isExpanded={category.isExpanded} onToggled={toggle}>
        <ul className={css.entries}>
          {category.guides?.map(entry => (
            <li key={entry.id}>
              <BidiText as="p">{entry.description ?? ''}</BidiText>
              <ChevronListTile label={entry.button_label ?? ''} onTap={() => openGuide(entry, category, vehicle)} />
            </li>
          ))}
        </ul>
      </ExpandableRow>
    </RoundedBox>
  );
}
