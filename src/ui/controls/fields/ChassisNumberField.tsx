import { allowedCharactersInputFilter, upperCaseInputFilter, westernDigitsInputFilter } from '#core/textFilters.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { AppTextField } from './AppTextField.tsx';
import { FieldButton } from './FieldButton.tsx';
import { scanChassisNumber } from './scanChassisNumber.ts';
import type { TypingOptions } from './useTyping.ts';
import type { FieldFrameProps } from './ValidatedFieldFrame.tsx';

interface ChassisNumberFieldProps extends Omit<TypingOptions, 'inputFilters'>, FieldFrameProps {
  /** Called when the scanner closes, with null when it read nothing. The field keeps its text. Without it, one types. */
  onScanned?: (chassisNumber: string | null) => void;
}

/** A vehicle's chassis number, typed or read by the camera. */
export function ChassisNumberField({ onScanned, ...field }: ChassisNumberFieldProps) {
  const { text } = useTexts();
  const scan = async () => onScanned?.((await scanChassisNumber()) ?? null);
  return (
    <AppTextField
      {...field}
      label={text('chassisNumber')}
      keyboardType="code"
      capitalization="characters"
      inputFilters={filters}
      maxLength={17}
      suffix={
        onScanned && (
          <FieldButton icon="assets/images/icons/ic_chassis.svg" label={text('scanChassisNumber')} onTap={scan} />
        )
      }
    />
  );
}

/** Documents write it with gaps. */
const filters = [westernDigitsInputFilter, upperCaseInputFilter, allowedCharactersInputFilter(/[A-Z0-9]/)];
