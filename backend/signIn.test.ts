/*
 * Tests accounts from outside, over HTTP: signing in, sessions, forgotten passwords, registration
 * and the language of refusals. newestCode fetches the code that a user would have received, and
 * signIn goes through both steps at once for tests that only need a session. The session is a
 * cookie text that each call passes on by hand, so two users, or an old and a new session, can be
 * used side by side.
 */
import { expect, test } from 'vitest';
import { demoPassword } from './server.ts';
import { testStandIn } from './testClient.ts';

const { ask, newestCode, signIn, fetch } = testStandIn();

test('a session needs the right password and the right code, once', async () => {
  const email = 'owner@example.com';
  const attempt = { email, password: demoPassword };
  const wrongPassword = await ask('POST', '/sign_in', { email, password: 'Drive-2026' });
  expect(wrongPassword).toMatchObject({ status: 406, session: '', body: { code: 'not_acceptable' } });
  // A wrong password must not send a code. This has to come before the right password, which does
  // send one.
  expect(await newestCode(email)).toBeUndefined();

  // The right password alone gives no session, only the time that remains for the code.
  expect(await ask('POST', '/sign_in', attempt)).toMatchObject({ session: '', body: { remaining_time: 60 } });
  const otp = await newestCode(email);
  // The wrong code is chosen to differ from the real one, which could by chance be 000000.
  const wrongCode = await ask('POST', '/sign_in', { ...attempt, otp: otp === '000000' ? '000001' : '000000' });
  expect(wrongCode).toMatchObject({ status: 422, session: '', body: { code: 'invalid_otp' } });
  // The right code does not make up for a wrong password. It is not used up either, as the next
  // call signs in with it.
  expect(await ask('POST', '/sign_in', { email, password: 'x', otp })).toMatchObject({ status: 406, session: '' });

  const signedIn = await ask('POST', '/sign_in', { ...attempt, otp });
  // The two empty objects ask for exactly two cars, whatever they contain.
  expect(signedIn).toMatchObject({ status: 200, body: { email, cars: [{}, {}] } });
  expect(signedIn.session).toMatch(/^KVX_SESSION=.+/);
  // The code has been redeemed, so the very same call now fails.
  expect(await ask('POST', '/sign_in', { ...attempt, otp })).toMatchObject({ status: 422, session: '' });
});

test('a guessed code is worthless after five wrong tries, and a new one can be had at once', async () => {
  const attempt = { email: 'owner@example.com', password: demoPassword };
  await ask('POST', '/sign_in', attempt);
  const otp = await newestCode(attempt.email);
  const wrong = otp === '000000' ? '000001' : '000000';
  for (let tries = 0; tries < 5; tries++) await ask('POST', '/sign_in', { ...attempt, otp: wrong });
  // Even the right code is refused after five failures, and the answer calls it expired, not
  // wrong. signIn then gets a new one without a wait.
  expect(await ask('POST', '/sign_in', { ...attempt, otp })).toMatchObject({ body: { code: 'expired_otp' } });
  expect(await signIn(attempt.email)).toMatchObject({ status: 200 });
});

test('a session ends by log-out and by age', async () => {
  const { session, body } = await signIn('owner@example.com');
  const home = `/sections/home?user_id=${body.id}`;
  expect(await ask('GET', home, undefined, session)).toMatchObject({ status: 200 });
  expect(await ask('POST', '/logout', undefined, session)).toMatchObject({ status: 200 });
  // The old cookie is sent again on purpose: logging out has to end the session on the server, not
  // just in the client.
  expect(await ask('GET', home, undefined, session)).toMatchObject({ status: 401 });

  const later = await signIn('owner@example.com');
  // No age is below 0 seconds, so the open session is over at once.
  await ask('POST', '/stand-in/facts', { session_seconds: 0 });
  expect(await ask('GET', home, undefined, later.session)).toMatchObject({ status: 401 });
});

test('a user sees and changes only himself, and his changes stay', async () => {
  const owner = await signIn('owner@example.com');
  const newcomer = await signIn('interests@example.com');
  const interests = 'general_interest_ids=[11, 15]&driving_experience_interest_ids=[33]';
  for (const [method, path] of [
    ['GET', `/users/${owner.body.id}`],
    ['PATCH', `/users/${owner.body.id}?${interests}`],
    ['GET', `/sections/home?user_id=${owner.body.id}`],
  ] as const) {
    // The newcomer is signed in, so this is not 401: another user's id is answered as if it did
    // not exist, for reading and for changing.
    expect(await ask(method, path, undefined, newcomer.session)).toMatchObject({ status: 404 });
  }
  await ask('PATCH', `/users/${newcomer.body.id}?${interests}`, undefined, newcomer.session);
  // The ids were sent as bracketed text in the address and come back as lists of objects.
  expect(await ask('GET', `/users/${newcomer.body.id}`, undefined, newcomer.session)).toMatchObject({
    body: { general_interests: [{ id: 11 }, { id: 15 }], driving_experience_interests: [{ id: 33 }] },
  });
  // Compared with what the owner got when signing in, so the refused PATCH has left nothing
  // behind.
  expect(await ask('GET', `/users/${owner.body.id}`, undefined, owner.session)).toMatchObject({ body: owner.body });
});

test('a forgotten password is replaced by code, and ends the open sessions', async () => {
  const email = 'owner@example.com';
  const { session, body } = await signIn(email);
  await ask('POST', '/passwords/forgot_password', { email });
  // The code is exchanged for a token first, and only that token allows a new password to be set.
  const granted = await ask('POST', '/passwords', { email, password_code: await newestCode(email) });
  const change = { email, password_token: granted.body.password_token, new_password: 'Morning-31' };
  // The token belongs to one address. Trying it with another fails and does not use it up, since
  // the next call succeeds.
  expect(await ask('PUT', '/passwords', { ...change, email: 'terms@example.com' })).toMatchObject({ status: 422 });
  expect(await ask('PUT', '/passwords', change)).toMatchObject({ status: 200 });
  // This session was opened with the old password and must not outlive it.
  expect(await ask('GET', `/users/${body.id}`, undefined, session)).toMatchObject({ status: 401 });
  expect(await signIn(email)).toMatchObject({ status: 406 });
  expect(await signIn(email, change.new_password)).toMatchObject({ status: 200 });
  // The backend lists the requests it has seen. Passwords and the token were part of them, so the
  // whole list is searched as text.
  const seen = JSON.stringify((await ask('GET', '/stand-in/requests')).body);
  for (const secret of [demoPassword, change.new_password, change.password_token]) expect(seen).not.toContain(secret);
});

// %73 is an encoded "s", so both addresses name the same route, and the spelling must make no
// difference. The header marks a forwarded call, which is refused even when it names this machine.
test.each(['/stand-in/codes', '/%73tand-in/codes'])('nobody learns a code from %s through the app', async path => {
  expect((await fetch(path, { headers: { 'x-forwarded-for': '127.0.0.1' } })).status).toBe(404);
});

test('a new user proves his address before he gets an account', async () => {
  const email = 'new@example.com';
  const form = {
    email,
    password: demoPassword,
    first_name: 'Tamar',
    last_name: 'Gelashvili',
    phone_code: 995,
    phone_number: '555123777',
    country_id: '12',
    city: 'Batumi',
    demo_model_id: '502',
  };
  // The same form is refused here and accepted below; the only difference is the verified code in
  // between.
  expect(await ask('POST', '/sign_up', form)).toMatchObject({ status: 422, body: { code: 'email_not_verified' } });
  await ask('POST', '/otps/generate', { email, kind: 'sign_up' });
  await ask('POST', '/otps/verify', { email, email_otp: await newestCode(email), kind: 'sign_up' });
  const { session, body } = await ask('POST', '/sign_up', form);
  // The phone code was sent as a number and comes back as text, while the model's id was sent as
  // text and comes back as a number.
  expect(body).toMatchObject({ email, phone_code: '995', kind: 'demo', model: { id: 502 } });
  expect(await ask('GET', `/users/${body.id}`, undefined, session)).toMatchObject({ status: 200 });
  // PUT on the same address creates nothing; it tells whether the email is still free.
  expect(await ask('PUT', '/sign_up', { email })).toMatchObject({ body: { code: 'taken' } });
});

test('the user of a provider registers once, also when his provider knows no address', async () => {
  const details = { first_name: 'Tariq', last_name: 'Aziz', country_id: '3' };
  // No password and no code: the provider's id takes their place.
  const register = (email: string) => ask('POST', '/sign_up', { google_id: 'p-2002', email, ...details });
  expect(await register('tariq@example.com')).toMatchObject({ status: 200 });
  // The id decides, not the address, so a different email does not give the same user a second
  // account.
  expect(await register('other@example.com')).toMatchObject({ body: { code: 'registered' } });
  expect(await ask('PUT', '/signup?google_id=p-2002')).toMatchObject({ body: { code: 'registered' } });
});

test('a refusal speaks the language of the call, else English', async () => {
  const stranger = { email: 'nobody@example.com', password: demoPassword };
  const refusalIn = async (locale: string) => (await ask('POST', '/sign_in', { ...stranger, locale })).body.message;
  expect(await refusalIn('ru')).toBe('Неверный адрес электронной почты или пароль.');
  // There is no Turkish text, so the answer falls back to English.
  expect(await refusalIn('tr')).toBe('The email or the password is not correct.');
  // Here the language comes from the address instead of the body, and the refusal is the one for a
  // missing session.
  expect(await ask('GET', '/users/1001?locale=fr')).toMatchObject({ body: { message: 'Veuillez vous connecter.' } });
});
