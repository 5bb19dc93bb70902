/*
 * Turns multipart requests into plain body objects, so that routes read files and fields alike. A
 * hook collects the parts before validation, and photoIn later takes one picture out of the body.
 */
import multipart from '@fastify/multipart';
import type { FastifyInstance } from 'fastify';
import { Refusal } from './refusal.ts';

/** Forms with files become a body like any other. */
export function readForms(app: FastifyInstance): void {
  app.register(multipart, { limits: { fileSize: 40 * 1024 * 1024 } });
  app.addHook('preValidation', async request => {
    if (!request.isMultipart()) return;
    const body: Record<string, unknown> = {};
    // Each file is read to its end before the next part is asked for, as the parser waits for
    // that. If a field name comes twice, the last one stays.
    for await (const part of request.parts()) {
      body[part.fieldname] =
        part.type === 'file' ? new UploadedFile(part.filename, part.mimetype, await part.toBuffer()) : part.value;
    }
    request.body = body;
  });
}

export class UploadedFile {
  readonly name: string;
  readonly type: string;
  readonly bytes: Buffer;

  constructor(name: string, type: string, bytes: Buffer) {
    this.name = name;
    this.type = type;
    this.bytes = bytes;
  }

  /** How the list of requests shows it. */
  toJSON() {
    return { name: this.name, type: this.type, size: this.bytes.length };
  }
}

/**
 * Text sent under the same name fails the instanceof test and is refused like a missing picture.
 */
export function photoIn(body: Record<string, unknown>, part: string): UploadedFile {
  const file = body[part];
  if (file instanceof UploadedFile && file.type === 'image/jpeg' && file.bytes.length > 0) return file;
  throw new Refusal(422, 'missing_photo', `The part "${part}" must be a JPEG picture.`);
}
