/*
 * Tells the locator how to build the blocs and the cubit of the auth pages. Each function fetches
 * what its object needs through get and hands it to the constructor, so the classes receive their
 * collaborators from outside. Two imports are there for their side effects alone;
 * registerWelcome.ts is the one that registers the AuthRepository which several of these functions
 * ask for.
 */
import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import '#blocks/oneTimeCode/register.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { AuthRepository } from './AuthRepository.ts';
import { ChangeEmailBloc } from './email/ChangeEmailBloc.ts';
import { TermsAcceptanceCubit } from './legal/TermsAcceptanceCubit.ts';
import { LoginBloc } from './login/LoginBloc.ts';
import { ChangePasswordBloc } from './password/ChangePasswordBloc.ts';
import { ChangePhoneBloc } from './phone/ChangePhoneBloc.ts';
import { SplashBloc } from './quickRegistration/SplashBloc.ts';
import './registerWelcome.ts';
import { RetrieveEmailBloc } from './retrieveEmail/RetrieveEmailBloc.ts';

// The lookups stand inside the function, so they take place when it runs and not while its
// arguments are passed at import.
registerFactory(LoginBloc, () => {
  return new LoginBloc({
    auth: get(AuthRepository),
    users: get(UserRepository),
    legal: get(LegalContentRepository),
    homeSections: get(HomeSectionsCubit),
    analytics: get(AnalyticsService),
  });
});
registerFactory(TermsAcceptanceCubit, () => {
  return new TermsAcceptanceCubit(get(UserRepository), get(LegalContentRepository));
});
registerFactory(ChangePasswordBloc, () => new ChangePasswordBloc(get(AuthRepository)));
registerFactory(ChangeEmailBloc, () => new ChangeEmailBloc(get(AuthRepository)));
// The country is found from the country_id the user has when the bloc is built. The bloc is handed
// that result and neither of the two cubits.
registerFactory(ChangePhoneBloc, () => {
  return new ChangePhoneBloc(get(CountryDataCubit).findCountryById(get(UserDataCubit).state.user.country_id));
});
registerFactory(RetrieveEmailBloc, () => new RetrieveEmailBloc(get(OtpRepository), get(AnalyticsService)));
// The names have to match the collaborators SplashBloc declares, as it reads them by name.
registerFactory(SplashBloc, () => {
  return new SplashBloc({
    auth: get(AuthRepository),
    codes: get(OtpRepository),
    forceUpdate: get(ForceUpdateStatus),
  });
});
