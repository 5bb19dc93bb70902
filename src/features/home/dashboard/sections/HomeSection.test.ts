/*
 * Checks that a section counts as filled only by the list that its own view draws. Each row goes
 * through the JSON parser first, as real data would.
 */
import { expect, test } from 'vitest';
import { homeSectionsFromJson } from '#data/models/menu.ts';
import { hasContent } from './HomeSection.tsx';

const offer = { id: 701, kind: 'offer' };
const entry = { id: 1, name: 'FAQ', key: 'faq', status: 'active' };

// Columns: key, menu items, offers, and whether it is shown. The key "games" has no view, so
// neither list helps it.
test.each([
  ['offers_and_news', [], [offer], true],
  ['offers_and_news', [entry], [], false],
  ['services', [entry], [], true],
  ['services', [], [offer], false],
  ['games', [entry], [offer], false],
])('the section "%s" with %j and %j', (key, menu_items, offers_and_news, isShown) => {
  const sections = homeSectionsFromJson([{ id: 1, order: 1, name: 'Section', key, menu_items, offers_and_news }]);
  expect(sections.map(hasContent)).toEqual([isShown]);
});
