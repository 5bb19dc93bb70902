/*
 * Shows the chosen showroom in a form field and opens the showroom page when tapped. The choice
 * comes back through `onSelected`; the field keeps no state, so its owner must pass the new value
 * in again as `selected`.
 */
import { truncateWithEllipsis } from '#core/truncateWithEllipsis.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { ShowRoomsFilterType } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import type { FieldFrameProps } from '#ui/controls/fields/ValidatedFieldFrame.tsx';

/**
 * What is not named here goes on to the field's frame unchanged.
 */
interface ShowroomPickerFieldProps extends FieldFrameProps {
  selected: BranchModel | null;
  onSelected: (showroom: BranchModel) => void;
  /** The only ones to choose from; without them, all to which requests can be sent. */
  showrooms?: readonly BranchModel[];
}

/** The preferred showroom of a request form. */
export function ShowroomPickerField({ selected, onSelected, showrooms, ...frame }: ShowroomPickerFieldProps) {
  const { text } = useTexts();
  const choose = () => {
    // An empty list counts as none: the page then asks the backend instead of offering nothing.
    const filter = showrooms?.length ? ShowRoomsFilterType.claimOffer : ShowRoomsFilterType.filterWithCxpId;
    // The page reads the allowed showrooms only under the claim filter, so they may be undefined
    // otherwise.
    const args = { onSelected, filter, allowedShowrooms: showrooms, preselected: selected };
    void get(NavigationService).pushRoute('/preferredShowRoom', args);
  };
  return (
    <PickerField
      {...frame}
      label={text('preferredShowroom')}
      text={truncateWithEllipsis(selected?.name ?? '')}
      icon="assets/images/icon_right_black.svg"
      onTap={choose}
    />
  );
}
