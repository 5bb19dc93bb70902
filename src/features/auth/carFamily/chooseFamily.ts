import type { CarFamilyModel } from '#data/models/carFamily.ts';
import { CarFamily, CarFamilyScreenType, ModelOfInterestScreenType, UserType } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';

/** Goes on with a family to what it was chosen for. */
export function chooseFamily(origin: CarFamilyScreenType, family: CarFamilyModel): void {
  const navigation = get(NavigationService);
  const country = get(LocationDataCubit).effectiveAppCountry;
  switch (origin) {
    case CarFamilyScreenType.registration:
      get(AppThemeCubit).selectCarFamilyTheme(familyNamed(family.name));
      get(AnalyticsService).executeEvent('registrationCarFamilySelected', {
        selected_car_family: family.online_store_family_name ?? '',
      });
      void navigation.pushRoute('/registrationSteps', { userType: UserType.demo, familyId: family.id });
      break;
    case CarFamilyScreenType.home: {
      const screenType = ModelOfInterestScreenType.postLogin;
      void navigation.pushRoute('/modelOfInterest', { familyId: family.id, screenType });
      break;
    }
    case CarFamilyScreenType.newStockLocator:
      openStore(family, country?.new_vehicle_url, text('titleNewVehicles'), 'carFamilyNewStockLocatorScreenViewed');
      break;
    case CarFamilyScreenType.approvedStockLocator:
      openStore(
        family,
        country?.approved_url,
        text('titleApprovedVehicles'),
        'carFamilyApprovedStockLocatorScreenViewed',
      );
  }
}

const familyNamed = (name: string): CarFamily | null =>
  Object.values(CarFamily).find(family => family === name) ?? null;

/** Not every country has a store, nor every family a place in it. */
function openStore(
  { online_store_family_name: family }: CarFamilyModel,
  store: string | null | undefined,
  title: string,
  event: 'carFamilyNewStockLocatorScreenViewed' | 'carFamilyApprovedStockLocatorScreenViewed',
): void {
  if (!store || !family) return;
  get(AnalyticsService).executeEvent(event, { selected_car_family: family });
  void get(NavigationService).pushRoute('/home/newApprovedStoreLocator', { url: store + family, title });
}
