import { expect, test } from 'vitest';
import { Cubit } from '#core/Cubit.ts';
import { newsItemFromJson } from '#data/models/news.ts';
import type { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { NewsOffersDataCubit } from './NewsOffersDataCubit.ts';

class Location extends Cubit<{ currentSelectedCountry: { id: number; name: string } }> {
  choose = (id: number, name = 'Country') => this.emit({ currentSelectedCountry: { id, name } });
}

const item = (id: number, name = 'News') => newsItemFromJson({ id, name });

test('each opened item has one mark, with its latest texts, until another country is chosen', () => {
  const location = new Location({ currentSelectedCountry: { id: 1, name: 'Emirates' } });
  // Each call builds a new cubit, which can know the marks only from storage.
  const reopened = () => new NewsOffersDataCubit(location as unknown as LocationDataCubit);
  const data = reopened();
  for (const opened of [item(1), item(2), item(1, 'Newer')]) data.markItemRead(opened);
  // Item 1 keeps its place behind item 2 when opened again.
  expect(reopened().state.newsOffersReadItems).toEqual([item(2), { ...item(1, 'Newer'), isRead: true }]);

  // The id is unchanged, so both marks stay.
  location.choose(1, 'The same in another language');
  expect(data.state.newsOffersReadItems).toHaveLength(2);
  location.choose(2);
  expect(reopened().state).toEqual({ newsOffersReadItems: [] });
});
