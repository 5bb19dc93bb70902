import css from './SwitchRow.module.css';

interface SwitchRowProps {
  label: string;
  isOn: boolean;
  /** The switch moves only when its owner passes the new value back. */
  onChanged: (isOn: boolean) => void;
}

export const SwitchRow = ({ label, isOn, onChanged }: SwitchRowProps) => (
  <label className={css.row}>
    {label}
    <input
      type="checkbox"
      role="switch"
      className={css.switch}
      checked={isOn}
      onChange={event => onChanged(event.target.checked)}
    />
  </label>
);
