/*
 * Shows the extended warranty of a vehicle in one of three ways: nothing without data, a message
 * card when the data holds no offers, else a card for each offer. The message card may lead to a
 * web page, an offer card to the request form. An offer's terms are turned into texts here and
 * handed to CoverFacts, which leaves out those without a value.
 */
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { openWebPage } from '#blocks/webPage/openWebPage.ts';
import { useHolder } from '#core/useHolder.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ExtendedWarrantyOffer, ExtendedWarrantyOffers } from '#data/models/vehicleServices.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { CoverFacts } from './CoverFacts.tsx';

/** What the importer offers for the time after the warranty, else how such an offer works. */
export function ExtendedWarranty({ vehicle }: { vehicle: UserVehicle }) {
  const { isCompactLayout } = useLayout();
  const data = vehicle.warranty_details?.extended_warranty_data;
  if (!data) return null;
  const offers = data.items ?? [];
  if (!offers.length) return <MessageCard {...data} />;
  // A strip is worth it on a narrow screen from two offers on; a single offer, or a wide screen,
  // gets the plain list.
  const List = isCompactLayout && offers.length > 1 ? CardStrip : ItemList;
  return (
    <List>
      {offers.map(offer => (
        <OfferCard key={offer.id} offer={offer} vehicle={vehicle} />
      ))}
    </List>
  );
}

/**
 * Takes the offers' data spread into props and uses its message and address.
 */
function MessageCard({ message, url }: ExtendedWarrantyOffers) {
  const { text } = useTexts();
  const title = text('labelExtendedWarranty');
  // The parameter hides the outer url, which may be missing. The row that calls this is drawn only
  // when there is one, so the page gets a real address.
  const openPage = (url: string) => {
    get(AnalyticsService).executeEvent('extendedWarrantyWebClick');
    get(AnalyticsService).executeEvent('extendedWarrantyWebViewed');
    openWebPage('/extendWarranty', { title, url, showBackArrow: false, showCloseIcon: true });
  };
  return (
    <TitledCard title={title} footer={url && <ChevronListTile label={title} onTap={() => openPage(url)} />}>
      <p className="text8">{message}</p>
    </TitledCard>
  );
}

/**
 * Shows the terms of one offer. The vehicle is needed for the request: its id tells whether the
 * warranty can be extended, and the form is opened with it.
 */
function OfferCard({ offer, vehicle }: { offer: ExtendedWarrantyOffer; vehicle: UserVehicle }) {
  const { text } = useTexts();
  // A vehicle without an entry gives undefined, and the card then has no request row.
  const isExtendable = useHolder(get(MyVehiclesBloc), state => state.warrantyExtendableByCarId[vehicle.id]);
  // The selector ignores the state it is given and asks the cubit itself. If no country is found,
  // the name is undefined and that fact drops out.
  const country = useHolder(get(CountryDataCubit), () => get(CountryDataCubit).findCountryById(offer.country_id));
  const request = () => {
    get(AnalyticsService).executeEvent('extendedWarrantySubmitRequestInitiated', { service_name: 'extended_warranty' });
    void get(NavigationService).pushRoute('/extended_warranty_form', vehicle);
  };
  // Some say "24", others "24 months".
  const { policy_duration } = offer;
  // Any letter of any script counts as words, so a duration written out in Arabic is left alone
  // too.
  const isInWords = /\p{L}/u.test(policy_duration ?? '');
  // "24" becomes "24 months" in the user's language, while "24 months" stays as it came. A missing
  // duration stays missing.
  const duration = policy_duration && (isInWords ? policy_duration : `${policy_duration} ${text('months')}`);
  // With 100000 this gives "1,00,000 kms", and together with a duration of "24" the coverage reads
  // "24 months/ 1,00,000 kms". A mileage of null or 0 leaves the duration alone, without the note
  // that the earlier limit counts.
  const mileage = offer.mileage && `${formatGroupedMileage(offer.mileage)} ${text('kms')}`;
  return (
    <TitledCard
      title={text('labelExtendedWarranty')}
      footer={isExtendable && <ChevronListTile label={text('submitARequest')} onTap={request} />}
    >
      <CoverFacts
        facts={[
          { title: text('coverageLevelTitle'), value: offer.coverage, icon: 'assets/images/menu_terms.svg' },
          { title: text('startDate'), value: formatDay(offer.start_date), icon: 'assets/images/date_picker_icon.svg' },
          {
            title: text('coverage'),
            value: mileage ? `${duration ?? ''}/ ${mileage}` : duration,
            note: mileage ? text('whicheverOccursFirst') : undefined,
            icon: 'assets/images/icons/ic_service_coverage.svg',
          },
          {
            title: text('carDetailCountryTitle'),
            value: country?.name,
            icon: 'assets/images/icons/shared/ic_country.svg',
          },
        ]}
      />
    </TitledCard>
  );
}

/** Grouped as the contracts are: 1,00,000. */
const formatGroupedMileage = (mileage: number): string => mileage.toLocaleString('en-IN');
