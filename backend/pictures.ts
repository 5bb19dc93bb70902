import type { FastifyInstance } from 'fastify';
import { drawPicture } from './data/pictures/index.ts';
import { Refusal } from './refusal.ts';

/** Pictures drawn for this project. The app reaches them as /api/pictures/..., like everything else here. */
export function pictureRoutes(app: FastifyInstance): void {
  app.get<{ Params: { '*': string } }>('/pictures/*', (request, reply) => {
    const picture = drawPicture(request.params['*']);
    if (!picture) throw new Refusal(404, 'no_picture', 'There is no such picture.');
    return reply.type('image/svg+xml').header('cache-control', 'public, max-age=86400').send(picture);
  });
}
