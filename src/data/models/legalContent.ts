/*
 * Reads legal texts all or nothing: one entry that is no object makes the whole list throw.
 */
import type * as v from 'valibot';
import { integer, optional, reader, record, text, wholeList } from './json.ts';

const legalContent = record('LegalContent', {
  /** HTML. */
  description: optional(text),
  kind: optional(text),
  version: optional(integer),
});

export type LegalContent = v.InferOutput<typeof legalContent>;

export const legalContentsFromJson = reader(wholeList(legalContent));
