/*
 * Turns a stored account into the record that the app reads as its user. Vehicles, interests and
 * the model are put into the requested language, and the totals for basket and notifications are
 * worked out anew on each call.
 */
import type { Account } from './data/accounts.ts';
import { itemCountOf } from './data/baskets.ts';
import { interestsIn } from './data/interests.ts';
import { modelById, modelIn } from './data/models.ts';
import { unreadCountOf } from './data/notifications.ts';
import { vehicleIn } from './data/vehicles.ts';

/** The user as every sign-in and profile call answers it. */
export const profileOf = (account: Account, locale: string) => {
  // An account without a known model is answered with null in its place.
  const model = modelById(account.modelId);
  return {
    id: account.id,
    first_name: account.firstName,
    last_name: account.lastName,
    email: account.email,
    phone_code: account.phoneCode,
    phone_number: account.phoneNumber,
    city: account.city,
    country_id: account.countryId,
    cars: account.vehicles.map(vehicle => vehicleIn(locale, vehicle)),
    kind: account.kind,
    currentCar: null,
    general_interests: interestsIn(locale, 'general', { only: account.generalInterestIds }),
    driving_experience_interests: interestsIn(locale, 'drivingExperience', { only: account.drivingInterestIds }),
    email_editable: account.emailEditable,
    phone_editable: account.phoneEditable,
    type: providerOf(account),
    terms_version: account.termsVersion,
    email_confirmed_at: account.emailConfirmedAt,
    phone_confirmed_at: account.phoneConfirmedAt,
    cart_info: { total_items: itemCountOf(account.basket.lines), country_id: account.basket.countryId },
    house_number: null,
    street: null,
    model: model ? modelIn(locale, model) : null,
    profile_image_url: account.photo,
    unread_count: unreadCountOf(account.notifications),
  };
};

/**
 * A password takes precedence: an account that has one gets an empty type, even if a provider is
 * linked to it as well.
 */
function providerOf({ password, providerIds }: Account): string {
  if (password) return '';
  // Takes the first linked provider and cuts the suffix from its key, so example_id becomes
  // example. Without any provider the type is empty too.
  return Object.keys(providerIds)[0]?.replace('_id', '') ?? '';
}
