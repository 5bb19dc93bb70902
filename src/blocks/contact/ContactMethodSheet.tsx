/*
 * Opens a sheet with one row for each contact type, and hands the ticked ones back to whoever
 * opened it. The ticks live in the sheet alone until the button closes it with them, so leaving it
 * in another way changes nothing for the caller. The contact person's details are only shown
 * beside the types, not changed.
 */
import { useState } from 'react';
import { ContactType, contactTypeLabels } from '#data/models/enumerations.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { TitledDialog } from '#ui/dialogs/TitledDialog.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import css from './ContactMethodSheet.module.css';
import { displayPhoneNumber } from './contactInfo.ts';

interface ContactMethodSheetProps {
  /**
   * Supplies the number or address shown in each row.
   */
  contactInfo: ContactInfo;
  /**
   * The ticks to start with; the list itself is never altered.
   */
  chosen: readonly ContactType[];
}

/** Lets the user tick at least one way to be reached. Answers them in the order in which they were ticked. */
export function showContactMethodSheet(selection: ContactMethodSheetProps) {
  return showAdaptiveModal<readonly ContactType[]>(<ContactMethodSheet {...selection} />);
}

function ContactMethodSheet({ contactInfo, chosen }: ContactMethodSheetProps) {
  const { text } = useTexts();
  const close = useCloseModal();
  // Taken over on the first render only; from then on the sheet goes by its own ticks.
  const [ticked, setTicked] = useState(chosen);
  // Makes a new list each time and adds at its end: with phone and email ticked, unticking phone
  // and ticking it again gives email, phone.
  const toggle = (type: ContactType) =>
    setTicked(ticked.includes(type) ? ticked.filter(other => other !== type) : [...ticked, type]);
  // With nothing ticked the sheet stays open and says why, so it never answers with an empty list
  // from here.
  const confirm = () => (ticked.length ? close(ticked) : showToastMessage(text('contactPreferenceErrorMessage')));

  const phoneNumber = displayPhoneNumber(contactInfo);
  // Calls and text messages go to the same number. The keys have to be the values of ContactType,
  // by which the rows look them up.
  const values = { phone: phoneNumber, email: contactInfo.email, sms: phoneNumber };
  const methods = (
    <ul className="column8">
      {Object.values(ContactType).map(type => (
        <li key={type}>
          <RoundedBox padded className={css.method} isSelected={ticked.includes(type)} onTap={() => toggle(type)}>
            <Icon path={icons[type]} color="var(--brand-dark)" size={24} />
            <span className={css.texts}>
              <span className="text7">{text(contactTypeLabels[type])}</span>
              <BidiText className={css.value}>{values[type]}</BidiText>
            </span>
            <Icon
              path={`assets/images/icons/shared/ic_checkbox_${ticked.includes(type) ? 'selected' : 'unselected'}.svg`}
              color="var(--brand-dark)"
              size={24}
            />
          </RoundedBox>
        </li>
      ))}
    </ul>
  );
  return (
    <TitledDialog
      title={text('contactPlaceholder')}
      content={methods}
      actions={<PrimaryButton label={text('btnDone')} onPressed={confirm} />}
    />
  );
}

/**
 * The Record type makes a new contact type without an icon fail to compile. Standing below the
 * component is fine, as it is read only on rendering.
 */
const icons: Record<ContactType, AssetPath> = {
  phone: 'assets/images/ic_call_new.svg',
  email: 'assets/images/icons/more_options/ic_mail_new.svg',
  sms: 'assets/images/icons/menu/ic_faq.svg',
};
