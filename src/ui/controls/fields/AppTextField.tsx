import { useId } from 'react';
import { InputFieldCore, type InputFieldProps } from './InputFieldCore.tsx';
import { type FieldFrameProps, ValidatedFieldFrame } from './ValidatedFieldFrame.tsx';

export type AppTextFieldProps = InputFieldProps & FieldFrameProps;

/** The text field of all forms. */
export function AppTextField({ errorText, hasError = Boolean(errorText), borderColor, ...input }: AppTextFieldProps) {
  const errorId = useId();
  const frame = { errorText, hasError, borderColor, errorId, isDisabled: input.isDisabled };
  return (
    <ValidatedFieldFrame {...frame}>
      <InputFieldCore {...input} errorId={hasError ? errorId : undefined} />
    </ValidatedFieldFrame>
  );
}
