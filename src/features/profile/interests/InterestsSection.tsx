import type { InterestPickerEntryType, InterestType } from '#data/models/enumerations.ts';
import type { InterestItem } from '#data/models/interest.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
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
  onChanged: (items: readonly InterestItem[]) => void;
}

/** The personal details report a visit to the picker once more when it ends. */
const returnEvents: Readonly<Record<InterestType, FireBaseEventName>> = {
  general: 'editPersonalDetailsUpdateGeneralInfoScreenViewed',
  drivingExperience: 'editPersonalDetailsUpdateDrivingInfoScreenViewed',
};

/** The field of a form for the user's interests of one kind. */
export function InterestsSection({ type, items, entryType, isMissing, onChanged }: InterestsSectionProps) {
  const { text } = useTexts();
  const names = chosenOf(items).map(({ name }) => name);
  const choose = async () => {
    const args = { type, items, entryType };
    const chosen = await get(NavigationService).pushRoute<readonly InterestItem[]>('/interestPicker', args);
    if (entryType === 'personalDetails') get(AnalyticsService).executeEvent(returnEvents[type]);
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
