/*
 * Lets signed-in users read and change their own account, and helps people who forgot their e-mail
 * address to find it. Handlers change the account object in the store directly and mostly answer
 * with the fresh profile. Values pass through small checkers that either return what may be stored
 * or throw a Refusal. A new e-mail address or phone number also needs a code that was sent
 * beforehand.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { freeEmail } from './accounts.ts';
import { redeemCode, sendCode } from './codes.ts';
import type { Account } from './data/accounts.ts';
import { countryById } from './data/countries.ts';
import { drivingInterests, generalInterests } from './data/interests.ts';
import { currentTermsVersion } from './data/legalTexts.ts';
import { inLocale } from './data/localText.ts';
import { modelsOf } from './data/models.ts';
import { retrievedEmailText } from './data/texts/retrievedEmail.ts';
import { photoIn } from './forms.ts';
import { replacePhoto } from './pictures.ts';
import { profileOf } from './profile.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, idsOf, localeOf, numberOf, queryOf, required, textOf } from './values.ts';

export function userRoutes(app: FastifyInstance, store: Store): void {
  app.get<{ Params: { id: string } }>('/users/:id', request =>
    profileOf(ownAccount(store, request), localeOf(request)),
  );

  app.patch<{ Params: { id: string } }>('/users/:id', request => {
    const account = ownAccount(store, request);
    // This route takes its changes from the address, whereas e-mail and phone changes come in the
    // body.
    const query = queryOf(request);
    const { terms_version, general_interest_ids, driving_experience_interest_ids, demo_model_id } = query;
    if (query.country_id !== undefined) account.countryId = servedCountry(query.country_id);
    // A field that is absent stays as it is, but a name that is present and empty is refused.
    if (query.first_name !== undefined) account.firstName = required(query, 'first_name');
    if (query.last_name !== undefined) account.lastName = required(query, 'last_name');
    if (terms_version !== undefined) account.termsVersion = acceptedTerms(terms_version);
    if (demo_model_id !== undefined) account.modelId = knownModel(store, demo_model_id);
    if (general_interest_ids !== undefined) {
      account.generalInterestIds = knownInterests(general_interest_ids, generalInterests);
    }
    if (driving_experience_interest_ids !== undefined) {
      account.drivingInterestIds = knownInterests(driving_experience_interest_ids, drivingInterests);
    }
    return profileOf(account, localeOf(request));
  });

  // Fastify prefers fixed paths to parameters, so "upload" is not taken for an id by the route
  // above.
  app.patch('/users/upload', request => {
    const account = signedInAccount(store, request);
    // The old photo is passed along so that it can be replaced; the account keeps what comes back.
    account.photo = replacePhoto(store, account.photo, photoIn(bodyOf(request), 'profile_image'));
    return profileOf(account, localeOf(request));
  });

  app.put('/users/devices/current', request => {
    const owner = signedInAccount(store, request);
    // An empty or missing token signs the device off.
    const token = textOf(bodyOf(request).token) || null;
    // A device tells of its last user only.
    for (const account of store.data.accounts) if (account.deviceToken === token) account.deviceToken = null;
    // Has to follow the loop, which would otherwise clear the token just set.
    owner.deviceToken = token;
    return {};
  });

  app.patch('/users/email', request => {
    const account = signedInAccount(store, request);
    const body = bodyOf(request);
    // Checked before the code, so that an address that is refused does not use it up.
    const email = freeEmail(store, body.new_email);
    // The code is bound to the new address, so it proves that the user can read mail there.
    redeemCode(store, 'change_email', email, textOf(body.email_otp));
    Object.assign(account, { email, emailConfirmedAt: new Date().toISOString() });
    return profileOf(account, localeOf(request));
  });

  app.patch('/users/phone', request => {
    const account = signedInAccount(store, request);
    const body = bodyOf(request);
    const phoneNumber = required(body, 'new_phone_number');
    redeemCode(store, 'change_phone', phoneNumber, textOf(body.phone_otp));
    // Without a new country code the present one stays.
    const phoneCode = textOf(body.new_phone_code) || account.phoneCode;
    Object.assign(account, { phoneNumber, phoneCode, phoneConfirmedAt: new Date().toISOString() });
    return profileOf(account, localeOf(request));
  });

  // For people who forgot which address they registered: the chassis number and the phone prove who they are.
  app.get('/users/retrieve_email', request => {
    const { vin, phone_number, phone_code, otp } = queryOf(request);
    // The chassis number is compared in capitals, so it may be typed in small letters.
    const account = store.data.accounts.find(({ vehicles }) =>
      vehicles.some(vehicle => vehicle.vin === textOf(vin).toUpperCase()),
    );
    if (!account) throw new Refusal(404, 'Not Found');
    // Both parts must match exactly, after trimming.
    if (account.phoneNumber !== textOf(phone_number) || account.phoneCode !== textOf(phone_code)) {
      throw new Refusal(422, 'invalid_vin');
    }
    // The same address serves two steps: without a code one is sent to the registered phone, and
    // with it the e-mail address is told.
    if (!textOf(otp)) return sendCode(store, 'retrieve_email', account.phoneNumber);
    redeemCode(store, 'retrieve_email', account.phoneNumber, textOf(otp));
    return { registered_email: account.email, information: inLocale(retrievedEmailText, localeOf(request)) };
  });
}

/** Nobody sees or changes another user: to him that user does not exist. */
function ownAccount(store: Store, request: FastifyRequest<{ Params: { id: string } }>): Account {
  const account = signedInAccount(store, request);
  // Compared as text, so "01101" does not stand for account 1101.
  if (String(account.id) !== request.params.id) throw new Refusal(404, 'unknown_user', 'This user does not exist.');
  return account;
}

function acceptedTerms(value: unknown): number {
  // Only the version now in force can be accepted, sent as a number or as text.
  if (numberOf(value) === currentTermsVersion) return currentTermsVersion;
  throw new Refusal(422, 'outdated_terms');
}

function servedCountry(value: unknown): number {
  const country = countryById(numberOf(value));
  if (country) return country.id;
  throw new Refusal(422, 'unknown_country');
}

/**
 * Gives back the id as a number, so "501" is stored as 501. Test drives and trade-ins use it too;
 * only models of the running brand count.
 */
export function knownModel({ brand }: Store, value: unknown): number {
  const model = modelsOf(brand).find(({ id }) => id === numberOf(value));
  if (model) return model.id;
  throw new Refusal(422, 'unknown_model', 'This model does not exist.');
}

function knownInterests(value: unknown, all: { id: number }[]): number[] {
  const ids = idsOf(value);
  // One unknown id refuses the whole list. An empty list passes, which is how a user clears all
  // interests.
  if (ids.every(id => all.some(interest => interest.id === id))) return ids;
  throw new Refusal(422, 'unknown_interest', 'One of these interests does not exist.');
}
