import { truncateWithEllipsis } from '#core/truncateWithEllipsis.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import {
  type OptionSelectionConfig,
  type SelectableOption,
  showOptionSelectionSheet,
} from './OptionSelectionSheet.tsx';
import { PickerField } from './PickerField.tsx';
import type { FieldFrameProps } from './ValidatedFieldFrame.tsx';

interface SelectionFieldProps<Option extends SelectableOption> extends OptionSelectionConfig<Option>, FieldFrameProps {
  label: string;
  /** What a tap says when there are no options. */
  emptyMessage?: string;
}

/** Shows the chosen one of some options and lets the user choose another in a sheet. */
export function SelectionField<Option extends SelectableOption>(props: SelectionFieldProps<Option>) {
  const { label, emptyMessage, errorText, isDisabled, ...config } = props;
  const { text, locale } = useTexts();
  const choose = () => {
    if (config.options.length) return showOptionSelectionSheet(config);
    void showOkDialog(emptyMessage ?? text('noServiceAvailable', label.toLocaleLowerCase(locale)), label);
  };
  return (
    <PickerField
      label={label}
      errorText={errorText}
      isDisabled={isDisabled}
      text={truncateWithEllipsis(config.selected?.title ?? '')}
      onTap={choose}
    />
  );
}
