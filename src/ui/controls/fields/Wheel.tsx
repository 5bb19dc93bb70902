import { type KeyboardEvent, useId, useLayoutEffect, useRef } from 'react';
import css from './Wheel.module.css';

interface WheelProps {
  label: string;
  options: readonly string[];
  selected: number;
  onSelected: (index: number) => void;
}

/** A column that turns under the finger and comes to rest at one of its options. */
export function Wheel({ label, options, selected, onSelected }: WheelProps) {
  const id = useId();
  const wheel = useRef<HTMLDivElement>(null);
  // Where it stands. Whoever else changes the choice turns the wheel as well.
  const position = useRef(-1);
  useLayoutEffect(() => {
    if (!wheel.current || position.current === selected) return;
    position.current = selected;
    wheel.current.scrollTop = selected * rowHeightOf(wheel.current);
  }, [selected]);

  const followTurn = () => {
    if (!wheel.current) return;
    const index = Math.round(wheel.current.scrollTop / rowHeightOf(wheel.current));
    if (index === position.current || !options[index]) return;
    position.current = index;
    onSelected(index);
  };
  const turnByKey = (event: KeyboardEvent) => {
    const index = { ArrowUp: selected - 1, ArrowDown: selected + 1, Home: 0, End: options.length - 1 }[event.key];
    if (index === undefined) return;
    event.preventDefault();
    if (options[index]) onSelected(index);
  };
  return (
    <div
      ref={wheel}
      className={css.wheel}
      role="listbox"
      tabIndex={0}
      aria-label={label}
      aria-activedescendant={`${id}${selected}`}
      onScroll={followTurn}
      onKeyDown={turnByKey}
    >
      {options.map((option, index) => (
        // biome-ignore lint/a11y/useKeyWithClickEvents: the wheel itself takes the keys
        // biome-ignore lint/a11y/useFocusableInteractive: the wheel itself has the focus
        <div
          key={option}
          id={`${id}${index}`}
          className={css.option}
          role="option"
          aria-selected={index === selected}
          onClick={() => onSelected(index)}
        >
          {option}
        </div>
      ))}
    </div>
  );
}

const rowHeightOf = (wheel: HTMLElement): number => wheel.firstElementChild?.clientHeight || 1;
