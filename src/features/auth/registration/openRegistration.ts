import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RegistrationScreenData } from '#frame/navigation/routeArgs.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';

/** Shows the second brand in the look of the chosen family, until the user has an account or leaves in whatever way. */
export async function openRegistration(data: RegistrationScreenData): Promise<void> {
  const theme = get(AppThemeCubit);
  theme.selectCarFamilyTheme(data.family ?? null);
  await get(NavigationService).pushRoute('/registrationSteps', data);
  if (!get(UserDataCubit).isSignedIn) theme.selectCarFamilyTheme(null);
}
