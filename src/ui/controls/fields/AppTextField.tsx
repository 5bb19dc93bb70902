/*
 * Joins the input with the frame that shows its error, under one generated id. The input gets that
 * id only while there is an error text, because InputFieldCore marks itself invalid as soon as
 * errorId is defined.
 */
import { useId } from 'react';
import { InputFieldCore, type InputFieldProps } from './InputFieldCore.tsx';
import { type FieldFrameProps, ValidatedFieldFrame } from './ValidatedFieldFrame.tsx';

export type AppTextFieldProps = InputFieldProps & FieldFrameProps;

/** The text field of all forms. */
export function AppTextField(props: AppTextFieldProps) {
  const { errorText, ...input } = props;
  const errorId = useId();
  return (
    <ValidatedFieldFrame errorText={errorText} errorId={errorId} isDisabled={input.isDisabled}>
      <InputFieldCore {...input} errorId={errorText ? errorId : undefined} />
    </ValidatedFieldFrame>
  );
}
