/*
 * Shows the location page: a switch for following the device and the list of countries. Both
 * change only the choice in LocationSettingsCubit, and `leave` applies it through applyLocation.
 * Turning the switch on starts a search for the device, and the page explains a search that did
 * not lead to a served country.
 */
import { useHolder } from '#core/useHolder.ts';
import { useChoiceOnLeaving } from '#features/profile/useChoiceOnLeaving.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { CountryPickerList } from '#ui/controls/countryPicker/CountryPickerList.tsx';
import { SwitchRow } from '#ui/controls/fields/SwitchRow.tsx';
import { showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showOpenSettingsDialog } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LocationSettingsCubit } from './LocationSettingsCubit.ts';
import css from './LocationSettingsPage.module.css';

export default page('/settings/location', {
  holders: () => ({
    settings: new LocationSettingsCubit(get(LocationDataCubit), get(CountryDataCubit), get(AnalyticsService)),
  }),
  // Reported for everybody, signed in or not.
  start: () => get(AnalyticsService).executeEvent('locationScreenViewed'),
  view: LocationSettingsPage,
});

/** In which country the app works: that of the device, or one from the list. */
function LocationSettingsPage({ settings }: { settings: LocationSettingsCubit }) {
  const { text, spoken } = useTexts();
  // The switch shows the cubit's value, not the tap, so it stays off while the search runs and
  // after one that fails.
  const { autoDetectLocation, country, isSearching } = useHolder(settings);
  // applyLocation first awaits a search that is still running, so leaving early takes its outcome
  // into account.
  const { isLeaving, leave } = useChoiceOnLeaving(() => settings.applyLocation());
  // A served country needs no message, as the switch and the list show it. Each other outcome has
  // its own: a refusal leads to the settings of the device, a place outside the served countries
  // gets a dialog to confirm, and an unknown position just a toast.
  const followDevice = async () => {
    const found = await settings.turnAutoDetectionOn();
    if (found === 'refused') await showOpenSettingsDialog({ title: text('enableLocationServiceTitle') });
    if (found === 'outside') await showOkDialog(text('outsideOranthAlertErrorMessage'));
    if (found === 'unknown') showToastMessage(spoken('positionUnknown'));
  };
  // Searching and leaving share one loading state. The list is disabled while the device is
  // followed, as a tap would put another country beside the position that was found.
  return (
    <BrandScaffold
      title={text('location')}
      showBackButton
      onBack={leave}
      isLoading={isSearching || isLeaving}
      scrollBody={
        <div className="column16">
          <RoundedBox className={css.switch}>
            <SwitchRow
              label={text('autoDetectLocation')}
              isOn={autoDetectLocation}
              onChanged={isOn => (isOn ? void followDevice() : settings.turnAutoDetectionOff())}
            />
          </RoundedBox>
          <CountryPickerList
            selectedCountryId={country?.id ?? null}
            isDisabled={autoDetectLocation}
            onTap={settings.selectCountry}
          />
        </div>
      }
    />
  );
}
