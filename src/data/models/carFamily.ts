/*
 * Reads the list of model families, in which the id alone has nothing to fall back on: a null name
 * becomes empty, other fields stay null.
 */
import type * as v from 'valibot';
import { integer, list, optional, reader, record, text, textOrEmpty } from './json.ts';

/** The second brand sells its models in families. */
const carFamilyModel = record('CarFamilyModel', {
  id: integer,
  name: textOrEmpty,
  image: optional(text),
  description: optional(text),
  key: optional(text),
  online_store_family_name: optional(text),
});

export type CarFamilyModel = v.InferOutput<typeof carFamilyModel>;

export const carFamiliesFromJson = reader(list(carFamilyModel));
