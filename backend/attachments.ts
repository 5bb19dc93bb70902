import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { photoIn } from './forms.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, numberOf, queryOf, required } from './values.ts';

/** Photos that users add to their requests, sent ahead of them. */
export function attachmentRoutes(app: FastifyInstance, store: Store): void {
  app.post('/attachments', request => {
    const account = signedInAccount(store, request);
    const query = queryOf(request);
    const [type, category] = [required(query, 'attachable_type'), required(query, 'category')];
    const photo = randomUUID();
    store.data.photos.set(photo, photoIn(bodyOf(request), 'file'));
    const id = store.data.nextAttachmentId++;
    store.data.attachments.set(id, { accountId: account.id, type, category, photo });
    return {
      id,
      attachable_id: null,
      attachable_type: type,
      user_id: account.id,
      file_url: `/api/pictures/photos/${photo}`,
      category,
    };
  });

  app.delete('/attachments/:id', (request: FastifyRequest<{ Params: { id: string } }>) => {
    const id = numberOf(request.params.id);
    const attachment = ownAttachment(store, request, id);
    store.data.photos.delete(attachment.photo);
    store.data.attachments.delete(id);
    return {};
  });
}

export function ownAttachment(store: Store, request: FastifyRequest, id: number) {
  const attachment = store.data.attachments.get(id);
  if (attachment?.accountId === signedInAccount(store, request).id) return attachment;
  throw new Refusal(404, 'unknown_attachment', 'This photo does not exist.');
}
