/*
 * Checks the news lists of two countries and then a series of claims, all through the routes and
 * with one signed-in owner.
 */
import { expect, test } from 'vitest';
import { testStandIn } from './testClient.ts';

const { ask, signIn } = testStandIn();

test('each country has its own news, and an offer is claimed once by everybody', async () => {
  const { session } = await signIn('owner@example.com');
  const idsIn = async (countryId: number) => {
    const { body } = await ask('GET', `/news_and_offers?country_id=${countryId}`, undefined, session);
    return body.map(({ id }: { id: number }) => id);
  };
  // Item 704 belongs to the first country alone and 705 to the second, on which the first claim
  // below relies.
  expect([await idsIn(1), await idsIn(2)]).toEqual([
    [701, 702, 703, 704, 706],
    [701, 702, 703, 705, 706],
  ]);

  const claim = (values: object) => {
    const query = new URLSearchParams({ country_id: '1', offer_id: '701', cxp_id: 'CXP-102', ...values });
    return ask('POST', `/claim_offer?${query}`, undefined, session);
  };
  // The claims run one after another, so the third is stored before the fourth repeats it.
  const answers = [
    await claim({ offer_id: '705' }),
    await claim({ cxp_id: 'CXP-1' }),
    await claim({}),
    await claim({}),
    await claim({ offer_id: '703' }),
  ];
  // A success answers an empty body, so its status stands in for the code.
  expect(answers.map(({ status, body }) => body.code ?? status)).toEqual([
    'gone',
    'unknown_branch',
    200,
    'already_claimed',
    200,
  ]);
});
