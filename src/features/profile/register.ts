import { InterestsRepository } from '#blocks/interests/InterestsRepository.ts';
import '#blocks/interests/register.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { InterestsEditBloc } from './interests/InterestsEditBloc.ts';
import { LanguageSettingsCubit } from './language/LanguageSettingsCubit.ts';

registerFactory(LanguageSettingsCubit, () => new LanguageSettingsCubit(get(LanguageCubit), get(AnalyticsService)));
registerFactory(InterestsEditBloc, () => {
  return new InterestsEditBloc({
    interests: get(InterestsRepository),
    users: get(UserRepository),
    analytics: get(AnalyticsService),
  });
});
