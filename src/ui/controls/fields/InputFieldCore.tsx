import { type InputHTMLAttributes, type ReactNode, type Ref, useId } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { countLetters } from '#ui/theme/countLetters.ts';
import css from './InputFieldCore.module.css';
import { type TypingOptions, useTyping } from './useTyping.ts';

export interface InputFieldProps extends TypingOptions {
  /** The input element itself, to read or replace its `value` and to `focus` it. */
  ref?: Ref<HTMLInputElement>;
  label: string;
  keyboardType?: keyof typeof keyboards;
  /** What the browser may fill in, where the keyboard type doesn't say it. */
  autoComplete?: string;
  /** What a password that the device proposes keeps to, in the words of the attribute `passwordrules`. */
  passwordRules?: string;
  capitalization?: 'sentences' | 'words' | 'characters' | 'none';
  obscureText?: boolean;
  readOnly?: boolean;
  isDisabled?: boolean;
  /** At the end of the field: a button, a badge, a unit. */
  suffix?: ReactNode;
}

interface InputFieldCoreProps extends InputFieldProps {
  /** The element that says what is wrong with the text. */
  errorId?: string;
}

/** The text input in the frame of a form field. Its label moves up when there is a text. */
export function InputFieldCore(props: InputFieldCoreProps) {
  const { ref, label, keyboardType = 'text', autoComplete, passwordRules, capitalization } = props;
  const { obscureText, readOnly, isDisabled, suffix, errorId } = props;
  const { capital } = useTexts();
  const id = useId();
  return (
    <>
      <div className={css.field}>
        <input
          {...keyboards[keyboardType]}
          {...(capitalization && { autoCapitalize: capitalization })}
          {...(autoComplete && { autoComplete })}
          {...(passwordRules && { passwordrules: passwordRules })}
          {...(obscureText && { type: 'password' })}
          {...useTyping(ref, props)}
          id={id}
          className={css.input}
          placeholder=" "
          readOnly={readOnly}
          disabled={isDisabled}
          aria-invalid={errorId !== undefined}
          aria-describedby={errorId}
        />
        <label htmlFor={id} className={css.label} style={countLetters(label)}>
          {capital(label)}
        </label>
      </div>
      {suffix && <div className={css.suffix}>{suffix}</div>}
    </>
  );
}

const latin = { dir: 'ltr', autoCapitalize: 'none', autoCorrect: 'off', spellCheck: false } as const;

/** Elements of type "email" and "number" hide the caret from scripts, so that no filter could keep it. */
const keyboards = {
  text: { type: 'text', dir: 'auto', autoCapitalize: 'sentences' },
  email: { ...latin, type: 'text', inputMode: 'email', autoComplete: 'email' },
  phone: { ...latin, type: 'tel', autoComplete: 'tel-national' },
  number: { ...latin, type: 'text', inputMode: 'numeric' },
  /** Passwords and codes: Latin letters, digits and signs, as typed. */
  code: { ...latin, type: 'text', autoComplete: 'off' },
} as const satisfies Record<string, InputHTMLAttributes<HTMLInputElement>>;
