import { useId } from 'react';
import { InputFieldCore, type InputFieldProps } from './InputFieldCore.tsx';
import { type FieldFrameProps, ValidatedFieldFrame } from './ValidatedFieldFrame.tsx';

export type AppTextFieldProps = InputFieldProps & FieldFrameProps;

/** The text field of all forms. */
export function AppTextField(props: AppTextFieldProps) {
  const { errorText, hasError = Boolean(errorText), ...input } = props;
  const errorId = useId();
  const frame = { errorText, hasError, errorId, isDisabled: input.isDisabled };
  return (
    <ValidatedFieldFrame {...frame}>
      <InputFieldCore {...input} errorId={hasError ? errorId : undefined} />
    </ValidatedFieldFrame>
  );
}
