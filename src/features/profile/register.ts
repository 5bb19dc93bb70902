import { InterestsRepository } from '#blocks/interests/InterestsRepository.ts';
import '#blocks/interests/register.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { AboutContentCubit } from './about/AboutContentCubit.ts';
import { DeleteAccountCubit } from './deleteAccount/DeleteAccountCubit.ts';
import { DeleteAccountRepository } from './deleteAccount/DeleteAccountRepository.ts';
import { InterestsEditBloc } from './interests/InterestsEditBloc.ts';
import { LanguageSettingsCubit } from './language/LanguageSettingsCubit.ts';
import { LocationSettingsCubit } from './location/LocationSettingsCubit.ts';
import { ManageProfileBloc } from './manageProfile/ManageProfileBloc.ts';

registerFactory(AboutContentCubit, () => new AboutContentCubit(get(ApiClient), get(UserDataCubit)));
registerFactory(LanguageSettingsCubit, () => new LanguageSettingsCubit(get(LanguageCubit), get(AnalyticsService)));
registerFactory(LocationSettingsCubit, () => {
  return new LocationSettingsCubit(get(LocationDataCubit), get(CountryDataCubit), get(AnalyticsService));
});
registerFactory(ManageProfileBloc, () => new ManageProfileBloc(get(UserDataCubit), get(UserRepository)));
registerFactory(DeleteAccountCubit, () => {
  return new DeleteAccountCubit({
    deletion: new DeleteAccountRepository(get(ApiClient)),
    user: get(UserDataCubit),
    users: get(UserRepository),
    navigation: get(NavigationService),
    analytics: get(AnalyticsService),
  });
});
registerFactory(InterestsEditBloc, () => {
  return new InterestsEditBloc({
    interests: get(InterestsRepository),
    user: get(UserDataCubit),
    users: get(UserRepository),
    analytics: get(AnalyticsService),
  });
});
