/*
 * Shows the name, phone number and email of a request's contact person, leaving out the lines that
 * are empty. The person shown is the corrected one if there is one, else the signed-in user.
 * Editing happens on another page, which gets the caller's onChanged; the section keeps no copy,
 * so a correction shows only once the caller passes it back.
 */
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ContactDetailsArgs, ContactInfo } from '#frame/navigation/routeArgs.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ContactDetailsSection.module.css';
import { displayFullName, displayPhoneNumber, userContactInfo } from './contactInfo.ts';

interface ContactDetailsSectionProps extends Pick<ContactDetailsArgs, 'onChanged'> {
  /** As the user has corrected it; until then it is he himself. */
  corrected: ContactInfo | null;
}

/** Shows whom a request names as its contact person, and lets the user correct that for this request. */
export function ContactDetailsSection({ corrected, onChanged }: ContactDetailsSectionProps) {
  const { text } = useTexts();
  // The result isn't used: userContactInfo reads the state directly, and this subscription is what
  // redraws the section when the user's data change.
  useHolder(get(UserDataCubit));
  const contactInfo = corrected ?? userContactInfo();
  const phoneNumber = displayPhoneNumber(contactInfo);
  // Editing starts from what is shown, so a second correction builds on the first.
  const edit = () => get(NavigationService).pushRoute('/contactDetails', { contactInfo, onChanged });
  return (
    <TitledCard title={displayFullName(contactInfo)} action={text('edit')} onAction={edit}>
      {phoneNumber && (
        <BidiText as="p" className={css.line}>
          {phoneNumber}
        </BidiText>
      )}
      {contactInfo.email && (
        <BidiText as="p" className={css.line}>
          {contactInfo.email}
        </BidiText>
      )}
    </TitledCard>
  );
}
