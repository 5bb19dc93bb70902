import { CarFamily } from '#data/models/enumerations.ts';
import { text } from '#l10n/texts.ts';

export interface ErrorBodyDetails {
  message: string;
  code: string | null;
  family: CarFamily | null;
  url: string | null;
}

type Fields = Record<string, unknown>;

const vinLookupCodes = ['Unprocessable vin', 'Not Found', 'invalid_vin'];

export const isVinLookupErrorCode = (code: string | null): code is string =>
  code !== null && vinLookupCodes.includes(code);

/** What the backend says of a refusal. It says it in several forms. */
export function parseErrorBody(body: unknown): ErrorBodyDetails {
  const { message, code, family, url } = { ...nothing, ...readBody(body) };
  const isVinLookup = isVinLookupErrorCode(code);
  return {
    message:
      (!isStatusName(message) && message) || (typeof body === 'object' && firstSentence(body)) || text('requestFailed'),
    code,
    family: isVinLookup ? family : null,
    url: isVinLookup ? url : null,
  };
}

const nothing: ErrorBodyDetails = { message: '', code: null, family: null, url: null };

function readBody(body: unknown): Partial<ErrorBodyDetails> {
  if (Array.isArray(body)) return { message: body.map(item => (isFields(item) ? '' : `${item} \n`)).join('') };
  if (!isFields(body)) return {};
  if (!('errors' in body)) return { message: asText(body.message) ?? '', code: asText(body.code) };
  if (!isFields(body.errors)) return {};
  return readErrors(body.errors);
}

/** Each field's first error replaces what was read before it. */
function readErrors(errors: Fields): Partial<ErrorBodyDetails> {
  let details: Partial<ErrorBodyDetails> = { message: messageOf(errors), code: asText(errors.code) };
  for (const value of Object.values(errors)) {
    const first = Array.isArray(value) ? value[0] : null;
    if (!isFields(first)) continue;
    details = {
      message: messageOf(first),
      code: asText(first.code),
      family: 'family' in first ? familyOf(first.family) : null,
      url: asText(first.url),
    };
  }
  return details;
}

/** The map's own message, replaced by that of the last list or map in it. */
function messageOf(fields: Fields): string {
  let message = asText(fields.message) ?? '';
  for (const value of Object.values(fields)) {
    if (typeof value !== 'object' || value === null) continue;
    const source = Array.isArray(value) ? value[0] : value;
    message = (isFields(source) && asText(source.message)) || '';
  }
  return message;
}

/** What other systems say under keys of their own; best what is wrong with a field, as in `{ "errors": { "email": … } }`. */
function firstSentence(value: unknown): string {
  if (typeof value === 'string') return hasWords(value) && !isStatusName(value) ? value : '';
  if (typeof value !== 'object' || value === null) return '';
  const { errors, ...others }: Fields = { ...value, code: null };
  const sentences = [errors, ...Object.values(others)].map(firstSentence);
  const first = sentences.find(Boolean) ?? '';
  if (/^\p{Lu}/u.test(first)) return first;
  // "is too short" may stand in another one, behind the name of its field.
  return sentences.find(sentence => sentence.indexOf(first) > 0) ?? first;
}

/** Unlike the name of a field or a kind of error. */
const hasWords = (text: string): boolean => text.split(/\s/).filter(word => /\p{L}/u.test(word)).length > 1;

/** What HTTP calls a status, as in "404 Not Found": English for everybody, and no reason. */
const isStatusName = (text: string): boolean =>
  statusNames.includes(
    text
      .replace(/[^\p{L} ]/gu, '')
      .trim()
      .toLowerCase(),
  );

const statusNames = [
  ...['bad request', 'unauthorized', 'forbidden', 'not found', 'not acceptable'],
  ...['unprocessable entity', 'unprocessable content', 'request timeout', 'gateway timeout'],
  ...['conflict', 'payload too large', 'too many requests'],
];

const familyOf = (family: unknown): CarFamily =>
  Object.values(CarFamily).find(known => known === family) ?? CarFamily.quenmoor;

const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const asText = (value: unknown): string | null =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : null;
