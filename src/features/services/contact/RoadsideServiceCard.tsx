/*
 * Shows the roadside help of a country as a titled card. The sign-in state and the country of the
 * app together give one of three ways to get help, and that way picks the label of the button.
 * Tapping it hands over to startRoadsideAssistance, whichever label is shown.
 */
import { roadsideWayOf, startRoadsideAssistance } from '#blocks/roadside/startRoadsideAssistance.ts';
import { useHolder } from '#core/useHolder.ts';
import type { InfoTile } from '#data/models/contactCentre.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';

/** How a country helps on the road; without a button where the app can't call for it. */
export function RoadsideServiceCard({ tile: { title, description, icon } }: { tile: InfoTile }) {
  const { text } = useTexts();
  // An id of 0 counts as signed out.
  const isSignedIn = useHolder(get(UserDataCubit), ({ loggedInID }) => loggedInID > 0);
  // The selector ignores the state it is given and reads the country from the cubit itself; the
  // subscription is still needed to run it again when the location changes.
  const way = useHolder(get(LocationDataCubit), () =>
    roadsideWayOf(get(LocationDataCubit).effectiveAppCountry, isSignedIn),
  );
  // Must have an entry for each way; the undefined one for none leaves the card without an action.
  const labels = { case: text('appAssist'), call: text('callRoadsideAssistance'), none: undefined };
  return (
    <TitledCard
      icon={icon === null ? undefined : 'assets/images/icons/help/ic_rsa_section.svg'}
      iconUrl={icon}
      title={title}
      action={labels[way]}
      onAction={() => void startRoadsideAssistance('roadAssistMeClick')}
    >
      <BidiText as="p">{description ?? ''}</BidiText>
    </TitledCard>
  );
}
