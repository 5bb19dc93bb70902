/*
 * Turns a user into rows of label, value and icon, and renders each as a tile. The rows for phone
 * and email also carry a confirmation state and a way to confirm, which become a badge that starts
 * the code check in verifyContact. Interests are collected apart from the contact rows because
 * they alone are left out when empty.
 */
import { useHolder } from '#core/useHolder.ts';
import type { InterestItem } from '#data/models/interest.ts';
import type { UserProfile } from '#data/models/user.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { get } from '#frame/locator.ts';
import { listText } from '#l10n/listText.ts';
import { phoneNumberWithPlus } from '#l10n/phoneCode.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { verifyEmail, verifyPhone } from './verifyContact.ts';

interface ProfileInfoEntry {
  label: string;
  value: string;
  icon: AssetPath;
  /** For what can be confirmed by a code. */
  isVerified?: boolean;
  /**
   * Left out for rows with nothing to confirm, such as the country, which then get no badge.
   */
  onVerify?: () => Promise<void>;
}

/** How the user can be reached, and what he has told about himself. */
export function ProfileEntries({ user }: { user: UserProfile }) {
  const { text } = useTexts();
  // The selector ignores the state it is given and asks the cubit itself, so the lookup uses the
  // country_id of the user passed in. An unknown country leaves the row's value empty.
  const country = useHolder(get(CountryDataCubit), () => get(CountryDataCubit).findCountryById(user.country_id));
  const entries: ProfileInfoEntry[] = [
    {
      label: text('phoneFieldTitle'),
      value: phoneNumberWithPlus(user.phone_code, user.phone_number),
      icon: 'assets/images/ic_call_new.svg',
      isVerified: user.phone_confirmed_at !== null,
      onVerify: () => verifyPhone(user.phone_code, user.phone_number),
    },
    {
      label: text('emailEnglish'),
      value: user.email,
      icon: 'assets/images/icons/more_options/ic_mail_new.svg',
      isVerified: user.email_confirmed_at !== null,
      onVerify: () => verifyEmail(user.email),
    },
    { label: text('country'), value: country?.name ?? '', icon: 'assets/images/icons/shared/ic_country.svg' },
  ];
  const interests: ProfileInfoEntry[] = [
    {
      label: text('generalInterestsFieldTitle'),
      value: namesOf(user.general_interests),
      icon: 'assets/images/icons/manage_profile/ic_general_interest_profile.svg',
    },
    {
      label: text('drivingExperienceInterestsFieldTitle'),
      value: namesOf(user.driving_experience_interests),
      icon: 'assets/images/icons/manage_profile/ic_driving_exp_profile.svg',
    },
  ];
  // Phone, email and country stay in the list even when their value is blank.
  const told = [...entries, ...interests.filter(({ value }) => value)];
  // The label serves as the React key, so two rows must not share one. A badge needs both a value
  // and a way to verify: a blank email gives an empty string here, which React renders as nothing,
  // so nobody is asked to confirm an address that isn't there.
  return told.map(({ label, value, icon, isVerified = false, onVerify }) => (
    <TitleDescriptionTile
      key={label}
      title={label}
      description={value}
      icon={icon}
      badge={value && onVerify && <VerifiedBadge isVerified={isVerified} onVerify={() => void onVerify()} />}
    />
  ));
}

const namesOf = (interests: readonly InterestItem[]) => listText(interests.map(({ name }) => name));
