import '#blocks/inbox/register.ts';
import '#blocks/news/register.ts';
import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient, requestLanguageCode } from '#frame/network/ApiClient.ts';
import { resetOnSignOut } from '#frame/signOut.ts';
import { NotificationsBloc } from './inbox/NotificationsBloc.ts';
import { AppContentRepository } from './news/AppContentRepository.ts';
import { ClaimOfferCubit } from './news/claim/ClaimOfferCubit.ts';
import { NewsOffersCubit } from './news/list/NewsOffersCubit.ts';

registerSingle(AppContentRepository, () => new AppContentRepository(get(ApiClient)));
registerFactory(NotificationsBloc, () => {
  return new NotificationsBloc({
    inbox: get(InboxCubit),
    content: get(AppContentRepository),
    navigation: get(NavigationService),
    analytics: get(AnalyticsService),
  });
});
registerSingle(NewsOffersCubit, () => {
  const query = () => ({
    locale: requestLanguageCode(),
    country_id: String(get(LocationDataCubit).effectiveAppCountryId),
  });
  return new NewsOffersCubit(get(AppContentRepository), query);
});
registerFactory(ClaimOfferCubit, () => new ClaimOfferCubit(get(AppContentRepository)));

resetOnSignOut(() => get(NewsOffersCubit).add({ type: 'NewsOffersCleared' }));
