/*
 * Lists specimens as sections in the order of the record's keys.
 */
import type { ReactNode } from 'react';
import css from './SpecimenList.module.css';

/** Controls in their states, by name. */
export type Specimens = Readonly<Record<string, ReactNode>>;

/**
 * The name serves three times: as React's key, as the label of the section and as its heading.
 */
export const SpecimenList = ({ specimens }: { specimens: Specimens }) => (
  <main className={css.list}>
    {Object.entries(specimens).map(([name, views]) => (
      <section key={name} className={css.specimen} aria-label={name}>
        <h2 className={css.name}>{name}</h2>
        {views}
      </section>
    ))}
  </main>
);
