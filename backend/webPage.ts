/*
 * Builds complete HTML pages in the look of the brand and sends them. sendPage takes the brand
 * from the store and the language from the request, and htmlOf puts both into the template
 * together with the page's texts. Pages in Arabic run from right to left.
 */
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Brand } from './data/brand.ts';
import type { PageLanguage } from './data/texts/articles.ts';
import type { Store } from './store.ts';
import { queryOf, textOf } from './values.ts';

/**
 * Title and lead are plain text, which htmlOf escapes. The content is inserted as it is, so
 * whoever builds it has to pass foreign text through escaped first.
 */
interface WebPage {
  title: string;
  lead: string;
  /** HTML. */
  content?: string;
}

export const sendPage = ({ brand }: Store, request: FastifyRequest, reply: FastifyReply, page: WebPage): FastifyReply =>
  reply.type('text/html; charset=utf-8').send(htmlOf(brand, pageLanguageOf(request), page));

/** That of the address, else that of the browser. */
export const pageLanguageOf = (request: FastifyRequest): PageLanguage => {
  // An empty or absent locale falls through to the header, of which the first two letters count:
  // "fr-CH,fr;q=0.9" gives "fr". A locale in the address that is neither ar nor fr gives English,
  // even if the browser prefers Arabic.
  const locale = textOf(queryOf(request).locale) || request.headers['accept-language']?.slice(0, 2);
  return locale === 'ar' || locale === 'fr' ? locale : 'en';
};

/**
 * Replaces each character by its numeric reference, a double quote by &#34; for example. It does
 * so in a single pass, so the ampersands it writes aren't escaped again. As quotes are covered
 * too, the result also fits into a quoted attribute. Text that has already been escaped must not
 * go through it twice.
 */
export const escaped = (text: string): string => text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/** Each page tells the app around it where it is: in a browser the app couldn't know. */
const htmlOf = (
  brand: Brand,
  language: PageLanguage,
  { title, lead, content = '' }: WebPage,
): string => `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  :root { --brand: ${brand === 'vesmar' ? '#3c3c3b' : '#0c121c'}; color-scheme: only light; }
  * { box-sizing: border-box; }
  body { margin: 0; background: #f6f6f5; color: #1b1d1f; font: 1rem/1.6 system-ui, sans-serif; }
  header { padding: 1rem 1.5rem; background: var(--brand); color: #fff; letter-spacing: .3em; text-transform: uppercase; }
  main { max-width: 44rem; margin: 0 auto; padding: 2rem 1.5rem 4rem; }
  h1 { margin: 0 0 .5rem; font-size: 1.75rem; font-weight: 500; line-height: 1.25; text-wrap: balance; }
  h2 { margin: 0 0 .25rem; font-size: 1.0625rem; font-weight: 600; }
  p { margin: 0; }
  .lead { margin-block-end: 2rem; color: #54595e; font-size: 1.125rem; overflow-wrap: anywhere; }
  .card { margin-block-end: 1rem; padding: 1.25rem 1.5rem; border-radius: .75rem; background: #fff; box-shadow: 0 1px 4px rgb(0 0 0 / 8%); }
  .note { margin-block: .25rem; color: #5b6166; font-size: .875rem; }
  img { display: block; width: 100%; margin-block-end: 1.5rem; border-radius: .75rem; }
  label { display: block; margin-block-end: 1rem; font-size: .875rem; }
  input { display: block; width: 100%; margin-block-start: .25rem; padding: .75rem; border: 1px solid #8a8f94; border-radius: .5rem; font: inherit; }
  .row { display: grid; grid-template-columns: 1fr 1fr; gap: 1rem; }
  .button { display: block; width: 100%; margin-block-start: 1rem; padding: .875rem; border: 1px solid var(--brand); border-radius: .5rem; background: none; color: var(--brand); font: inherit; text-align: center; text-decoration: none; cursor: pointer; }
  .person { display: block; width: 100%; border: 0; font: inherit; text-align: start; cursor: pointer; }
  .primary { background: var(--brand); color: #fff; }
</style>
<script>parent.postMessage({ address: location.href }, '*')</script>
<header>${brand}</header>
<main><h1>${escaped(title)}</h1><p class="lead">${escaped(lead)}</p>${content}</main>
</html>`;
