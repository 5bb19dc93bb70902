import { createHash, randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { drawPicture } from './data/pictures/index.ts';
import type { UploadedFile } from './forms.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';

/** Keeps a photo of a user in the place of the former one, if there is any, and answers its address. */
export function replacePhoto({ data }: Store, former: string | null, photo: UploadedFile): string {
  const name = former?.split('/').at(-1) ?? randomUUID();
  data.photos.set(name, photo);
  return `/api/pictures/photos/${name}`;
}

/** Pictures drawn for this project. The app reaches them as /api/pictures/..., like everything else here. */
export function pictureRoutes(app: FastifyInstance, store: Store): void {
  // Whoever shows a picture sends no session with it: the name, which can't be guessed, has to do.
  app.get<{ Params: { name: string } }>('/pictures/photos/:name', (request, reply) => {
    const photo = store.data.photos.get(request.params.name);
    if (!photo) throw new Refusal(404, 'no_picture', 'There is no such picture.');
    return send(request, reply.type(photo.type).header('cache-control', 'private, max-age=86400'), photo.bytes);
  });

  // As the video service has it: the still of each video.
  app.get<{ Params: { code: string } }>('/vi/:code/0.jpg', (request, reply) =>
    sendDrawing(request, reply, `videos/${store.brand}/${request.params.code}`),
  );

  app.get<{ Params: { '*': string } }>('/pictures/*', (request, reply) =>
    sendDrawing(request, reply, request.params['*']),
  );
}

function sendDrawing(request: FastifyRequest, reply: FastifyReply, path: string): FastifyReply {
  const picture = drawPicture(path);
  if (!picture) throw new Refusal(404, 'no_picture', 'There is no such picture.');
  return send(request, reply.type('image/svg+xml').header('cache-control', 'public, max-age=86400'), picture);
}

/** Whoever has the picture already is only told so. */
function send({ headers }: FastifyRequest, reply: FastifyReply, picture: string | Buffer): FastifyReply {
  const etag = `"${createHash('sha256').update(picture).digest('base64url')}"`;
  reply.header('etag', etag);
  return headers['if-none-match'] === etag ? reply.code(304).send() : reply.send(picture);
}
