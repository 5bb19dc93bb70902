/*
 * Serves articles, a page that stands for leaving the app, and a manual for each vehicle model as
 * web pages. The articles lie in a table by path and language, and one route is registered for
 * each of them. Every handler takes the language from the request, puts title, lead and content
 * together and leaves the rest to sendPage.
 */
import { unescape as readable } from 'node:querystring';
import type { FastifyInstance } from 'fastify';
import { modelsOf } from './data/models.ts';
import { articles } from './data/texts/articles.ts';
import { pageTexts } from './data/texts/pages.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { queryOf, textOf } from './values.ts';
import { escaped, pageLanguageOf, sendPage } from './webPage.ts';

/** The web pages that the backend's answers lead to: guides, manuals and terms. */
export function pageRoutes(app: FastifyInstance, store: Store): void {
  for (const [path, article] of Object.entries(articles)) {
    app.get(`/pages/${path}`, (request, reply) => {
      const language = pageLanguageOf(request);
      const { title, lead, sections } = article[language];
      // The link is relative, so it leads to the neighbouring page under whatever prefix the
      // current address has.
      const terms = `<a class="button" href="warranty-terms?locale=${language}">${articles['warranty-terms'][language].title}</a>`;
      const content = sectionsOf(sections) + (path === 'extended-warranty' ? terms : '');
      return sendPage(store, request, reply, { title, lead, content });
    });
  }

  /** What stands for the dialler, the mail program and the like of whoever tries the app. */
  app.get('/pages/outside', (request, reply) => {
    const title = pageTexts[pageLanguageOf(request)].appLeft;
    // This unescape, unlike decodeURIComponent, doesn't throw on a malformed percent sequence.
    return sendPage(store, request, reply, { title, lead: readable(textOf(queryOf(request).address)) });
  });

  app.get<{ Params: { model: string } }>('/pages/manuals/:model/:part', (request, reply) => {
    // Only models of the store's brand are found. The part in the path plays no role: each one
    // shows the vehicle guide under the model's name.
    const model = modelsOf(store.brand).find(({ key }) => key === request.params.model);
    if (!model) throw new Refusal(404, 'no_page', 'There is no such page.');
    const { title, lead, sections } = articles['guides/vehicle'][pageLanguageOf(request)];
    return sendPage(store, request, reply, {
      title: model.name,
      lead: `${title}. ${lead}`,
      content: `<img src="/api/pictures/gallery/cockpit/${model.key}.svg" alt="">${sectionsOf(sections)}`,
    });
  });
}

const sectionsOf = (sections: [heading: string, text: string][]): string =>
  sections
    .map(([heading, text]) => `<section class="card"><h2>${escaped(heading)}</h2><p>${escaped(text)}</p></section>`)
    .join('');
