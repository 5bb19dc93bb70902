/*
 * Draws four switches beside an iframe and keeps the choice of each in a state of its own. Group,
 * look and language go into the query of the iframe's address, so changing one of them loads the
 * frame anew. The screen size goes only into its width and height, so what was typed or opened in
 * the frame survives that change.
 */
import { type ReactNode, useState } from 'react';
import { AppThemeTypes } from '#data/models/enumerations.ts';
import { supportedLocales } from '#l10n/locales.ts';
import css from './Bench.module.css';

/**
 * Width and height in CSS pixels, in this order. The keys are also the options of the Screen
 * switch, so a new entry shows up there by itself.
 */
const sizes = { phone: [390, 844], 'portrait tablet': [820, 1180], 'landscape tablet': [1280, 800] } as const;

/** Shows the controls in a window of any size, with the switches for look and language around it. */
export function Bench({ groups }: { groups: readonly string[] }) {
  // The groups handed in have to contain 'all', or the switch can't show what is chosen at first.
  const [group, setGroup] = useState('all');
  const [look, setLook] = useState<string>(AppThemeTypes.vesmar);
  const [language, setLanguage] = useState('en');
  const [size, setSize] = useState<keyof typeof sizes>('phone');
  const [width, height] = sizes[size];
  return (
    <div className={css.bench}>
      <nav className={css.switches}>
        <Switch label="Controls" options={groups} value={group} onChange={setGroup} />
        <Switch label="Look" options={Object.values(AppThemeTypes)} value={look} onChange={setLook} />
        <Switch label="Language" options={supportedLocales} value={language} onChange={setLanguage} />
        <Switch label="Screen" options={Object.keys(sizes) as (keyof typeof sizes)[]} value={size} onChange={setSize} />
      </nav>
      <iframe
        title="Controls"
        className={css.screen}
        width={width}
        height={height}
        src={`?${new URLSearchParams({ group, look, language })}`}
      />
    </div>
  );
}

/**
 * One Option type ties the three together, so setSize can be handed over as it is and takes
 * nothing but keys of sizes.
 */
interface SwitchProps<Option extends string> {
  label: ReactNode;
  options: readonly Option[];
  value: Option;
  onChange: (option: Option) => void;
}

/**
 * The option elements have no value of their own, so the select reports their text, which is the
 * option itself; the cast relies on that. The text is also the key, so options must not repeat.
 */
const Switch = <Option extends string>({ label, options, value, onChange }: SwitchProps<Option>) => (
  <label>
    {label}{' '}
    <select value={value} onChange={event => onChange(event.target.value as Option)}>
      {options.map(option => (
        <option key={option}>{option}</option>
      ))}
    </select>
  </label>
);
