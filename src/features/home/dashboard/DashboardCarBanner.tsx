import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './DashboardCarBanner.module.css';
import { dashboardBannerTitle } from './dashboardBannerTitle.ts';

/** The user's current vehicle, or the way to his first one. */
export function DashboardCarBanner() {
  const { text, upper } = useTexts();
  const vehicle = useHolder(get(UserDataCubit), ({ user }) => user.currentCar);
  if (!vehicle) {
    return (
      <RoundedBox className={css.invitation}>
        <h2 className={css.title}>{text('addVehicle')}</h2>
        <p>{text('addVehicleDescription')}</p>
        <div className={css.action}>
          <SecondaryButton label={text('proceed')} onPressed={() => void get(NavigationService).pushRoute('/addCar')} />
        </div>
      </RoundedBox>
    );
  }
  return (
    <RoundedBox clip className={css.banner}>
      <VehiclePictureCard vehicle={vehicle} />
      <BidiText as="h2" className={css.title}>
        {upper(dashboardBannerTitle(vehicle))}
      </BidiText>
    </RoundedBox>
  );
}
