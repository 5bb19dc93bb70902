/*
 * Puts a title over a switch of two options and translates between the option keys and the texts
 * that the switch shows.
 */
import { useId } from 'react';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TwoOptionSwitch } from '#ui/controls/fields/TwoOptionSwitch.tsx';
import css from './TwoOptionRadioGroup.module.css';

interface TwoOptionRadioGroupProps<Option extends string> {
  title: string;
  /** The two options and the texts that name them. */
  labels: Readonly<Record<Option, TextKey>>;
  value: Option;
  onChanged: (option: Option) => void;
}

export function TwoOptionRadioGroup<Option extends string>(props: TwoOptionRadioGroupProps<Option>) {
  const { title, labels, value, onChanged } = props;
  const { text } = useTexts();
  const titleId = useId();
  // The order in which the labels are written decides which option comes first.
  const [first, second] = Object.keys(labels) as [Option, Option];
  // The switch answers with a text, which is compared with the first label to find its key. The
  // two texts must therefore differ in every language, or the first option would always be
  // reported.
  return (
    <div>
      <p id={titleId} className={css.title}>
        {title}
      </p>
      <TwoOptionSwitch
        titleId={titleId}
        options={[text(labels[first]), text(labels[second])]}
        value={text(labels[value])}
        onChanged={chosen => onChanged(chosen === text(labels[first]) ? first : second)}
      />
    </div>
  );
}
