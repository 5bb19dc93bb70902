/*
 * Shows the chosen interests of one kind as a form field and opens the picker page on a tap. It
 * keeps no choice of its own: the items come from the form, go to the picker as route arguments,
 * and the picker's answer goes back through onChanged.
 */
import type { InterestPickerEntryType, InterestType } from '#data/models/enumerations.ts';
import type { InterestItem } from '#data/models/interest.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { listText } from '#l10n/listText.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { chosenOf } from './chosenInterests.ts';
import { interestTexts } from './interestTexts.ts';

interface InterestsSectionProps {
  type: InterestType;
  /** All that can be chosen, with what is. */
  items: readonly InterestItem[];
  entryType: InterestPickerEntryType;
  /** Whether the form was sent without a choice. */
  isMissing: boolean;
  /**
   * The form has to store this list and pass it back as items, or the field goes on showing the
   * old names.
   */
  onChanged: (items: readonly InterestItem[]) => void;
}

/** The field of a form for the user's interests of one kind. */
export function InterestsSection({ type, items, entryType, isMissing, onChanged }: InterestsSectionProps) {
  const { text } = useTexts();
  const names = chosenOf(items).map(({ name }) => name);
  const choose = async () => {
    const args = { type, items, entryType };
    const chosen = await get(NavigationService).pushRoute<readonly InterestItem[]>('/interestPicker', args);
    // Leaving the picker without a result changes nothing. An empty list would still be passed on,
    // since it is truthy.
    if (chosen) onChanged(chosen);
  };
  return (
    <PickerField
      label={text(interestTexts[type].title)}
      text={listText(names)}
      icon="assets/images/icon_right_black.svg"
      errorText={isMissing ? text(interestTexts[type].missing) : null}
      onTap={() => void choose()}
    />
  );
}
