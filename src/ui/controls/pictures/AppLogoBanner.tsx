import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './AppLogoBanner.module.css';
import { appLogoAsset } from './appLogoAsset.ts';

/** The large logo of the first screen. It belongs to the family of the user's vehicle, once he is signed in. */
export function AppLogoBanner() {
  const family = useHolder(get(UserDataCubit), ({ user }) => (user.currentCar?.model ?? user.model)?.family);
  return <Icon path={appLogoAsset(family)} color="var(--on-dark)" className={css.logo} />;
}
