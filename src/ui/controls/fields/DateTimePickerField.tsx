/*
 * Pairs a PickerField that shows the formatted date with the calendar that the owner passes as
 * children. It keeps no open state: the presence of children marks the field as expanded, so the
 * owner has to add or remove them in onTap.
 */
import type { ReactNode } from 'react';
import { formatDateTime } from '#l10n/formatDateTime.ts';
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
  return (
    <div className={css.field}>
      <PickerField
        {...frame}
        label={label}
        text={formatDateTime(value)}
        icon="assets/images/date_picker_icon.svg"
        onTap={onTap}
        isExpanded={Boolean(children)}
      />
      {children}
    </div>
  );
}
