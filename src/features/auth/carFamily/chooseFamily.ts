/*
 * Takes a chosen family to the next step, which depends on where the choice began: registration as
 * a demo user, the models of the family, or a page of the online store. Registration and the stock
 * pages report the choice to analytics before they open; the home page's branch goes straight on.
 */
import { familyStockPage } from '#blocks/webPage/stockPage.ts';
import type { CarFamilyModel } from '#data/models/carFamily.ts';
import { CarFamily, CarFamilyScreenType, ModelOfInterestScreenType, UserType } from '#data/models/enumerations.ts';
import { openRegistration } from '#features/auth/registration/openRegistration.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** Goes on with a family to what it was chosen for. */
export function chooseFamily(origin: CarFamilyScreenType, family: CarFamilyModel): void {
  const navigation = get(NavigationService);
  switch (origin) {
    case CarFamilyScreenType.registration:
      // A family without a store name is reported with an empty text and registration goes on,
      // whereas `openStock` needs that name.
      get(AnalyticsService).executeEvent('registrationCarFamilySelected', {
        selected_car_family: family.online_store_family_name ?? '',
      });
      void openRegistration({ userType: UserType.demo, familyId: family.id, family: familyNamed(family.name) });
      break;
    case CarFamilyScreenType.home: {
      const screenType = ModelOfInterestScreenType.postLogin;
      void navigation.pushRoute('/modelOfInterest', { familyId: family.id, screenType });
      break;
    }
    case CarFamilyScreenType.newStockLocator:
      openStock('new', family, 'carFamilyNewStockLocatorScreenViewed');
      break;
    case CarFamilyScreenType.approvedStockLocator:
      openStock('approved', family, 'carFamilyApprovedStockLocatorScreenViewed');
  }
}

/**
 * Compares exactly, including case. A name that `CarFamily` doesn't list gives null, and
 * registration opens without a known family but still with its id.
 */
const familyNamed = (name: string): CarFamily | null =>
  Object.values(CarFamily).find(family => family === name) ?? null;

/** Neither every family nor every country has a place in the store. */
function openStock(
  stock: 'new' | 'approved',
  { online_store_family_name: family }: CarFamilyModel,
  event: 'carFamilyNewStockLocatorScreenViewed' | 'carFamilyApprovedStockLocatorScreenViewed',
): void {
  // A missing or empty store name ends here without asking for a page. With no page there is
  // neither an event nor a navigation, and the tap has no effect.
  const page = family && familyStockPage(stock, family);
  if (!page) return;
  get(AnalyticsService).executeEvent(event, { selected_car_family: family });
  void get(NavigationService).pushRoute('/home/newApprovedStoreLocator', page);
}
