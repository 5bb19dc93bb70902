import type { FastifyInstance } from 'fastify';
import { deletionReasons, deletionReasonsIn } from './data/deletionReasons.ts';
import { Refusal } from './refusal.ts';
import { endSessionsOf, signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, textOf } from './values.ts';

export function accountDeletionRoutes(app: FastifyInstance, store: Store): void {
  app.get('/reasons', request => {
    signedInAccount(store, request);
    return deletionReasonsIn(localeOf(request));
  });

  app.post('/delete_account_email', request => {
    const account = signedInAccount(store, request);
    const { reason_id, comment } = queryOf(request);
    const reason = deletionReasons.find(({ id }) => id === numberOf(reason_id));
    if (!reason) throw new Refusal(422, 'unknown_reason', 'This reason does not exist.');
    if (reason.action === 'delete_account') {
      store.data.accounts = store.data.accounts.filter(other => other !== account);
      endSessionsOf(store, account);
    } else {
      const words = [reason.text.en, textOf(comment)].filter(Boolean).join(': ');
      store.print(`To customer care: ${account.email} wants to be deleted. ${words}`);
    }
    return {};
  });
}
