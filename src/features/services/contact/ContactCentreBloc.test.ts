/*
 * Tests when the contact centre loads, which answers it accepts and how long it keeps its
 * contacts. A fake repository records each request and leaves it open until the test answers it,
 * so answers can come late, in the wrong order or not at all. The helper sends the first load
 * itself, and each test then changes the context and looks at the requests or the state.
 */
import { expect, test } from 'vitest';
import type {
  ContactCentreContext,
  CustomerServicesRepository,
} from '#features/services/CustomerServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ContactCentreBloc } from './ContactCentreBloc.ts';

/**
 * A timer fires after the pending promise callbacks have run, so the bloc has dealt with an answer
 * once this resolves.
 */
const settled = () => new Promise(resolve => setTimeout(resolve));

function openCentre() {
  let context: ContactCentreContext = { locale: 'en', country_id: 1, car_id: null, user_id: 7 };
  // In the order of the requests: asked[0] is the first load, asked[1] the next one that was
  // really sent.
  const asked: { context: ContactCentreContext; answer: (title: string) => void; fail: () => void }[] = [];
  const repository = {
    fetchClientCareContact: (context: ContactCentreContext) =>
      new Promise(resolve => {
        const answer = (title: string) => resolve({ ok: true, value: { client_care: { title } } });
        const fail = () => resolve({ ok: false, failure: { message: 'Later' } });
        asked.push({ context, answer, fail });
      }),
  } as unknown as CustomerServicesRepository;
  const reports: string[] = [];
  const centre = new ContactCentreBloc({
    repository,
    analytics: { executeEvent: (event: string) => reports.push(event) } as unknown as AnalyticsService,
    navigation: new NavigationService(),
    // A new copy on each call, so the bloc can't recognise an unchanged context by identity and
    // has to compare the values.
    context: () => ({ ...context }),
  });
  centre.add({ type: 'LoadContactCentreEvent' });
  // Changes add up over calls: after car_id 5 and then country_id 3, both hold.
  const follow = async (changes: Partial<ContactCentreContext>) => {
    context = { ...context, ...changes };
    centre.add({ type: 'FollowContextEvent' });
    await settled();
  };
  return { centre, asked, reports, follow };
}

test('loads anew once for each change, never without one, and is seen once', async () => {
  // No request is answered here, so the bloc is still loading at each step. The empty change and
  // the repeated car_id 5 ask for nothing; the first load and three real changes make four
  // requests.
  const { asked, reports, follow } = openCentre();
  await follow({});
  await follow({ car_id: 5 });
  await follow({ car_id: 5 });
  await follow({ country_id: 3 });
  await follow({ locale: 'ar' });
  expect(asked.map(({ context }) => [context.locale, context.country_id, context.car_id])).toEqual([
    ['en', 1, null],
    ['en', 1, 5],
    ['en', 3, 5],
    ['ar', 3, 5],
  ]);
  expect(reports).toEqual(['clientCareScreenViewed']);
});

test('a late answer for the former country does not count', async () => {
  const { centre, asked, follow } = openCentre();
  await settled();
  await follow({ country_id: 3 });
  // The newer request is answered first and the older one after it, which must not put Dubai back
  // in place of Doha.
  asked[1]?.answer('Doha');
  await settled();
  asked[0]?.answer('Dubai');
  await settled();
  expect(centre.state.contacts?.client_care?.title).toBe('Doha');
});

test('contacts outlast a load that fails, but not a change of the country', async () => {
  const { centre, asked, follow } = openCentre();
  await settled();
  asked[0]?.answer('Dubai');
  await settled();
  await follow({ car_id: 5 });
  asked[1]?.fail();
  await settled();
  // A new car in the same country keeps the old contacts, and the failure just adds its message.
  expect(centre.state).toMatchObject({ message: 'Later', contacts: { client_care: { title: 'Dubai' } } });
  // Nobody has answered this request yet: the contacts go as soon as the load for country 3
  // begins.
  await follow({ country_id: 3 });
  expect(centre.state.contacts).toBeNull();
});
