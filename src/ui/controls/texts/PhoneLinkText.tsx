import { useTexts } from '#l10n/useTexts.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { dialledNumber } from '#ui/links/dialledNumber.ts';
import { callPhoneNumber } from '#ui/links/openLink.ts';
import css from './PhoneLinkText.module.css';

interface PhoneLinkTextProps {
  /** Holds the number as it was given. */
  text: string;
  number: string;
}

/** A text in which a phone number can be tapped to call it. Without a number it says nothing. */
export function PhoneLinkText({ text, number }: PhoneLinkTextProps) {
  const { directionOf } = useTexts();
  if (!dialledNumber(number)) return null;
  const [before, ...after] = text.split(number);
  return (
    <p className={css.text} dir={directionOf(text)}>
      {before}
      <PlainButton className={css.number} onTap={() => void callPhoneNumber(number)}>
        {/* Its groups of digits stay in order in texts that run from right to left. */}
        <bdi dir="ltr">{number}</bdi>
      </PlainButton>
      {after.join(number)}
    </p>
  );
}
