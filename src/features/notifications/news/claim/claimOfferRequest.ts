/*
 * Builds the body of a claim from the offer and the form, and reads the user's current car and the
 * country from shared holders at the moment of the call. It sends nothing itself.
 */
import { contactFields } from '#blocks/contact/contactInfo.ts';
import type { BranchModel } from '#data/models/branch.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import type { ClaimOfferRequest } from '#features/notifications/news/AppContentRepository.ts';
import { helpingCountry } from '#frame/location/helpingCountry.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** A claim for the user, his vehicle and his country as they are now. */
export function claimOfferRequest(
  offer: NewsItemModel,
  showroom: BranchModel | null,
  contact: ContactInfo | null,
): ClaimOfferRequest {
  // The helping country goes before the app's own. Spreading a null contact adds no fields, which
  // leaves the claim with the signed-in user.
  return {
    offer_id: textOfId(offer.id),
    model_id: textOfId(get(UserDataCubit).state.user.currentCar?.model?.id),
    country_id: textOfId(helpingCountry()?.id ?? get(LocationDataCubit).effectiveAppCountryId),
    cxp_id: showroom?.cxp_id ?? '',
    ...(contact && contactFields(contact)),
  };
}

/**
 * Without the fallback a missing id would become the text 'null' or 'undefined'. A zero is kept:
 * 701 gives '701', 0 gives '0', null gives ''.
 */
const textOfId = (id: number | null | undefined): string => String(id ?? '');
