import type { InferOutput } from 'valibot';
import { integer, optional, reader, record, text } from './json.ts';
import type { Photo } from './photo.ts';

const storedFile = record('Attachment', {
  id: integer,
  attachable_id: optional(integer),
  attachable_type: optional(text),
  user_id: optional(integer),
  file_url: optional(text),
  category: optional(text),
});

/** A file that the backend keeps with a request of the user. */
export type Attachment = InferOutput<typeof storedFile> & {
  /** The photo it was made from, if that happened on this device. */
  readonly attachment?: Photo;
};

export const attachmentFromJson: (json: unknown) => Attachment = reader(storedFile);
