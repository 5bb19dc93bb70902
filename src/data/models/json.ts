import * as v from 'valibot';
import { recordProblem } from '#platform/crashReports.ts';

/** Its message also tells the wrong value, which may be somebody's own; the place alone does not. */
export class UnreadableJsonError extends TypeError {
  /** The record and the key. */
  readonly place: string;

  constructor(place: string, reason: string) {
    super(`${place}: ${reason}`);
    this.place = place;
  }
}

/** Reads JSON by a schema; the first wrong value throws an error that names the record and the key. */
export const reader =
  <Schema extends v.GenericSchema>(schema: Schema) =>
  (json: unknown): v.InferOutput<Schema> => {
    const result = v.safeParse(schema, json, { abortEarly: true });
    if (result.success) return result.output;
    const [issue] = result.issues;
    throw new UnreadableJsonError([v.getTitle(schema), v.getDotPath(issue)].filter(Boolean).join(': '), issue.message);
  };

/**
 * An object with these keys; all others are ignored. One that is `optional` or has a default counts as missing also when
 * it can't be read, which is reported: the rest is of use without it. Where that would say something else, as with the
 * lines of a basket, `v.nullish` lets a key be missing only.
 */
export const record = <Entries extends v.ObjectEntries>(name: string, entries: Entries) =>
  v.pipe(
    v.unknown(),
    // To valibot a list is an object too.
    v.check(json => !Array.isArray(json), 'Expected an object but received a list'),
    v.object(forgiving(name, entries)),
    v.readonly(),
    v.title(name),
  );

function forgiving<Entries extends v.ObjectEntries>(name: string, entries: Entries): Entries {
  const read = Object.entries<v.GenericSchema>(entries).map(([key, value]) => {
    if (!v.getMetadata(value).mayBeMissing) return [key, value];
    const orMissing = v.fallback(value, ({ issues }: { issues?: [v.BaseIssue<unknown>] }) => {
      const fault = issues && v.getDotPath(issues[0]);
      reportOnce(`${name}: ${[key, fault].filter(Boolean).join('.')}`);
      return v.parse(value, null);
    });
    return [key, orMissing];
  });
  return Object.fromEntries(read) as Entries;
}

/** For a record that may be told as nothing at all, or as an empty list, when it is empty. */
export const orNothing = <Entries extends v.ObjectEntries>(value: ReturnType<typeof record<Entries>>) =>
  v.pipe(
    v.nullish(v.unknown(), {}),
    v.transform(json => (Array.isArray(json) && !json.length ? {} : json)),
    value,
  );

/**
 * A list without the entries that can't be read, which are reported: what a newer backend describes in a new way takes
 * nothing else away. An entry that comes twice, by its id, is there once. Null is an empty list.
 */
export const list = <Item extends v.GenericSchema>(item: Item) => {
  const read = reader(item);
  const readOrReport = (json: unknown): v.InferOutput<Item>[] => {
    try {
      return [read(json)];
    } catch (error) {
      reportOnce((error instanceof UnreadableJsonError && error.place) || 'a value');
      return [];
    }
  };
  return v.pipe(
    v.nullish(v.array(v.unknown()), []),
    v.transform(items => withoutTwins(items.filter(item => item !== null).flatMap(readOrReport))),
    v.readonly(),
    v.title(listOf(item)),
  );
};

function withoutTwins<Item>(items: Item[]): Item[] {
  const known = new Set<unknown>();
  return items.filter(item => {
    // Zero stands for an id that nobody has given.
    const id = (item as { id?: unknown } | null)?.id || item;
    return !known.has(id) && known.add(id);
  });
}

/** For a list that would say something else without one of its entries. */
export const wholeList = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(v.array(item), v.readonly(), v.title(listOf(item)));

const listOf = (item: v.GenericSchema): string => `List of ${v.getTitle(item) ?? 'values'}`;

const reported = new Set<string>();

/** The same answers come again and again. */
function reportOnce(place: string): void {
  if (!reported.has(place)) recordProblem(`Left out: ${place}`);
  reported.add(place);
}

// A backend is filled by systems and people. Numbers come as texts and texts as numbers, words in any case, and a blank
// text where there is nothing.

export const text = v.pipe(
  v.unknown(),
  v.transform(json => (typeof json === 'number' ? String(json) : json)),
  v.string(),
);

/** A word that the app compares, such as "owner": all in small letters. */
export const keyword = v.pipe(text, v.trim(), v.toLowerCase());

const flagTexts: Readonly<Record<string, boolean>> = {
  true: true,
  yes: true,
  1: true,
  false: false,
  no: false,
  0: false,
};
export const flag = v.pipe(
  v.unknown(),
  v.transform(json => flagTexts[String(json).toLowerCase()] ?? json),
  v.boolean(),
);

/** Thousands may be set apart by commas. */
export const real = v.pipe(
  v.unknown(),
  v.transform(json => (typeof json === 'string' && json.trim() ? Number(json.replace(/,(?=\d{3}\b)/g, '')) : json)),
  v.number(),
);
export const integer = v.pipe(real, v.transform(Math.trunc));

/** Some are written as they are dialled, "+971" or "00971", which is only for the eye. */
export const phoneCode = v.pipe(
  text,
  v.transform(code => code.replace(/\D/g, '').replace(/^0+/, '')),
);

const present = v.pipe(
  v.nullish(v.unknown(), null),
  v.transform(json => (typeof json === 'string' && !json.trim() ? null : json)),
  v.metadata({ mayBeMissing: true }),
);

/** A key may be missing, null or blank; the record then holds null ... */
export const optional = <Value extends v.GenericSchema>(value: Value) => v.pipe(present, v.nullish(value, null));

/** ... or the default. */
export const withDefault = <Value extends v.GenericSchema, const Default extends v.InferInput<Value>>(
  value: Value,
  absent: Default,
) => v.pipe(present, v.nullish(value, absent));

/** For what a record is of use without. */
export const textOrEmpty = withDefault(text, '');

/** Where a blank text says something else than a missing one. */
export const textOrBlank = v.pipe(v.nullish(v.pipe(text, v.trim()), null), v.metadata({ mayBeMissing: true }));

/** The JSON text of one member of an enumeration. */
export const oneOf = <const Members extends Readonly<Record<string, string>>>(members: Members) => {
  const texts = Object.values(members) as Members[keyof Members][];
  const known = new Map<unknown, string>(texts.map(text => [text.toLowerCase(), text]));
  return v.pipe(
    // A missing key gets this far as null, so that its error can list the texts.
    v.nullish(v.unknown(), null),
    v.transform(json => (typeof json === 'string' ? (known.get(json.trim().toLowerCase()) ?? json) : json)),
    v.picklist(texts, ({ input }) =>
      input === null
        ? `A value must be provided. Supported values: ${texts.join(', ')}`
        : `\`${input}\` is not one of the supported values: ${texts.join(', ')}`,
    ),
  );
};
