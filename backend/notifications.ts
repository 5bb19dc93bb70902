/*
 * Keeps the inbox of each account and sends messages to devices as server-sent events. A posted
 * message goes two ways: it is stored in the inbox, and a short form goes to store.push under the
 * account's device token, where the /push stream with the same token picks it up. A verified
 * vehicle takes the second way only and leaves no entry in the inbox.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Account } from './data/accounts.ts';
import { inboxIn, type Notification, notificationIn } from './data/notifications.ts';
import type { Vehicle } from './data/vehicles.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, emailOf, localeOf, numberOf, required, textOf } from './values.ts';

type OneEntry = { Params: { id: string } };

/** The inbox, of which every change answers the whole, and the way by which messages reach devices. */
export function notificationRoutes(app: FastifyInstance, store: Store): void {
  const inboxOf = (request: FastifyRequest) =>
    inboxIn(localeOf(request), store.brand, signedInAccount(store, request).notifications);
  const markRead = (notifications: readonly Notification[]) => {
    // An entry that was read before keeps its first time.
    for (const notification of notifications) notification.readAt ??= new Date().toISOString();
  };

  app.get('/notifications', inboxOf);

  app.get<OneEntry>('/notifications/:id', request =>
    notificationIn(localeOf(request), store.brand, ownEntry(store, request)),
  );

  app.put('/notifications/read', request => {
    markRead(signedInAccount(store, request).notifications);
    return inboxOf(request);
  });

  app.put<OneEntry>('/notifications/:id/read', request => {
    markRead([ownEntry(store, request)]);
    return inboxOf(request);
  });

  // The router prefers fixed paths to parameters, so 'clear' isn't taken for an id by the route
  // below.
  app.delete('/notifications/clear', request => {
    signedInAccount(store, request).notifications = [];
    return inboxOf(request);
  });

  app.delete<OneEntry>('/notifications/:id', request => {
    // Found before anything changes, so an unknown id is refused and the list stays as it was.
    const entry = ownEntry(store, request);
    const account = signedInAccount(store, request);
    account.notifications = account.notifications.filter(notification => notification !== entry);
    return inboxOf(request);
  });

  app.get<{ Params: { token: string } }>('/push/:token', (request, reply) => {
    // The response stays open after the handler returns, so Fastify must be told not to answer by
    // itself.
    reply.hijack();
    reply.raw.writeHead(200, { 'content-type': 'text/event-stream', 'cache-control': 'no-store' });
    // The app's server passes nothing on before the first line. This one says nothing.
    reply.raw.write(':\n\n');
    // A blank line ends each event. JSON.stringify escapes line breaks within the texts, so none
    // of them can end it early.
    const stop = store.push.listen(request.params.token, message =>
      reply.raw.write(`data: ${JSON.stringify(message)}\n\n`),
    );
    // Ties the listener to the connection: it ends when the device goes away.
    request.raw.on('close', stop);
  });

  app.post('/stand-in/messages', request => {
    const body = bodyOf(request);
    const account = store.data.accounts.find(({ email }) => email === emailOf(body.to));
    if (!account) throw new Refusal(404, 'unknown_user', `There is no user "${textOf(body.to)}".`);
    const type = required(body, 'type');
    if (type === 'document_verification') {
      // A vin that matches none falls back to the user's first vehicle.
      const vehicle = account.vehicles.find(({ vin }) => vin === textOf(body.vin)) ?? account.vehicles[0];
      if (!vehicle) throw new Refusal(422, 'no_vehicle', 'This user has no vehicle.');
      verifyVehicle(store, account, vehicle);
      return {};
    }
    const notification = {
      id: store.data.nextNotificationId++,
      type,
      itemId: textOf(body.id) || null,
      title: { en: required(body, 'title') },
      text: { en: textOf(body.text) },
      scene: null,
      sentAt: new Date().toISOString(),
      readAt: null,
    };
    // New entries go to the front, so the list runs from newest to oldest.
    account.notifications.unshift(notification);
    // Push messages hold strings only, hence the conversion of the id. Without an item, the spread
    // adds nothing and the message has no id of its own.
    notify(store, account, {
      type,
      ...(notification.itemId && { id: notification.itemId }),
      message_title: notification.title.en,
      notification_id: String(notification.id),
    });
    return { notification_id: notification.id };
  });
}

/** Somebody has found its documents in order. */
export function verifyVehicle(store: Store, account: Account, vehicle: Vehicle): void {
  // Changes the vehicle in place, and ends the grace period together with the waiting.
  Object.assign(vehicle, { status: 'verified', remainingGrace: null });
  notify(store, account, { type: 'document_verification', vin: vehicle.vin });
}

/**
 * An account without a device token is skipped silently.
 */
function notify(store: Store, { deviceToken }: Account, message: Record<string, string>): void {
  if (deviceToken) store.push.send(deviceToken, message);
}

/**
 * Searches the user's own inbox only, so the id of another user's entry is 'gone' as well.
 */
function ownEntry(store: Store, request: FastifyRequest<OneEntry>): Notification {
  const id = numberOf(request.params.id);
  const entry = signedInAccount(store, request).notifications.find(notification => notification.id === id);
  if (!entry) throw new Refusal(404, 'gone');
  return entry;
}
