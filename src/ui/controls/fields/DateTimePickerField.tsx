import type { ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import css from './DateTimePickerField.module.css';
import { PickerField } from './PickerField.tsx';
import type { FieldFrameProps } from './ValidatedFieldFrame.tsx';

interface DateTimePickerFieldProps extends FieldFrameProps {
  label: string;
  value: Date | null;
  onTap: () => void;
  /** The open calendar. */
  children?: ReactNode;
}

/** The chosen appointment. A tap opens or closes the calendar below it. */
export function DateTimePickerField({ label, value, onTap, children, ...frame }: DateTimePickerFieldProps) {
  const { formatDate } = useTexts();
  return (
    <div className={css.field}>
      <PickerField
        {...frame}
        label={label}
        text={value ? formatDate(value, 'EEEE, MMM dd, yyyy, hh:mm a') : ''}
        icon="assets/images/date_picker_icon.svg"
        onTap={onTap}
      />
      {children}
    </div>
  );
}
