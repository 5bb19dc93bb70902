import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { GuideCategoryItem } from '#data/models/guide.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { LoadStatusView } from '#ui/controls/LoadStatusView.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { GuidesCubit } from './GuidesCubit.ts';
import css from './GuidesPage.module.css';
import { openGuide } from './openGuide.ts';

export default page('/home/guides', {
  holders: () => ({ guides: get(GuidesCubit) }),
  start: ({ guides }) => load(guides),
  view: GuidesPage,
});

function load(guides: GuidesCubit): void {
  const vehicle = get(UserDataCubit).state.user.currentCar;
  const countryId = get(LocationDataCubit).effectiveAppCountry?.id ?? null;
  guides.add({ type: 'LoadGuidesEvent', vehicle, countryId });
}

/** What the importer explains about the user's current vehicle. */
function GuidesPage({ guides }: { guides: GuidesCubit }) {
  const { text } = useTexts();
  const { categories, status, message } = useHolder(guides);
  return (
    <BrandScaffold
      title={text('guides')}
      showBackButton
      topInset={8}
      bodyMaxWidth={700}
      scrollBody={
        status === RequestStatus.completedWithSuccess ? (
          <ItemList>
            {categories.map(category =>
              category.position === 1 ? (
                <Introduction key={category.id} category={category} />
              ) : (
                <Category key={category.id} category={category} guides={guides} />
              ),
            )}
          </ItemList>
        ) : (
          <LoadStatusView status={status} message={message} onTryAgain={() => load(guides)} />
        )
      }
    />
  );
}

const Introduction = ({ category: { name, guides } }: { category: GuideCategoryItem }) => (
  <TitledCard title={name ?? ''}>
    <BidiText as="p">{guides?.[0]?.description ?? ''}</BidiText>
  </TitledCard>
);

function Category({ category, guides }: { category: GuideCategoryItem; guides: GuidesCubit }) {
  const vehicle = useHolder(get(UserDataCubit), ({ user }) => user.currentCar);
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
