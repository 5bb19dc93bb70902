import { flag, optional, reader, record, text } from './json.ts';

/** What the outside service answers to a request for help. */
const roadsideCaseResponse = record('RoadsideCaseResponse', {
  data: optional(record('RoadsideCaseData', { url: optional(text) })),
  isError: optional(flag),
  /** Why the service refuses. */
  description: optional(text),
  successMessage: optional(text),
});

export const roadsideCaseFromJson = reader(roadsideCaseResponse);
