/*
 * Shows one client care channel: its description, the ways to contact it and its opening hours.
 * The chat is the one action that goes through the shared bloc, which fetches the WhatsApp
 * contact. The other channels are opened by the objects that contactChannelsOf returns.
 */
import { useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { ClientCareChannel } from '#data/models/contactCentre.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ServiceIconStrip } from '#ui/controls/cards/ServiceIconStrip.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ClientCareCard.module.css';
import type { ContactCentreBloc } from './ContactCentreBloc.ts';
import { contactChannelsOf } from './contactChannels.ts';

export function ClientCareCard({ care, centre }: { care: ClientCareChannel; centre: ContactCentreBloc }) {
  // Undefined while there is no effective country, which counts as having no chat. The selector
  // asks the cubit itself and ignores its argument.
  const hasChat = useHolder(get(LocationDataCubit), () => get(LocationDataCubit).effectiveAppCountry?.whats_app);
  // The car is read at the moment of the tap and not while rendering, so a change of car in
  // between is respected. If the car, its model or the family is missing, the request goes out
  // with null.
  const askForChat = () => {
    const familyId = get(UserDataCubit).state.user.currentCar?.model?.family_id ?? null;
    centre.add({ type: 'RequestWhatsAppContactEvent', familyId });
  };
  // Passing null in place of the callback tells contactChannelsOf that there is no chat here. Null
  // descriptions and hours are replaced by empty ones, so the card keeps its shape.
  return (
    <TitledCard icon="assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg" title={care.title}>
      <BidiText as="p">{care.description ?? ''}</BidiText>
      <ServiceIconStrip
        items={contactChannelsOf(care, hasChat ? askForChat : null)}
        onItemTap={channel => channel.open()}
      />
      <OpeningHours hours={care.opening_hours ?? []} />
    </TitledCard>
  );
}

/**
 * With an empty list the row still appears and unfolds to the note alone.
 */
function OpeningHours({ hours }: { hours: NonNullable<ClientCareChannel['opening_hours']> }) {
  const { text } = useTexts();
  // Folded at first, and the state belongs to this card, so several cards unfold independently.
  const [isExpanded, setIsExpanded] = useState(false);
  // The title is the key of a line, so two lines of one channel should not share it.
  return (
    <ExpandableRow title={text('openingHours')} isExpanded={isExpanded} onToggled={setIsExpanded}>
      <dl className={css.hours}>
        {hours.map(({ title, time }) => (
          <div key={title}>
            <dt>{title}</dt>
            <dd>
              <BidiText>{time ?? ''}</BidiText>
            </dd>
          </div>
        ))}
      </dl>
      <p className={css.note}>{text('uaeTimeExclPublicHolidays')}</p>
    </ExpandableRow>
  );
}
