import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ChoiceChipBar.module.css';

interface ChoiceChipBarProps<Value> {
  options: readonly { value: Value; label: string }[];
  selected: Value | null;
  onSelected: (value: Value) => void;
  className?: string;
}

/** A few choices side by side. Where they don't fit, the row scrolls. */
export function ChoiceChipBar<Value extends string | number>(props: ChoiceChipBarProps<Value>) {
  const { options, selected, onSelected, className } = props;
  return (
    <ul className={`${css.bar} ${className ?? ''}`}>
      {options.map(({ value, label }) => (
        <li key={value}>
          <PlainButton className={css.chip} aria-pressed={value === selected} onTap={() => onSelected(value)}>
            <BidiText>{label}</BidiText>
          </PlainButton>
        </li>
      ))}
    </ul>
  );
}
