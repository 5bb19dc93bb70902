/*
 * Joins a dialling code, shown as a button or as plain text, with the input of the number in one
 * frame. What is typed meets a filter that depends on whether the code is known, and then goes
 * through withoutFirstZero before the owner hears of it, be it by a change, a loss of focus or a
 * submission. This component rewrites the field itself only on loss of focus, so until then the
 * field may show something else than the owner was told.
 */
import { type ReactNode, type Ref, useId, useImperativeHandle, useRef } from 'react';
import { nationalNumberInputFilter, wholeNumberInputFilter, withoutFirstZero } from '#core/textFilters.ts';
import { phoneCodeWithPlus } from '#l10n/phoneCode.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { FieldText } from './FieldText.tsx';
import { InputFieldCore } from './InputFieldCore.tsx';
import css from './PhoneCodeSelector.module.css';
import type { TypingOptions } from './useTyping.ts';
import { type FieldFrameProps, ValidatedFieldFrame } from './ValidatedFieldFrame.tsx';

interface PhoneCodeSelectorProps extends Omit<TypingOptions, 'inputFilters'>, FieldFrameProps {
  /** The input of the number. */
  ref?: Ref<HTMLInputElement>;
  numberLabel?: string;
  /** The dialling code without its plus sign; null as long as it isn't known. */
  phoneCode: string | null;
  /** Opens the choice of a code. Without it, the code stays as it is. */
  onCodeTap?: () => void;
  readOnly?: boolean;
  suffix?: ReactNode;
}

/** A phone number with its dialling code. A number loses the zero that only calls within the country need. */
export function PhoneCodeSelector(props: PhoneCodeSelectorProps) {
  const { ref, phoneCode, onCodeTap, onChanged, onFocusLost, onSubmitted, inputAction = 'done', ...rest } = props;
  const { text } = useTexts();
  // The error text is taken out for the frame; isDisabled stays in the rest, as both the frame and
  // the input need it.
  const { numberLabel = text('phoneFieldTitle'), errorText, ...input } = rest;
  const errorId = useId();
  const number = useRef<HTMLInputElement>(null);
  // The owner's ref gets the same element that is kept here, since leaving the field has to write
  // into it.
  useImperativeHandle(ref, () => number.current as HTMLInputElement);

  const leave = (typed: string) => {
    const cleaned = withoutFirstZero(typed);
    // Setting the value from code raises no input event, so onChanged isn't called for it; the
    // owner gets the cleaned text from onFocusLost instead.
    if (number.current && cleaned !== typed) number.current.value = cleaned;
    onFocusLost?.(cleaned);
  };
  // Only a missing code becomes XXX; an empty one is passed on as it is.
  const code = <FieldText label={text('phoneCode')} text={phoneCodeWithPlus(phoneCode ?? 'XXX')} />;
  return (
    <ValidatedFieldFrame errorText={errorText} errorId={errorId} isDisabled={input.isDisabled}>
      <div className={css.number} dir="ltr">
        {onCodeTap ? (
          <PlainButton className={css.code} onTap={onCodeTap} disabled={input.isDisabled}>
            {code}
            <Icon path="assets/images/ic_down_arrow.svg" className={css.arrow} />
          </PlainButton>
        ) : (
          <div className={css.code}>{code}</div>
        )}
        <InputFieldCore
          {...input}
          ref={number}
          label={numberLabel}
          keyboardType="phone"
          inputAction={inputAction}
          inputFilters={[phoneCode === null ? wholeNumberInputFilter : nationalNumberInputFilter(phoneCode)]}
          onChanged={typed => onChanged?.(withoutFirstZero(typed))}
          onFocusLost={leave}
          onSubmitted={onSubmitted && (typed => onSubmitted(withoutFirstZero(typed)))}
          errorId={errorText ? errorId : undefined}
        />
      </div>
    </ValidatedFieldFrame>
  );
}
