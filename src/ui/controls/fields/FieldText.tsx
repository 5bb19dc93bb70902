import { useTexts } from '#l10n/useTexts.ts';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { countLetters } from '#ui/theme/countLetters.ts';
import css from './InputFieldCore.module.css';

/** Looks like an input that holds a text, for what is chosen and not typed. */
export function FieldText({ label, text }: { label: string; text: string }) {
  const { capital } = useTexts();
  return (
    <span className={`${css.field} ${css.shown}`}>
      <span className={`${css.label} ${text ? css.raised : ''}`} style={countLetters(label)}>
        {capital(label)}
      </span>
      <BidiText className={css.text} style={countLetters(text)}>
        {text}
      </BidiText>
    </span>
  );
}
