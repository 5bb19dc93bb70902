/*
 * Reads the questions and answers, grouped by category.
 */
import type * as v from 'valibot';
import { flag, integer, list, optional, reader, record, text, withDefault } from './json.ts';

/**
 * Items without an order get 0 and so tie with each other. They start closed unless told
 * otherwise.
 */
const faqItem = record('FaqItem', {
  title: optional(text),
  /** The answer, as plain text for sharing and as HTML. */
  summary: optional(text),
  summary_html: optional(text),
  faq_category_id: optional(integer),
  order: withDefault(integer, 0),
  isExpanded: withDefault(flag, false),
});

/**
 * `faqs` may be null, which is not the same as an empty list.
 */
const faqCategory = record('FaqCategory', {
  id: integer,
  name: optional(text),
  faqs: optional(list(faqItem)),
});

export type FaqItem = v.InferOutput<typeof faqItem>;
export type FaqCategory = v.InferOutput<typeof faqCategory>;

export const faqCategoriesFromJson = reader(list(faqCategory));
