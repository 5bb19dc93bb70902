import type { FaqCategory, FaqItem } from '#data/models/faq.ts';

interface FaqSection {
  /** Null when the backend doesn't say what its questions are about. */
  readonly name: string | null;
  readonly items: readonly FaqItem[];
}

/** All questions in their order, under the names of the categories to which they say they belong. */
export function faqSections(categories: readonly FaqCategory[]): readonly FaqSection[] {
  const sections: { id: number; name: string | null; items: FaqItem[] }[] = [];
  const listed = categories.flatMap(({ id, faqs }) => (faqs ?? []).map(item => ({ item, listedUnder: id })));
  for (const { item, listedUnder } of listed) {
    const id = item.faq_category_id ?? listedUnder;
    const last = sections.at(-1);
    if (last?.id === id) last.items.push(item);
    else sections.push({ id, name: categories.find(category => category.id === id)?.name ?? null, items: [item] });
  }
  return sections;
}
