import type * as v from 'valibot';
import { integer, list, optional, reader, record, text } from './json.ts';

/** The second brand sells its models in families. */
const carFamilyModel = record('CarFamilyModel', {
  id: integer,
  name: text,
  image: optional(text),
  description: optional(text),
  key: optional(text),
  online_store_family_name: optional(text),
});

export type CarFamilyModel = v.InferOutput<typeof carFamilyModel>;

export const carFamiliesFromJson = reader(list(carFamilyModel));
