/*
 * Checks which headings faqSections gives and in what order. Item c names category 99, which isn't
 * in the list, so its heading is null; e names none and falls under Account, where it is listed;
 * the category without questions yields no section.
 */
import { expect, test } from 'vitest';
import { faqCategoriesFromJson } from '#data/models/faq.ts';
import { faqSections } from './faqSections.ts';

test('questions stand under the category that they name, wherever it is in the list, else where they are listed', () => {
  const item = (title: string, faq_category_id: number) => ({ title, faq_category_id, summary_html: '', order: 1 });
  const categories = faqCategoriesFromJson([
    { id: 7, name: 'Service', faqs: [item('a', 7), item('b', 7), item('c', 99)] },
    { id: 3, name: 'Empty', faqs: null },
    { id: 1, name: 'Account', faqs: [item('d', 1), { title: 'e' }] },
  ]);
  const sections = faqSections(categories).map(({ name, items }) => [name, items.map(({ title }) => title)]);
  expect(sections).toEqual([
    ['Service', ['a', 'b']],
    [null, ['c']],
    ['Account', ['d', 'e']],
  ]);
});
