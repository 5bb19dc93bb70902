import { useRef } from 'react';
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
  const row = useRef<HTMLUListElement>(null);
  const choose = (value: Value, index: number) => {
    if (row.current) showWhole(row.current, index);
    onSelected(value);
  };
  return (
    <ul ref={row} className={`${css.bar} ${className ?? ''}`}>
      {options.map(({ value, label }, index) => (
        <li key={value}>
          <PlainButton className={css.chip} aria-pressed={value === selected} onTap={() => choose(value, index)}>
            <BidiText>{label}</BidiText>
          </PlainButton>
        </li>
      ))}
    </ul>
  );
}

/** A chip that is partly out of sight comes to the middle. Only the row moves, not the page. */
function showWhole(row: Element, index: number): void {
  const chip = row.children[index]?.getBoundingClientRect();
  const { left, right } = row.getBoundingClientRect();
  if (chip && (chip.left < left || chip.right > right)) row.scrollBy((chip.left + chip.right - left - right) / 2, 0);
}
