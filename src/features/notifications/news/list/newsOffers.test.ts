/*
 * Tests which items the filter lets through, when the cubit asks the repository again, and that it
 * ignores outdated answers. The cubit gets a fake repository that hands out prepared answers in
 * order, and a query function that copies a shared object which a test can change.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { newsItemFromJson } from '#data/models/news.ts';
import type { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import { NewsOffersCubit } from './NewsOffersCubit.ts';
import { filterNewsOffers, noFilter } from './newsOffersFilter.ts';

/**
 * The index serves as id: 0 is news, 1 and 3 are offers, 2 is an event and 4 has no kind.
 */
const items = ['news', 'offer', 'event', 'offer', null].map((kind, id) => newsItemFromJson({ id, kind }));

test.each([
  ['all', {}, [0, 1, 2, 3, 4]],
  ['news', { offers: false }, [0]],
  ['offers', { news: false }, [1, 3]],
  ['unread', { unreadOnly: true }, [0, 2, 4]],
  ['unread offers', { unreadOnly: true, news: false }, []],
])('the filter lets through %s', (_, changes, ids) => {
  // Both offers count as read, which is why unread offers leave nothing.
  const read = items.filter(({ kind }) => kind === 'offer');
  expect(filterNewsOffers(items, { ...noFilter, ...changes }, read).map(({ id }) => id)).toEqual(ids);
});

const query = { locale: 'en', country_id: '1' };

function newsFrom(...answers: unknown[]) {
  const fetchNewsOffers = vi.fn(() => answers.shift());
  // Copied on each call, so that changing the shared query later does not also change the one the
  // cubit remembers.
  const news = new NewsOffersCubit({ fetchNewsOffers } as unknown as AppContentRepository, () => ({ ...query }));
  const visit = async () => {
    news.add({ type: 'NewsOffersRequested' });
    // Lets the cubit's handler take an answer that is ready before the calls are counted.
    await new Promise(setImmediate);
    return fetchNewsOffers.mock.calls.length;
  };
  return { news, visit };
}

test('news are asked for once, but again after a failure and when they are to be new', async () => {
  const refused = failure({ kind: 'server', message: '', code: null });
  const { news, visit } = newsFrom(refused, success(items), success(items));
  expect([await visit(), await visit(), await visit()]).toEqual([1, 2, 2]);
  news.add({ type: 'NewsOffersCleared' });
  expect([await visit(), await visit()]).toEqual([3, 3]);
});

test('news that come when the user is in another country already are not shown', async () => {
  let answerLate: (result: unknown) => void = () => undefined;
  const { news, visit } = newsFrom(new Promise(resolve => (answerLate = resolve)), success([items[0]]));
  expect([await visit(), await visit()]).toEqual([1, 1]);
  query.country_id = '2';
  // The first request is still open here, yet the new country leads to a second one at once.
  expect(await visit()).toBe(2);
  answerLate(success([items[1]]));
  await visit();
  expect(news.state.allItems).toEqual([items[0]]);
});
