/*
 * Shows the chosen ways of contact as one line of text and opens the sheet to change them on a
 * tap. The choice belongs to the caller: it comes in as chosen and goes out through onChosen.
 */
import { type ContactType, contactTypeLabels } from '#data/models/enumerations.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import { listText } from '#l10n/listText.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { showContactMethodSheet } from './ContactMethodSheet.tsx';

interface ContactPreferenceFieldProps {
  contactInfo: ContactInfo;
  /**
   * Listed in this order, which is the order of ticking.
   */
  chosen: readonly ContactType[];
  onChosen: (types: readonly ContactType[]) => void;
  errorText?: string | null;
}

/** In which ways the contact person wants to be reached. */
export function ContactPreferenceField({ contactInfo, chosen, onChosen, errorText }: ContactPreferenceFieldProps) {
  const { text } = useTexts();
  const choose = async () => {
    const types = await showContactMethodSheet({ contactInfo, chosen });
    // A sheet closed without an answer leaves the earlier choice as it was.
    if (types) onChosen(types);
  };
  return (
    <PickerField
      label={text('contactPreferences')}
      text={listText(chosen.map(type => text(contactTypeLabels[type])))}
      errorText={errorText}
      onTap={() => void choose()}
    />
  );
}
