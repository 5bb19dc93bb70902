/*
 * Registers the country list as a page and ties it to whoever pushed the route: the request
 * carries the callback, and the chosen country goes back through it before the page closes.
 * choosePhoneCode opens the page this way.
 */
import type { CountryConfig } from '#data/models/country.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { CountryPickerRequest } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { CountryPickerList } from './CountryPickerList.tsx';

/**
 * May name the component before its declaration, because function declarations are hoisted; a
 * const arrow function would fail here.
 */
export default page('/countryListSelectionPage', { view: CountryPickerPage });

function CountryPickerPage({ args }: { args: CountryPickerRequest }) {
  const { text } = useTexts();
  const { title = text('countryHint'), onSelected, selectedCountryId, showPhoneCodes } = args;
  const select = (country: CountryConfig) => {
    onSelected(country);
    get(NavigationService).popIfPossible();
  };
  const list = <CountryPickerList {...{ selectedCountryId, showPhoneCodes }} onTap={select} />;
  return <BrandScaffold title={title} showCloseButton scrollBody={list} />;
}
