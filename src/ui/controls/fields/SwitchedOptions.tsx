/*
 * Draws a switch above a list of option buttons and keeps no state: switching and taps go to the
 * owner, who passes back isOn and the mark of each option. While the switch is on, the buttons are
 * disabled, yet an option still marked as selected keeps its icon.
 */
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './SwitchedOptions.module.css';
import { SwitchRow } from './SwitchRow.tsx';

interface SwitchedOptionsProps<Id> {
  switchLabel: string;
  isOn: boolean;
  onSwitched: (isOn: boolean) => void;
  /**
   * The ids double as React keys, so they must differ within the list. Each option carries its own
   * mark, so several may be selected at once.
   */
  options: readonly { id: Id; label: string; isSelected: boolean; language?: string }[];
  onTap: (id: Id) => void;
}

/** Options to choose from, below a switch that answers in their place while it is on. */
export function SwitchedOptions<Id extends string | number>(props: SwitchedOptionsProps<Id>) {
  const { switchLabel, isOn, onSwitched, options, onTap } = props;
  return (
    <>
      <div className={css.switch}>
        <SwitchRow label={switchLabel} isOn={isOn} onChanged={onSwitched} />
      </div>
      <ul className={css.options}>
        {options.map(({ id, label, isSelected, language }) => (
          <li key={id}>
            <PlainButton
              className={css.option}
              lang={language}
              aria-pressed={isSelected}
              disabled={isOn}
              onTap={() => onTap(id)}
            >
              <BidiText>{label}</BidiText>
              {isSelected && <Icon path="assets/images/icons/ic_sold_by.svg" size={24} color="var(--brand-dark)" />}
            </PlainButton>
          </li>
        ))}
      </ul>
    </>
  );
}
