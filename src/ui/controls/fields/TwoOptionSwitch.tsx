import { useId } from 'react';
import { CheckBoxRow } from './CheckBoxRow.tsx';
import css from './TwoOptionSwitch.module.css';

interface TwoOptionSwitchProps {
  options: readonly [string, string];
  value: string;
  onChanged: (option: string) => void;
  /** The id of the title above it. */
  titleId?: string;
}

/** Either the one or the other: radio buttons that look like check boxes. */
export function TwoOptionSwitch({ options, value, onChanged, titleId }: TwoOptionSwitchProps) {
  const group = useId();
  return (
    <div role="radiogroup" aria-labelledby={titleId} className={css.switch}>
      {options.map(option => (
        <CheckBoxRow
          key={option}
          group={group}
          label={option}
          isChecked={isSame(option, value)}
          onChanged={() => onChanged(option)}
        />
      ))}
    </div>
  );
}

/** The value may come from the backend, the options from the text tables. */
const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();
