import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import css from './CoverFacts.module.css';

interface CoverFact {
  title: string;
  value: string | number | null | undefined;
  /** Below the value. */
  note?: string;
  icon: AssetPath;
}

/** The terms of a plan or a warranty, as far as they are known. */
export const CoverFacts = ({ facts }: { facts: readonly CoverFact[] }) => (
  <ul className={css.facts}>
    {facts
      .filter(({ value }) => value || value === 0)
      .map(({ title, value, note, icon }) => (
        <li key={title + icon}>
          <TitleDescriptionTile icon={icon} title={title}>
            <span className="text7">{value}</span>
            {note && <span className={css.note}>{note}</span>}
          </TitleDescriptionTile>
        </li>
      ))}
  </ul>
);
