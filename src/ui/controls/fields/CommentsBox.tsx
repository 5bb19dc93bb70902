import { type Ref, useId } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import css from './CommentsBox.module.css';
import { type TypingOptions, useTyping } from './useTyping.ts';
import { ValidatedFieldFrame } from './ValidatedFieldFrame.tsx';

interface CommentsBoxProps extends TypingOptions {
  /** The element of the text, to read or replace its `value`. */
  ref?: Ref<HTMLTextAreaElement>;
  label: string;
}

/** Room for a few sentences in the user's own words. */
export function CommentsBox({ ref, label, ...typing }: CommentsBoxProps) {
  const { capital } = useTexts();
  const id = useId();
  return (
    <ValidatedFieldFrame height={110}>
      <div className={css.comments}>
        <label htmlFor={id}>{capital(label)}</label>
        <textarea
          {...useTyping(ref, { inputAction: 'done', maxLength: 1000, ...typing })}
          id={id}
          dir="auto"
          className={css.input}
        />
      </div>
    </ValidatedFieldFrame>
  );
}
