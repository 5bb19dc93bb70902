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

/** An object with these keys; all others are ignored. */
export const record = <Entries extends v.ObjectEntries>(name: string, entries: Entries) =>
  v.pipe(
    v.unknown(),
    // To valibot a list is an object too.
    v.check(json => !Array.isArray(json), 'Expected an object but received a list'),
    v.object(entries),
    v.readonly(),
    v.title(name),
  );

/**
 * A list without the entries that can't be read, which are reported: what a newer backend describes in a new way takes
 * nothing else away.
 */
export const list = <Item extends v.GenericSchema>(item: Item) => {
  const read = readerOrReport(item);
  return v.pipe(
    v.array(v.unknown()),
    v.transform(items => items.flatMap(read)),
    v.readonly(),
    v.title(listOf(item)),
  );
};

/** For a list that would say something else without one of its entries. */
export const wholeList = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(v.array(item), v.readonly(), v.title(listOf(item)));

/** What the rest of a record is of use without. If it can't be read it is null, and reported. */
export const ifReadable = <Value extends v.GenericSchema>(value: Value) => {
  const read = readerOrReport(value);
  return v.pipe(
    v.nullish(v.unknown(), null),
    v.transform((json): v.InferOutput<Value> | null => (json === null ? null : (read(json)[0] ?? null))),
  );
};

const listOf = (item: v.GenericSchema): string => `List of ${v.getTitle(item) ?? 'values'}`;

const reported = new Set<string>();

/** Answers the value, or nothing. */
function readerOrReport<Value extends v.GenericSchema>(value: Value) {
  const read = reader(value);
  return (json: unknown): v.InferOutput<Value>[] => {
    try {
      return [read(json)];
    } catch (error) {
      const place = (error instanceof UnreadableJsonError && error.place) || 'a value';
      // The same lists come again and again.
      if (!reported.has(place)) recordProblem(`Left out: ${place}`);
      reported.add(place);
      return [];
    }
  };
}

export const text = v.string();
export const flag = v.boolean();
export const real = v.number();
export const integer = v.pipe(v.number(), v.transform(Math.trunc));

/** Some have a plus sign, which is only for the eye. */
export const phoneCode = v.pipe(
  text,
  v.transform(code => code.replaceAll('+', '')),
);

/** A key may be missing or null; the record then holds null ... */
export const optional = <Value extends v.GenericSchema>(value: Value) => v.nullish(value, null);

/** ... or the default. */
export const withDefault = <Value extends v.GenericSchema, const Default extends v.InferInput<Value>>(
  value: Value,
  absent: Default,
) => v.nullish(value, absent);

/** The JSON text of one member of an enumeration. */
export const oneOf = <const Members extends Readonly<Record<string, string>>>(members: Members) => {
  const texts = Object.values(members) as Members[keyof Members][];
  return v.pipe(
    // A missing key gets this far as null, so that its error can list the texts.
    v.nullish(v.unknown(), null),
    v.picklist(texts, ({ input }) =>
      input === null
        ? `A value must be provided. Supported values: ${texts.join(', ')}`
        : `\`${input}\` is not one of the supported values: ${texts.join(', ')}`,
    ),
  );
};
