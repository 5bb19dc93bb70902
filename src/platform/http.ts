import axios, { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';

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
  const reply = await sendPatiently(config);
  const newCookie = reply.headers[replyCookie];
  if (newCookie) reply.headers['set-cookie'] = [newCookie];
  return reply;
};

/** The time allowed counts anew while something is still being sent: a film takes longer than its answer. */
async function sendPatiently({ timeout, ...config }: InternalAxiosRequestConfig) {
  const overdue = new AbortController();
  const giveUp = () => overdue.abort(new AxiosError('No reply in time.', AxiosError.ETIMEDOUT, config));
  let waiting = setTimeout(giveUp, timeout);
  const onUploadProgress = () => {
    clearTimeout(waiting);
    waiting = setTimeout(giveUp, timeout);
  };
  try {
    return await axios.getAdapter('xhr')({ ...config, signal: overdue.signal, onUploadProgress });
  } catch (error) {
    throw overdue.signal.aborted ? overdue.signal.reason : error;
  } finally {
    clearTimeout(waiting);
  }
}
