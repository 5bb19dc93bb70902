/*
 * Draws one address and derives from the given callbacks what the user can do with it. The card
 * serves three places: the address that a request uses, a list to choose from, and the saved
 * addresses. The state of the address gives a fault text, and this together with the callbacks
 * decides on the one action in the title and on the buttons beside it. Confirming the phone number
 * runs from here through confirmAddressPhone and hands a verified copy to the owner; the card
 * itself keeps nothing but whether a code is being sent.
 */
import { useState } from 'react';
import type { UserAddress } from '#data/models/address.ts';
import { AddressType, addressTypeLabels } from '#data/models/enumerations.ts';
import { listText } from '#l10n/listText.ts';
import { phoneNumberWithPlus } from '#l10n/phoneCode.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { DefaultBadge } from '#ui/controls/badges/DefaultBadge.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './AddressCard.module.css';
import {
  addressCityLine,
  addressFault,
  addressFullName,
  addressStreetLine,
  isAddressComplete,
} from './addressTexts.ts';
import { confirmAddressPhone } from './confirmAddressPhone.ts';

interface AddressCardProps {
  address: UserAddress;
  /** Where the card stands for the address that a request uses: lets the user take another. */
  onChange?: () => void;
  /** Where that request needs a confirmed phone number: called with the address once it has one. */
  onVerified?: (address: UserAddress) => void;
  /** Where it is one of a list to choose from. */
  onSelected?: () => void;
  /**
   * Has an effect only together with onSelected, which brings the radio button.
   */
  isSelected?: boolean;
  /** Where it is one of the saved addresses. */
  care?: { onEdit: () => void; onDelete: () => void; onVerify: () => void };
}

/** A saved address with what can be done to it. */
export function AddressCard(props: AddressCardProps) {
  const { address, onChange, onVerified, onSelected, isSelected, care } = props;
  const { text, spoken } = useTexts();
  const [isSendingCode, setSendingCode] = useState(false);
  const isComplete = isAddressComplete(address);
  // An incomplete address shows its fault everywhere. A complete one with an unconfirmed number
  // shows 'verifyPhoneErrorMessage' only where onVerified is given; elsewhere the fault is null.
  const fault = isComplete && !onVerified ? null : addressFault(address);
  const name = addressFullName(address);
  /** Tells it from the others for whoever only hears its buttons. */
  const spokenName = listText([text(addressTypeLabels[address.kind]), name, addressStreetLine(address)]);
  const phoneNumber = phoneNumberWithPlus(address.phone_code, address.phone_number);
  // Empty lines are dropped, so that an address without city and country leaves no blank
  // paragraph.
  const place = [addressStreetLine(address), addressCityLine(address)].filter(Boolean);

  // Both 'typed' and 'known' count as confirmed; null changes nothing. The owner gets a copy, and
  // the card shows the tick only once that comes back as its address.
  const confirmPhone = async () => {
    if (await confirmAddressPhone(address, setSendingCode)) onVerified?.({ ...address, verified: true });
  };
  // Implies that onVerified is there, since the fault cannot have this value without it.
  const confirm = fault === 'verifyPhoneErrorMessage' && { action: text('verify'), onAction: confirmPhone };
  // A complete address can be exchanged, while an incomplete one asks for an update; both call the
  // same onChange.
  const change = onChange && { action: text(isComplete ? 'change' : 'update'), onAction: onChange };
  // Among the saved addresses the owner does the confirming, so this calls care.onVerify instead
  // of confirmPhone.
  const verify = care && !address.verified && { action: text('verify'), onAction: care.onVerify };
  // A saved address gets edit and delete, but the default one cannot be deleted here. Without
  // care, a pencil appears only when confirming has taken the title's action, so that the user can
  // still change the address.
  const buttons = care ? (
    <div className={css.buttons}>
      <IconButton
        icon="assets/images/icon_edit.svg"
        label={`${text('editAddress')}: ${spokenName}`}
        onTap={care.onEdit}
      />
      {!address.default && (
        <IconButton
          icon="assets/images/icons/manage_profile/ic_delete.svg"
          label={`${text('deleteAddress')}: ${spokenName}`}
          onTap={care.onDelete}
        />
      )}
    </div>
  ) : (
    confirm && onChange && <IconButton icon="assets/images/icon_edit.svg" label={text('change')} onTap={onChange} />
  );
  // The title has room for one action: confirming the number goes before changing the address, and
  // that before verifying a saved one. If none applies, the spread adds nothing.
  return (
    <div className={css.address}>
      <TitledCard {...(confirm || change || verify)} status={buttons}>
        <header className={css.header}>
          <Icon path={kindIcons[address.kind]} color="var(--brand-dark)" size={20} />
          <BidiText as="h2" className={css.name}>
            {name}
          </BidiText>
          <DefaultBadge label={text(addressTypeLabels[address.kind])} {...kindColors[address.kind]} />
          {care && !onSelected && address.default && <DefaultBadge />}
        </header>
        <div className={css.body}>
          <div className={css.lines}>
            {phoneNumber && (
              <p className={css.phone}>
                <BidiText>{phoneNumber}</BidiText>
                {address.verified && (
                  <Icon path="assets/images/ic_green_tick.svg" size={16} label={spoken('verified')} />
                )}
              </p>
            )}
            {place.map(line => (
              <BidiText key={line} as="p">
                {line}
              </BidiText>
            ))}
          </div>
          {onSelected && (
            <PlainButton className={css.choice} aria-label={spokenName} aria-pressed={isSelected} onTap={onSelected}>
              <Icon
                path={`assets/images/ic_radio_${isSelected ? 'selected' : 'normal'}.svg`}
                color="var(--brand-dark)"
                size={24}
              />
            </PlainButton>
          )}
        </div>
      </TitledCard>
      {fault && <ErrorMessageView message={text(fault)} />}
      {isSendingCode && <LoadingOverlay />}
    </div>
  );
}

/**
 * Home and work share an icon; the badge tells them apart by its text and colours. The card looks
 * up address.kind without a fallback, so a new kind needs an entry here and in kindColors.
 */
const kindIcons = {
  [AddressType.home]: 'assets/images/icons/dashboard/menu_home.svg',
  [AddressType.work]: 'assets/images/icons/dashboard/menu_home.svg',
  [AddressType.other]: 'assets/images/icons/shared/ic_location.svg',
} as const;

const kindColors = {
  [AddressType.home]: { textColor: '#0059b8', color: '#daecff' },
  [AddressType.work]: { textColor: '#156b39', color: '#d5f6e3' },
  [AddressType.other]: { textColor: '#8a5400', color: '#fff3e1' },
} as const;
