/*
 * Serves a page for each identity provider on which one person is chosen from a fixed list. Each
 * person is a button that carries its data as JSON, and a click posts that data to the window that
 * opened the page.
 */
import type { FastifyInstance } from 'fastify';
import { providerPeople } from './data/providerPeople.ts';
import { pageTexts } from './data/texts/pages.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { escaped, pageLanguageOf, sendPage } from './webPage.ts';

const providerNames: Readonly<Record<string, string>> = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

/** Plays the identity providers: the app opens the page in a window and is told who was chosen. */
export function identityPages(app: FastifyInstance, store: Store): void {
  app.get<{ Params: { provider: string } }>('/pages/identity/:provider', (request, reply) => {
    // The table gives the page its title; a name like 'other' isn't in it and ends in the 404.
    const provider = providerNames[request.params.provider];
    if (!provider) throw new Refusal(404, 'no_page', 'There is no such page.');
    const texts = pageTexts[pageLanguageOf(request)];
    // The JSON is full of quotes, which would end the attribute early if they weren't escaped.
    const people = providerPeople.map(
      person => `
<button class="card person" value="${escaped(JSON.stringify(person))}">
  <h2>${escaped(person.name)}</h2>
  <p>${escaped(person.email) || texts.noEmail}</p>
</button>`,
    );
    // With location.origin as the target, an opener from another origin receives nothing.
    return sendPage(store, request, reply, {
      title: provider,
      lead: texts.chooseAccount,
      content: `${people.join('')}
<script>
  for (const person of document.querySelectorAll('.person')) {
    person.onclick = () => opener.postMessage(JSON.parse(person.value), location.origin);
  }
</script>`,
    });
  });
}
