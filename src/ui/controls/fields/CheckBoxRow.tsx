import type { ReactNode } from 'react';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './CheckBoxRow.module.css';

interface CheckBoxRowProps {
  /** May hold links; a tap on anything else in it counts as one on the box. */
  label: ReactNode;
  isChecked: boolean;
  /** The row changes only when its owner passes the new value back. */
  onChanged: (isChecked: boolean) => void;
  /** The name of a group in which exactly one box is ticked: they are radio buttons then, in all but their look. */
  group?: string;
}

export const CheckBoxRow = ({ label, isChecked, onChanged, group }: CheckBoxRowProps) => (
  <label className={css.row}>
    <input
      type={group ? 'radio' : 'checkbox'}
      name={group}
      className={css.input}
      checked={isChecked}
      onChange={event => onChanged(event.target.checked)}
    />
    <span className={css.box}>
      <Icon
        path={`assets/images/icons/shared/ic_checkbox_${isChecked ? 'selected' : 'unselected'}.svg`}
        color="var(--brand-dark)"
        className={css.icon}
      />
    </span>
    <span className={css.label}>{label}</span>
  </label>
);
