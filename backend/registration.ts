/*
 * Creates new accounts and hands over those prepared by invitation. The two PUT routes let the app
 * check an address or credentials early and create no account; POST /sign_up repeats the checks
 * and makes it, while /create_password completes an account that exists already. Both ways take
 * either a password or a provider, and both end by starting a session and answering the profile.
 */
import type { FastifyInstance } from 'fastify';
import { acceptablePassword, freeEmail, freeProviderId, linkProvider } from './accounts.ts';
import { redeemCode, sendCode } from './codes.ts';
import { type Account, newAccount } from './data/accounts.ts';
import { countryById } from './data/countries.ts';
import { modelsOf } from './data/models.ts';
import { profileOf } from './profile.ts';
import { Refusal } from './refusal.ts';
import { startSession } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, emailOf, localeOf, numberOf, queryOf, required, textOf, type Values } from './values.ts';

export function registrationRoutes(app: FastifyInstance, store: Store): void {
  app.put('/sign_up', request => {
    freeEmail(store, bodyOf(request).email);
    return {};
  });

  app.put('/signup', request => {
    const credentials = queryOf(request);
    // No provider means signing up by password: the address must have been verified before, and
    // the password has to be acceptable.
    if (!freeProviderId(store, credentials)) {
      verifiedEmail(store, credentials.email);
      acceptablePassword(credentials.password);
    } else if (credentials.email) {
      // Some people have no address at their provider, and tell one later.
      freeEmail(store, credentials.email);
    }
    return {};
  });

  app.post('/sign_up', (request, reply) => {
    const account = signUp(store, bodyOf(request));
    startSession(store, reply, account);
    return profileOf(account, localeOf(request));
  });

  // For people whose account was prepared by a retailer: the link in their invitation stands for the old address.
  app.post('/create_password', (request, reply) => {
    const body = bodyOf(request);
    const account = invitedAccount(store, body);
    const newEmail = emailOf(body.new_email) || account.email;
    const password = freeProviderId(store, body) ? null : acceptablePassword(body.password);
    // An unchanged address is in use by this very account, so only a new one has to be free.
    if (newEmail !== account.email) freeEmail(store, newEmail);
    // A changed address needs a code, and so does every invitation if invitations_need_code is
    // set. A call without otp sends the code and leaves the account untouched; the same request
    // has to come again with otp to get further.
    if (newEmail !== account.email || store.data.facts.invitations_need_code) {
      const code = textOf(body.otp);
      if (!code) return sendCode(store, 'create_password', newEmail);
      redeemCode(store, 'create_password', newEmail, code);
    }
    // Clearing the invitation makes it work once, since invitedAccount can't find its token any
    // more. This comes after the checks above, so a refusal there leaves the invitation usable.
    Object.assign(account, { email: newEmail, password, invitation: null });
    linkProvider(account, body);
    startSession(store, reply, account);
    return profileOf(account, localeOf(request));
  });
}

function signUp(store: Store, body: Values): Account {
  const provider = freeProviderId(store, body);
  const email = provider ? freeEmail(store, body.email) : verifiedEmail(store, body.email);
  const { accounts, verifiedReceivers } = store.data;
  const countryId = numberOf(body.country_id);
  if (!countryById(countryId)) throw new Refusal(422, 'unknown_country');
  // Unlike an unknown country, an unknown model is no reason to refuse: modelId becomes null.
  const model = modelsOf(store.brand).find(({ id }) => id === numberOf(body.demo_model_id));
  const phoneNumber = textOf(body.phone_number);
  const now = new Date().toISOString();
  // The fields are checked while this object is built, so a missing name prevents the account from
  // being stored. The id is drawn first, which leaves a gap in the numbers then. An address that
  // came with a provider may be unverified, and its emailConfirmedAt stays null.
  const account = newAccount({
    id: store.data.nextAccountId++,
    email,
    password: provider ? null : acceptablePassword(body.password),
    firstName: required(body, 'first_name'),
    lastName: required(body, 'last_name'),
    phoneCode: String(numberOf(body.phone_code) || ''),
    phoneNumber,
    city: textOf(body.city),
    countryId,
    modelId: model?.id ?? null,
    emailEditable: body.email_editable !== false,
    phoneEditable: body.phone_editable !== false,
    emailConfirmedAt: verifiedReceivers.has(email) ? now : null,
    phoneConfirmedAt: verifiedReceivers.has(phoneNumber) ? now : null,
  });
  linkProvider(account, body);
  accounts.push(account);
  return account;
}

function verifiedEmail(store: Store, value: unknown): string {
  const email = freeEmail(store, value);
  if (!store.data.verifiedReceivers.has(email)) throw new Refusal(422, 'email_not_verified');
  return email;
}

function invitedAccount(store: Store, body: Values): Account {
  const token = textOf(body.session_token);
  // Testing the token first keeps a request without one from matching.
  const account = store.data.accounts.find(({ invitation }) => token && invitation?.token === token);
  // An unreadable date parses to NaN, and no comparison with NaN is true, so such an invitation
  // counts as expired.
  const isValid = account?.invitation && Date.parse(account.invitation.validUntil) > Date.now();
  if (!isValid || account.email !== emailOf(body.email)) throw new Refusal(422, 'invalid_invitation');
  return account;
}
