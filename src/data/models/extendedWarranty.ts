import type * as v from 'valibot';
import { integer, list, optional, reader, record, text } from './json.ts';

const coverageLevel = record('CoverageLevel', {
  id: optional(integer),
  name: optional(text),
  key: optional(text),
  /** A page of the web with more about it, or ... */
  link: optional(text),
  order: optional(integer),
  image: optional(text),
  /** ... one of the backend's own. */
  content_id: optional(integer),
});
export type CoverageLevel = v.InferOutput<typeof coverageLevel>;

const warrantyOptions = record('WarrantyOptions', {
  coverage_levels: optional(list(coverageLevel)),
  durations: optional(list(text)),
});
export type WarrantyOptions = v.InferOutput<typeof warrantyOptions>;

export const warrantyOptionsFromJson = reader(warrantyOptions);
