import type { CountryConfig } from '#data/models/country.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';

/** Lets the user choose the country whose dialling code his phone number has. */
export const choosePhoneCode = (current: CountryConfig | null, onSelected: (country: CountryConfig) => void): void =>
  void get(NavigationService).pushRoute('/countryListSelectionPage', {
    selectedCountryId: current?.id ?? null,
    title: text('selectCountryCodeTitle'),
    showPhoneCodes: true,
    onSelected,
  });
