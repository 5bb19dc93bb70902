import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import css from './DashboardCarBanner.module.css';
import { dashboardBannerTitle, vehicleCardImageUrl } from './vehicleTexts.ts';

/** The user's current vehicle, or the way to his first one. */
export function DashboardCarBanner() {
  const { text, upper } = useTexts();
  const vehicle = useHolder(get(UserDataCubit), ({ user }) => user.currentCar);
  if (!vehicle) {
    return (
      <section className={css.invitation}>
        <h2 className={css.title}>{text('addVehicle')}</h2>
        <p>{text('addVehicleDescription')}</p>
        <SecondaryButton label={text('addCar')} onPressed={() => void get(NavigationService).pushRoute('/addCar')} />
      </section>
    );
  }
  return (
    <section className={css.banner}>
      <NetworkSvgImage url={vehicleCardImageUrl(vehicle)} fit="cover" className={css.picture} />
      <h2 className={css.title}>{upper(dashboardBannerTitle(vehicle))}</h2>
    </section>
  );
}
