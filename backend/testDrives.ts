/*
 * Answers a test-drive booking: the session is checked first, then the model. Nothing is kept of
 * the booking itself.
 */
import type { FastifyInstance } from 'fastify';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { knownModel } from './users.ts';
import { queryOf } from './values.ts';

export function testDriveRoutes(app: FastifyInstance, store: Store): void {
  app.post('/book_a_test_drives', request => {
    signedInAccount(store, request);
    knownModel(store, queryOf(request).model_id);
    return {};
  });
}
