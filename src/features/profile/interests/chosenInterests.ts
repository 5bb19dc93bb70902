import type { InterestItem } from '#data/models/interest.ts';

export const chosenOf = (items: readonly InterestItem[]) => items.filter(({ isSelected }) => isSelected);

/** The items, of which these are the chosen ones. */
export const withChosen = (items: readonly InterestItem[], chosen: readonly InterestItem[]): InterestItem[] =>
  items.map(item => ({ ...item, isSelected: chosen.some(({ id }) => id === item.id) }));
