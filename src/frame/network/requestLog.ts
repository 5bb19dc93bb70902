/*
 * Wraps a sender so that each request and its outcome are printed to the console, while the reply
 * or error reaches the caller unchanged. Requests, replies and missing replies are first turned
 * into lines, and these are printed one by one. Addresses, tables and bodies pass through masked
 * on the way, which hides values by the name of their key, and query pairs within any text.
 */
import {
  addressOf,
  type HttpReply,
  type HttpRequest,
  type HttpSend,
  isSuccess,
  NoReplyError,
  timeAllowed,
} from '#platform/http.ts';

/** Prints each request and what came of it for developers, without anybody's secrets or personal data. */
export const logged =
  (send: HttpSend): HttpSend =>
  async request => {
    // Printed before sending, so that a request which never gets an answer is in the log too.
    print(requestLines(request));
    try {
      const reply = await send(request);
      print(replyLines(request, reply));
      return reply;
    } catch (error) {
      // Other errors are not printed but passed on just the same. The caller must see each failure
      // as if there were no log.
      if (error instanceof NoReplyError) print(head(`NoReplyError ║ NoReplyError.${error.code}`, error.message));
      throw error;
    }
  };

function print(lines: readonly string[]): void {
  for (const line of lines) console.log(line);
}

/**
 * Matches anywhere in a key and in any case, so newPassword, email_otp and user[password] are all
 * caught.
 */
const secret = /password|otp|token|cookie|api-key|google_id|apple_id|facebook_id/i;
/**
 * Short words need their boundaries: user[city] is caught, capacity is not. An email followed by
 * an underscore is let through, which keeps email_editable readable.
 */
const personal =
  /first_?name|last_?name|email(?!_)|phone_?number|callerphone|street|house_number|address_line|chassis|latitude|longitude|\bplate|\b(city|lat|lng|vin)\b/i;
const isPrivate = (key: string) => secret.test(key) || personal.test(key);
const asterisks = '********';

function masked(value: unknown, key = ''): unknown {
  // Comes before any look at the type, so numbers, lists and whole records under a private key
  // vanish as well.
  if (isPrivate(key)) return asterisks;
  if (typeof value === 'string') return value.replace(/([^?&#=\s]+)=[^&#\s]*/g, maskedPair);
  // Items have no key of their own. A list under a private key has already been replaced as a
  // whole above.
  if (Array.isArray(value)) return value.map(item => masked(item));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, masked(item, name)]));
}

/** Of the query of an address. */
const maskedPair = (pair: string, key: string) => (isPrivate(key) ? `${key}=${asterisks}` : pair);

function requestLines(request: HttpRequest): string[] {
  const { method, query, headers, body } = request;
  // Milliseconds as a duration: 60000 gives 1970-01-01T00:01:00.000Z, of which 0:01:00.000 is cut
  // out, and three zeros make it microseconds. Fits waits of less than ten hours.
  const longestWait = `${new Date(timeAllowed).toISOString().slice(12, -1)}000`;
  const settings = {
    contentType: body instanceof FormData ? 'multipart/form-data' : body ? 'application/json' : null,
    responseType: 'json',
    followRedirects: true,
    connectTimeout: longestWait,
    receiveTimeout: longestWait,
  };
  return [
    ...head(`Request ║ ${method} `, addressOf(request)),
    ...table('Query Parameters', Object.entries(query)),
    ...table('Headers', Object.entries({ ...headers, ...settings })),
    ...(method === 'GET' || !body ? [] : sentBody(body)),
  ];
}

const sentBody = (body: object) =>
  body instanceof FormData ? table('Form data', [...body].map(withFileName)) : table('Body', Object.entries(body));

/**
 * Of a file just the name and size are shown, never its content.
 */
const withFileName = ([key, value]: [string, FormDataEntryValue]): [string, string] => [
  key,
  value instanceof File ? `${value.name} (${value.size} bytes)` : value,
];

function replyLines(request: HttpRequest, reply: HttpReply): string[] {
  const { status, statusText = '', body } = reply;
  const lines = (title: string) => head(`${title} ║ Status: ${status} ${statusText}`, addressOf(request));
  if (!isSuccess(reply)) {
    // An empty body, such as '', gets no block of its own.
    const refusal = body ? ['╔ RefusedError.badReply', ...receivedBody(body)] : [];
    return [...lines('RefusedError'), ...refusal, closing, ''];
  }
  return [...lines(`Response ║ ${request.method}`), '╔ Body', '║', ...receivedBody(body), '║', closing];
}

const receivedBody = (data: unknown) =>
  typeof data === 'object' && data !== null ? valueLines(masked(data), 1) : textBlock(data);

const width = 90;
const closing = `╚${'═'.repeat(width)}╝`;

/**
 * The line is masked here, since an address may carry private values in its query. The title is
 * printed as it is.
 */
const head = (title: string, line: string) => ['', `╔╣ ${title}`, `║  ${masked(line)}`, closing];

function table(title: string, entries: readonly [string, unknown][]): string[] {
  const rows = entries.flatMap(([key, value]) => {
    const label = `╟ ${key}: `;
    const content = masked(value, key);
    // JSON keeps nested records on one line. Null counts as an object here and becomes the text
    // null.
    const text = typeof content === 'object' ? JSON.stringify(content) : String(content);
    return label.length + text.length <= width ? [label + text] : [label, ...textBlock(text)];
  });
  return rows.length ? [`╔ ${title} `, ...rows, closing] : [];
}

/**
 * Table contents come here masked already. Masking twice does no harm, as asterisks are replaced
 * by the same asterisks.
 */
const textBlock = (text: unknown) => pieces(String(masked(text)), width).map(piece => `║ ${piece}`);

/** A record or list as an indented tree. A text too long for its line goes on several, without its key. */
function valueLines(value: unknown, level: number, label = '', end = ''): string[] {
  const start = `║${'    '.repeat(level)}`;
  if (typeof value === 'object' && value !== null) {
    const isList = Array.isArray(value);
    const entries = Object.entries(value);
    const inner = entries.flatMap(([key, item], index) =>
      valueLines(item, level + 1, isList ? ' ' : ` ${key}: `, index < entries.length - 1 ? ',' : ''),
    );
    return [`${start}${label}${isList ? '[' : '{'}`, ...inner, `${start}${isList ? ']' : '}'}${end}`];
  }
  const text = typeof value === 'string' ? `"${value.replace(/[\r\n]+/g, ' ')}"` : String(value);
  // Deep levels would leave no room at all: at level 30 the sum is -30, so ten characters are the
  // least.
  const room = Math.max(width - 4 * level, 10);
  // At level 2 the room is 82, so texts of up to 74 characters, quotes included, stay behind their
  // key.
  if (4 * level + text.length <= room) return [`${start}${label}${text}${end}`];
  return pieces(text, room).map(piece => `${start} ${piece}`);
}

/**
 * The s flag lets the dot take line breaks too, so no character is lost. An empty text has no
 * match and gives no pieces.
 */
const pieces = (text: string, size: number) => text.match(new RegExp(`.{1,${size}}`, 'gs')) ?? [];
