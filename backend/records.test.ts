import { afterAll, afterEach, beforeAll, describe, expect, test } from 'vitest';
import { aboutContentFromJson, appVersionInfoFromJson } from '#data/models/appContent.ts';
import { preLoginBannersFromJson } from '#data/models/banner.ts';
import { clientCareContactsFromJson } from '#data/models/contactCentre.ts';
import { contentPageFromJson } from '#data/models/contentPage.ts';
import { countriesFromJson } from '#data/models/country.ts';
import { faqCategoriesFromJson } from '#data/models/faq.ts';
import { drivingExperienceInterestsFromJson, generalInterestsFromJson } from '#data/models/interest.ts';
import { legalContentsFromJson } from '#data/models/legalContent.ts';
import { homeSectionsFromJson } from '#data/models/menu.ts';
import { otpRemainingTimeFromJson, registrationTypesFromJson } from '#data/models/signIn.ts';
import { userProfileFromJson } from '#data/models/user.ts';
import { vehicleModelsFromJson } from '#data/models/vehicleModel.ts';
import { ownerApp } from '#platform/analytics.ts';
import { demoAccounts, demoPassword, startStandIn } from './server.ts';

describe.each(['vesmar', 'quenmoor'] as const)('%s', brand => {
  let backend: Awaited<ReturnType<typeof startStandIn>>;
  beforeAll(async () => {
    // Port 0 lets the system choose a free port, so runs can't collide; backend.url tells which
    // one it became.
    backend = await startStandIn({ port: 0, brand, quiet: true });
  });
  afterAll(() => backend.close());
  // The app does without what it can't read, and reports it.
  afterEach(() => expect(ownerApp.crashReports).toEqual([]));

  const ask = async (path: string, options: RequestInit = {}) => {
    const reply = await fetch(backend.url + path, options);
    // The path serves as the message, so that a failure among many parallel requests names its
    // address.
    expect(reply.status, path).toBe(200);
    return reply;
  };

  test.each([
    ['/force_update?', appVersionInfoFromJson],
    ['/countries/latest?', countriesFromJson],
    ['/pre_login_banners/?', preLoginBannersFromJson],
    ['/registration_types?', registrationTypesFromJson],
    ['/About/?platform=android', aboutContentFromJson],
    ['/legal_contents?kind=terms', legalContentsFromJson],
    ['/legal_contents?kind=privacy_policy', legalContentsFromJson],
    ['/legal_contents?kind=protection', legalContentsFromJson],
    ['/legal_contents?kind=return_policy', legalContentsFromJson],
    ['/models', vehicleModelsFromJson],
    ['/guide_categories?', (json: unknown) => json],
    ['/faqs/categories?', faqCategoriesFromJson],
    ['/client_care?country_id=8', clientCareContactsFromJson],
    ['/contents/500', contentPageFromJson],
    ['/general_interests?', generalInterestsFromJson],
    ['/driving_experience_interests?', drivingExperienceInterestsFromJson],
  ])('the app reads %s, and every picture and page in it exists', async (path, read) => {
    const json = await (await ask(path)).json();
    const record = read(json);
    // An empty list would go through a reader without complaint and prove nothing.
    if (Array.isArray(record)) expect(record).not.toHaveLength(0);
    await expectPicturesAndPages(json);
  });

  test.each(demoAccounts)('the app reads the profile and the home of $email', async ({ email }) => {
    // Without a code, otp is undefined and JSON.stringify leaves the key out.
    const signIn = (otp?: string) =>
      ask('/sign_in', {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ email, password: demoPassword, otp }),
      });
    // Signing in takes two calls. The first has no code and is answered with the remaining time;
    // only then is the code looked up under the email address and sent with the same credentials.
    otpRemainingTimeFromJson(await (await signIn()).json());
    const signedIn = await signIn((await (await ask('/stand-in/codes')).json())[email]);
    const profile = await signedIn.json();
    const { id } = userProfileFromJson(profile);
    // Node's fetch keeps no cookies, so the session has to be handed on by hand.
    const cookie = signedIn.headers.get('set-cookie') ?? '';
    const home = await (await ask(`/sections/home?user_id=${id}`, { headers: { cookie } })).json();
    expect(homeSectionsFromJson(home).map(({ key }) => key)).toEqual([
      'services',
      'online_store',
      'offers_and_news',
      'featured_apps',
    ]);
    await expectPicturesAndPages([profile, home]);
  });

  async function expectPicturesAndPages(json: unknown): Promise<void> {
    // Searching the serialised text finds addresses at any depth. The Set drops repeats, and it
    // stays empty if match returns null.
    const addresses = new Set(JSON.stringify(json).match(/\/api\/(pictures|pages)\/[^"]+/g));
    // The server's own routes lack the prefix: /api/pictures/a.svg is requested as
    // /pictures/a.svg.
    await Promise.all([...addresses].map(address => ask(address.slice('/api'.length))));
  }
});
