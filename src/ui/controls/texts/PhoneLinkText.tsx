import { phoneCodeWithPlus } from '#l10n/phoneCode.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from './BidiText.tsx';
import css from './PhoneLinkText.module.css';

interface PhoneLinkTextProps {
  text: string;
  onNumberTap: () => void;
}

/** A text in which the first phone number can be tapped. */
export function PhoneLinkText({ text, onNumberTap }: PhoneLinkTextProps) {
  const { locale, directionOf } = useTexts();
  const match = phoneNumber.exec(text);
  if (!match)
    return (
      <BidiText as="p" className={css.text}>
        {text}
      </BidiText>
    );
  const [number] = match;
  // Its groups of digits stay in order in texts that run from right to left.
  const digits = `\u2066${number.replaceAll('+', '')}\u2069`;
  return (
    <p className={css.text} dir={directionOf(text)}>
      {text.slice(0, match.index)}
      <PlainButton className={css.number} onTap={onNumberTap}>
        {phoneCodeWithPlus(digits, locale)}
      </PlainButton>
      {text.slice(match.index + number.length)}
    </p>
  );
}

const phoneNumber = /\+?\d[\d\s-]{7,}\d/;
