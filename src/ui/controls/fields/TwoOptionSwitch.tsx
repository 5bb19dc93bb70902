import { CheckBoxRow } from './CheckBoxRow.tsx';
import css from './TwoOptionSwitch.module.css';

interface TwoOptionSwitchProps {
  options: readonly [string, string];
  value: string;
  onChanged: (option: string) => void;
}

/** Two check boxes of which exactly one is ticked. */
export const TwoOptionSwitch = ({ options, value, onChanged }: TwoOptionSwitchProps) => (
  <div className={css.switch}>
    {options.map(option => (
      <CheckBoxRow
        key={option}
        label={option}
        isChecked={isSame(option, value)}
        onChanged={isChecked => isChecked && onChanged(option)}
      />
    ))}
  </div>
);

/** The value may come from the backend, the options from the text tables. */
const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();
