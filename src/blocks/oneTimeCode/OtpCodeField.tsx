import { type RefObject, useState } from 'react';
import { digitsInputFilter } from '#core/textFilters.ts';
import { useTexts } from '#l10n/useTexts.ts';
import css from './OtpCodeField.module.css';

interface OtpCodeFieldProps {
  ref: RefObject<HTMLInputElement | null>;
  code: string;
  /** Also called when the same code is filled in again. */
  onChanged: (code: string) => void;
  hasError: boolean;
  /** The id of what tells where the code was sent. */
  describedBy: string;
}

export const codeLength = 6;

/** Six cells to look at, over which lies one invisible input that takes typing, pasting and autofill. */
export function OtpCodeField({ ref, code, onChanged, hasError, describedBy }: OtpCodeFieldProps) {
  const { text } = useTexts();
  // An input method would go on after what takes the place of its text, so that stays as it is until it is done.
  const [composed, setComposed] = useState<string | null>(null);
  const endComposing = () => setComposed(null);
  const change = (next: string) => {
    if (next.length > code.length) navigator.vibrate?.(10);
    onChanged(next);
  };
  return (
    <div className={css.field} dir="ltr" data-error={hasError}>
      {Array.from({ length: codeLength }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
        <span key={index} className={css.cell} data-current={index === Math.min(code.length, codeLength - 1)}>
          {code[index] && (
            <span className={css.digit} aria-hidden>
              {code[index]}
            </span>
          )}
        </span>
      ))}
      <input
        ref={input => {
          // A dialog gives the focus to the element that has this attribute, which React keeps to itself.
          input?.setAttribute('autofocus', '');
          ref.current = input;
        }}
        className={css.input}
        type="text"
        inputMode="numeric"
        autoComplete="one-time-code"
        aria-label={text('otp')}
        aria-describedby={describedBy}
        aria-invalid={hasError}
        value={composed ?? code}
        onChange={({ target, nativeEvent }) => {
          const [before, typed] = [digitsIn(composed ?? code), digitsIn(target.value)];
          setComposed((nativeEvent as InputEvent).isComposing ? target.value : null);
          if (typed !== before) change(codeAfterTyping(before, typed));
        }}
        onCompositionEnd={endComposing}
        onBlur={endComposing}
        // React tells of no change when the phone fills in what is there already.
        onInput={({ currentTarget, nativeEvent }) =>
          !(nativeEvent as InputEvent).isComposing && currentTarget.value === code && change(code)
        }
        onPaste={event => {
          event.preventDefault();
          const pasted = digitsIn(event.clipboardData.getData('text'));
          if (pasted) change(pasted.slice(0, codeLength));
        }}
        onSelect={({ currentTarget: input }) => input.setSelectionRange(input.value.length, input.value.length)}
      />
    </div>
  );
}

/** What is typed after a full code begins a new one. */
function codeAfterTyping(before: string, typed: string): string {
  let same = 0;
  while (same < typed.length && typed[same] === before[same]) same++;
  const start = same - (same % codeLength);
  return typed.slice(start, start + codeLength);
}

const digitsIn = (typed: string) => digitsInputFilter('', typed, 0).value;
