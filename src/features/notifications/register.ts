/*
 * Registers the content repository and the news cubit with the locator, and has the news cleared
 * at sign-out.
 */
import '#blocks/inbox/register.ts';
import '#blocks/news/register.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient, requestLanguageCode } from '#frame/network/ApiClient.ts';
import { resetOnSignOut } from '#frame/signOut.ts';
import { AppContentRepository } from './news/AppContentRepository.ts';
import { NewsOffersCubit } from './news/list/NewsOffersCubit.ts';

registerSingle(AppContentRepository, () => new AppContentRepository(get(ApiClient)));
registerSingle(NewsOffersCubit, () => {
  // A function, not a value: the cubit calls it for every request and so notices a changed
  // language or country.
  const query = () => ({
    locale: requestLanguageCode(),
    country_id: String(get(LocationDataCubit).effectiveAppCountryId),
  });
  return new NewsOffersCubit(get(AppContentRepository), query);
});

resetOnSignOut(() => get(NewsOffersCubit).add({ type: 'NewsOffersCleared' }));
