import axios, { type AxiosAdapter } from 'axios';

const requestCookie = 'x-app-cookie';
const replyCookie = 'x-app-set-cookie';

/**
 * Sends requests whose "cookie" header the app sets itself and hands it the reply's "set-cookie".
 * Scripts in a browser may do neither, so there both travel under other names, which the server between
 * the app and the backend translates.
 */
export const backendAdapter: AxiosAdapter = async config => {
  const cookie = config.headers.get('cookie');
  config.headers.delete('cookie');
  if (cookie) config.headers.set(requestCookie, cookie);
  const reply = await axios.getAdapter('xhr')(config);
  const newCookie = reply.headers[replyCookie];
  if (newCookie) reply.headers['set-cookie'] = [newCookie];
  return reply;
};
