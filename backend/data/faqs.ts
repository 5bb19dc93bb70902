/*
 * Turns the stored question topics into the app's list, numbering topics and questions from 1 by
 * their position. Each answer is sent twice, as plain text and as HTML made by htmlOf from its
 * lines.
 */
import { type Brand, brandNames } from './brand.ts';
import { inLocale } from './localText.ts';
import { faqTopics } from './texts/faqs.ts';

/** The questions that owners of a brand ask most. */
export const faqsIn = (locale: string, brand: Brand) =>
  faqTopics.map(({ name, questions }, index) => ({
    id: index + 1,
    name: inLocale(name, locale),
    faqs: questions.map(({ question, answer }, order) => {
      const summary = inLocale(answer, locale).replaceAll('{brand}', brandNames[brand]);
      return {
        title: inLocale(question, locale).replaceAll('{brand}', brandNames[brand]),
        summary,
        summary_html: htmlOf(summary),
        faq_category_id: index + 1,
        order: order + 1,
        isExpanded: false,
      };
    }),
  }));

function htmlOf(answer: string): string {
  const [first, ...steps] = answer.split('\n');
  const list = steps.map(step => `<li>${step}</li>`).join('');
  // "A\nB\nC" gives a paragraph A and a numbered list of B and C. For one line the list is an
  // empty string, so no empty list element follows.
  return `<p>${first}</p>${list && `<ol>${list}</ol>`}`;
}
