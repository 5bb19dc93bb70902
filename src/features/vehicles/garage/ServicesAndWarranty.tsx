/*
 * Gathers what concerns the upkeep of a vehicle under one title: upcoming services, the way to its
 * service history, and the terms of its service plan. The first is handed the vehicle without a
 * check here, the history needs an active vehicle, and the plan card needs a plan. The history
 * opens as a web page in the app, while the plan is shown in place through CoverFacts.
 */
import { serviceHistoryPage } from '#blocks/webPage/serviceHistoryPage.ts';
import { VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ServicePlanContract } from '#data/models/vehicleServices.ts';
import { UpcomingServices } from '#features/vehicles/upcoming/UpcomingServices.tsx';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';
import { CoverFacts } from './CoverFacts.tsx';
import css from './VehicleCover.module.css';

export function ServicesAndWarranty({ vehicle }: { vehicle: UserVehicle }) {
  const { text } = useTexts();
  return (
    <TitledSection title={text('servicesAndWarranty')} upperCaseTitle>
      <UpcomingServices vehicle={vehicle} />
      {vehicle.status === VehicleStatus.active && <ServiceHistoryCard vin={vehicle.vin ?? ''} />}
      {vehicle.service_plan && <ServicePlanCard plan={vehicle.service_plan} />}
    </TitledSection>
  );
}

/**
 * Receives an empty text when an active vehicle has no chassis number, and passes it on as it is.
 */
function ServiceHistoryCard({ vin }: { vin: string }) {
  const { text } = useTexts();
  const openServiceHistory = () => {
    // Read at the tap and not while drawing, so the page opens for the country in effect at that
    // moment. Without one the code is empty.
    const country = get(LocationDataCubit).effectiveAppCountry?.code ?? '';
    get(AnalyticsService).executeEvent('serviceHistoryDetailsClick');
    get(AnalyticsService).executeEvent('serviceHistoryScreenViewed');
    // The route is shared with the extended warranty's web page; what it shows is decided by the
    // argument built here.
    void get(NavigationService).pushRoute('/extendWarranty', serviceHistoryPage(country, vin));
  };
  return (
    <TitledCard
      title={text('serviceHistory')}
      footer={<ChevronListTile label={text('viewDetails')} onTap={openServiceHistory} />}
    >
      <p className="text8">{text('serviceHistoryDescription')}</p>
    </TitledCard>
  );
}

/**
 * Shows the contract's terms, with the general note on service plans as the card's footer.
 */
function ServicePlanCard({ plan }: { plan: ServicePlanContract }) {
  const { text, capital } = useTexts();
  const { number, start_date, number_of_service, months, mileage, country_name } = plan;
  // CoverFacts drops missing values but keeps 0, so a plan with 0 services still shows that
  // number. Coverage is one text of both limits: 36 months and a mileage of 60000 read "36 months/
  // 60000 km", ungrouped. The note on whichever comes first makes sense with two limits, so
  // without a mileage the value is null and the row goes together with its note.
  return (
    <TitledCard title={text('servicePlan')} footer={<p className={css.note}>{text('service_plan_note')}</p>}>
      <CoverFacts
        facts={[
          { title: text('planNoTitle'), value: number, icon: 'assets/images/menu_about.svg' },
          { title: text('startDate'), value: formatDay(start_date), icon: 'assets/images/date_picker_icon.svg' },
          {
            title: capital(text('numberOfServices')),
            value: number_of_service,
            icon: 'assets/images/icons/ic_number_services.svg',
          },
          {
            title: text('coverage'),
            value: mileage ? `${months ?? ''} ${text('months')}/ ${mileage} ${text('km')}` : null,
            note: text('whicheverOccursFirst'),
            icon: 'assets/images/icons/ic_service_coverage.svg',
          },
          { title: text('country'), value: country_name, icon: 'assets/images/icons/shared/ic_country.svg' },
        ]}
      />
    </TitledCard>
  );
}
