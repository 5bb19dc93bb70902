import * as v from 'valibot';
import { flag, optional, reader, record, text } from './json.ts';

/** What the outside service answers to a request for help. What can't be read of it may mean that help is on its way. */
const roadsideCaseResponse = record('RoadsideCaseResponse', {
  data: v.nullish(record('RoadsideCaseData', { url: optional(text) }), null),
  isError: v.nullish(flag, null),
  /** Why the service refuses. */
  description: optional(text),
  successMessage: optional(text),
});

export const roadsideCaseFromJson = reader(roadsideCaseResponse);
