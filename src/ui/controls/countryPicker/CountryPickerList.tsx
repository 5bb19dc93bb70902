/*
 * Lists the countries held by CountryDataCubit and reports the tapped one through onTap. While the
 * cubit has none, a loader takes the list's place and asks the cubit to fetch them. The list reads
 * the cubit through useHolder, so countries that arrive replace the loader without a callback
 * between the two components. If the fetch ends without countries, a failure view offers another
 * try.
 */
import { useEffect, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { get } from '#frame/locator.ts';
import { phoneCodeWithPlus } from '#l10n/phoneCode.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { PageLoader } from '#ui/pages/PageLoader.tsx';
import css from './CountryPickerList.module.css';

interface CountryPickerListProps {
  /**
   * Null marks no country, since the ids are numbers.
   */
  selectedCountryId: number | null;
  onTap: (country: CountryConfig) => void;
  isDisabled?: boolean;
  showPhoneCodes?: boolean;
}

/** The countries that the backend serves. */
export function CountryPickerList({ selectedCountryId, onTap, isDisabled, showPhoneCodes }: CountryPickerListProps) {
  const { countries } = useHolder(get(CountryDataCubit));
  // Covers a missing list as well as an empty one.
  if (!countries?.length) return <CountriesOnTheirWay />;
  return (
    <RoundedBox className={css.box}>
      <ul>
        {countries.map(country => {
          // A disabled list shows no mark, even for the country whose id matches.
          const isSelected = !isDisabled && country.id === selectedCountryId;
          return (
            <li key={country.id} className={css.item}>
              <PlainButton
                className={css.country}
                aria-pressed={isSelected}
                disabled={isDisabled}
                onTap={() => onTap(country)}
              >
                <NetworkSvgImage url={country.flag_url} fit="scale-down" className={css.flag} />
                <span className={css.name}>
                  {country.name}
                  {showPhoneCodes && <PhoneCode code={country.phone_codes[0]} />}
                </span>
                {isSelected && (
                  <Icon path="assets/images/icons/ic_sold_by.svg" color="var(--brand-dark)" className={css.mark} />
                )}
              </PlainButton>
            </li>
          );
        })}
      </ul>
    </RoundedBox>
  );
}

/** The start may have gone on without them. */
function CountriesOnTheirWay() {
  const [hasFailed, setFailed] = useState(false);
  const load = async () => {
    // Brings the loader back for a retry. Without it the failure view would stay in sight until
    // the new fetch ends.
    setFailed(false);
    await get(CountryDataCubit).fetchCountries();
    // Once there are some, the list stands here.
    setFailed(true);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once, then at each tap
  useEffect(() => void load(), []);
  return hasFailed ? <LoadFailure onTryAgain={load} /> : <PageLoader />;
}

/**
 * Gets the first of a country's codes, which is undefined when there are none. Nothing is shown
 * then, not even the colon.
 */
function PhoneCode({ code }: { code: string | undefined }) {
  if (!code) return null;
  return (
    <>
      : <BidiText>{phoneCodeWithPlus(code)}</BidiText>
    </>
  );
}
