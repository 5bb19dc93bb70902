import type table from './tables/en.json';

/** All texts of the app in one language, by their keys. */
export type TextTable = Record<keyof typeof table, string>;
