import type { FastifyInstance, FastifyReply } from 'fastify';
import { drawPicture } from './data/pictures/index.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';

/** Pictures drawn for this project. The app reaches them as /api/pictures/..., like everything else here. */
export function pictureRoutes(app: FastifyInstance, store: Store): void {
  // Whoever shows a picture sends no session with it: the name, which can't be guessed, has to do.
  app.get<{ Params: { name: string } }>('/pictures/photos/:name', (request, reply) => {
    const photo = store.data.photos.get(request.params.name);
    if (!photo) throw new Refusal(404, 'no_picture', 'There is no such picture.');
    return reply.type(photo.type).header('cache-control', 'private, max-age=86400').send(photo.bytes);
  });

  // As the video service has it: the still of each video.
  app.get<{ Params: { code: string } }>('/vi/:code/0.jpg', (request, reply) =>
    sendDrawing(reply, `videos/${store.brand}/${request.params.code}`),
  );

  app.get<{ Params: { '*': string } }>('/pictures/*', (request, reply) => sendDrawing(reply, request.params['*']));
}

function sendDrawing(reply: FastifyReply, path: string): FastifyReply {
  const picture = drawPicture(path);
  if (!picture) throw new Refusal(404, 'no_picture', 'There is no such picture.');
  return reply.type('image/svg+xml').header('cache-control', 'public, max-age=86400').send(picture);
}
