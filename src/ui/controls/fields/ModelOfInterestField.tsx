/*
 * Shows the chosen model in a PickerField and opens the model page on a tap. The choice isn't
 * stored here: the page gets onSelected, and the new name appears once the owner passes the model
 * back in. Without a model the text is made from an empty string.
 */
import { truncateWithEllipsis } from '#core/truncateWithEllipsis.ts';
import { ModelOfInterestScreenType } from '#data/models/enumerations.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PickerField } from './PickerField.tsx';
import type { FieldFrameProps } from './ValidatedFieldFrame.tsx';

interface ModelOfInterestFieldProps extends FieldFrameProps {
  model: VehicleModelDetails | null;
  onSelected: (model: VehicleModelDetails) => void;
  /** Also the title of the page on which the model is chosen. */
  label?: string;
}

export function ModelOfInterestField({ model, onSelected, label, ...frame }: ModelOfInterestFieldProps) {
  const { text } = useTexts();
  const title = label ?? text('modelOfInterest');
  const choose = () => {
    const screenType = ModelOfInterestScreenType.selectModel;
    // Not awaited, since the choice comes through onModelSelected and not as a result of the
    // route.
    void get(NavigationService).pushRoute('/modelOfInterest', { screenType, title, onModelSelected: onSelected });
  };
  return (
    <PickerField
      {...frame}
      label={title}
      text={truncateWithEllipsis(model?.name ?? '')}
      icon="assets/images/icon_right_black.svg"
      onTap={choose}
    />
  );
}
