import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { LanguageSettingsCubit } from './language/LanguageSettingsCubit.ts';

registerFactory(LanguageSettingsCubit, () => new LanguageSettingsCubit(get(LanguageCubit), get(AnalyticsService)));
