import axios, { type AxiosError, type AxiosInstance, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

/** Prints each request and what came of it for developers, without anybody's secrets or personal data. */
export function logRequests(http: AxiosInstance): void {
  // Only the adapter sees a request as it leaves, with the session cookie.
  const send = axios.getAdapter(http.defaults.adapter);
  http.defaults.adapter = request => {
    print(requestLines(request));
    return send(request);
  };
  http.interceptors.response.use(
    reply => {
      print(replyLines(reply));
      return reply;
    },
    error => {
      print(errorLines(error));
      throw error;
    },
  );
}

function print(lines: readonly string[]): void {
  for (const line of lines) console.log(line);
}

const secret = /password|otp|token|cookie|api-key|google_id|apple_id|facebook_id/i;
const personal =
  /first_?name|last_?name|email(?!_)|phone_?number|callerphone|street|house_number|address_line|chassis|latitude|longitude|\bplate|\b(city|lat|lng|vin)\b/i;
const isPrivate = (key: string) => secret.test(key) || personal.test(key);
const asterisks = '********';

function masked(value: unknown, key = ''): unknown {
  if (isPrivate(key)) return asterisks;
  if (typeof value === 'string') return value.replace(/([^?&#=\s]+)=[^&#\s]*/g, maskedPair);
  if (Array.isArray(value)) return value.map(item => masked(item));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, masked(item, name)]));
}

/** Of the query of an address. */
const maskedPair = (pair: string, key: string) => (isPrivate(key) ? `${key}=${asterisks}` : pair);

function requestLines(request: InternalAxiosRequestConfig): string[] {
  const { method = 'get', params, headers, data, timeout, responseType = 'json' } = request;
  const longestWait = timeout ? `${new Date(timeout).toISOString().slice(12, -1)}000` : null;
  const settings = {
    contentType: headers.getContentType() ?? null,
    responseType,
    followRedirects: true,
    connectTimeout: longestWait,
    receiveTimeout: longestWait,
  };
  return [
    ...head(`Request ║ ${method.toUpperCase()} `, axios.getUri(request)),
    ...table('Query Parameters', Object.entries(params ?? {})),
    ...table('Headers', Object.entries({ ...headers.toJSON(), ...settings })),
    ...(method.toLowerCase() === 'get' || !data ? [] : sentBody(data)),
  ];
}

/** The adapter gets a record as the text that goes out. */
function sentBody(data: unknown): string[] {
  if (data instanceof FormData) return table('Form data', [...data].map(withFileName));
  try {
    return table('Body', Object.entries(JSON.parse(String(data))));
  } catch {
    return textBlock(data);
  }
}

const withFileName = ([key, value]: [string, FormDataEntryValue]): [string, string] => [
  key,
  value instanceof File ? `${value.name} (${value.size} bytes)` : value,
];

const replyLines = ({ config, status, statusText, data }: AxiosResponse): string[] => [
  ...head(`Response ║ ${config.method?.toUpperCase()} ║ Status: ${status} ${statusText}`, axios.getUri(config)),
  '╔ Body',
  '║',
  ...receivedBody(data),
  '║',
  closing,
];

function errorLines({ name, code, message, response }: AxiosError): string[] {
  if (!response) return head(`${name} ║ ${name}.${code}`, message);
  const { status, statusText, config, data } = response;
  return [
    ...head(`${name} ║ Status: ${status} ${statusText}`, axios.getUri(config)),
    ...(data ? [`╔ ${name}.${code}`, ...receivedBody(data)] : []),
    closing,
    '',
  ];
}

const receivedBody = (data: unknown) =>
  typeof data === 'object' && data !== null ? valueLines(masked(data), 1) : textBlock(data);

const width = 90;
const closing = `╚${'═'.repeat(width)}╝`;

const head = (title: string, line: string) => ['', `╔╣ ${title}`, `║  ${masked(line)}`, closing];

function table(title: string, entries: readonly [string, unknown][]): string[] {
  const rows = entries.flatMap(([key, value]) => {
    const label = `╟ ${key}: `;
    const content = masked(value, key);
    const text = typeof content === 'object' ? JSON.stringify(content) : String(content);
    return label.length + text.length <= width ? [label + text] : [label, ...textBlock(text)];
  });
  return rows.length ? [`╔ ${title} `, ...rows, closing] : [];
}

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
  const room = Math.max(width - 4 * level, 10);
  if (4 * level + text.length <= room) return [`${start}${label}${text}${end}`];
  return pieces(text, room).map(piece => `${start} ${piece}`);
}

const pieces = (text: string, size: number) => text.match(new RegExp(`.{1,${size}}`, 'gs')) ?? [];
