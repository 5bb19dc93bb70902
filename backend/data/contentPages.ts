/*
 * Builds a content page from the texts stored under its id: the page itself as a card, with its
 * sections, related pages and footers. Sections and related pages share cardIn, and links go
 * through linkIn, which sends a string target as a screen path and a number as the id of another
 * page.
 */
import { type Brand, brandNames } from './brand.ts';
import { type ContentText, inLocale } from './localText.ts';
import { contentPages, type Link, type Page } from './texts/contentPages.ts';

/** A page that the backend puts together, with links to pages of the app and to others of its kind. */
export function contentPageIn(locale: string, brand: Brand, id: number) {
  const page: Page | undefined = contentPages[id];
  if (!page) return null;
  const say = (text: ContentText) => inLocale(text, locale).replaceAll('{brand}', brandNames[brand]);
  const nameOf = ({ name, title }: Page) => name ?? title;
  const linkIn = ({ label, to }: Link, index: number) => ({
    id: index + 1,
    title: say(label ?? nameOf(contentPages[Number(to)] ?? page)),
    screen_path: typeof to === 'string' ? to : null,
    content_id: typeof to === 'number' ? to : null,
  });
  const cardIn = ({ title, text, scene, links = [] }: Page, index: number) => ({
    id: index + 1,
    title: say(title),
    image_url: scene ? `/api/pictures/banners/${brand}/${scene}-tablet.svg` : null,
    description: say(text)
      .split('\n')
      .map(paragraph => `<p>${paragraph}</p>`)
      .join(''),
    content_buttons: links.map(linkIn),
  });
  // Ids without a page are dropped. The others become cards whose first link leads to the page
  // itself and, having no label, takes its name.
  const related = (page.related ?? []).flatMap(id => {
    const target = contentPages[id];
    if (!target) return [];
    const { summary, text, links = [] } = target;
    return [{ ...target, title: nameOf(target), text: summary ?? text, links: [{ to: id }, ...links] }];
  });
  // The id must follow the spread: cardIn numbers its card index + 1, so every page would
  // otherwise be sent as 1.
  return {
    ...cardIn(page, 0),
    id,
    sections: page.sections?.map(cardIn) ?? [],
    related_items: { items: related.map(cardIn), direction: page.relatedDirection ?? 'vertical' },
    footers: page.footers?.map(linkIn) ?? [],
  };
}
