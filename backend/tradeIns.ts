/*
 * Takes in trade-in requests and lists them on a page for people. The facts come from the query
 * and the film from the body, while the photos were uploaded earlier and are only referred to by
 * id. Everything is checked and turned into readable text on arrival, so the page just prints what
 * the store holds.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { ownAttachment } from './attachments.ts';
import { branchNameOf } from './data/branches.ts';
import { modelById } from './data/models.ts';
import { UploadedFile } from './forms.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store, TradeIn } from './store.ts';
import { knownModel } from './users.ts';
import { bodyOf, idsOf, numberOf, queryOf, required, type Values } from './values.ts';
import { ownVehicle } from './vehicles.ts';
import { escaped, sendPage } from './webPage.ts';

export function tradeInRoutes(app: FastifyInstance, store: Store): void {
  app.post('/trade_ins', request => {
    // Called for its refusal alone; the account is not needed here.
    signedInAccount(store, request);
    const query = queryOf(request);
    const vehicle = query.car_id === undefined ? null : ownVehicle(store, request, query.car_id);
    // The text "[12, 15]" becomes two lookups. Photos are later keyed by category, so of two with
    // the same category the last one stays.
    const photos = idsOf(required(query, 'attachment_ids')).map(id => ownAttachment(store, request, id));
    // The whole entry is built before it is added, so a refusal leaves the list as it was. The
    // film comes last because keeping it already changes the store.
    store.data.tradeIns.unshift({
      facts: {
        'Wants to trade in': vehicle ? `${modelById(vehicle.modelId)?.name} ${vehicle.year}, ${vehicle.vin}` : '',
        Mileage: `${mileageIn(query)} km`,
        'Wants to buy': modelById(knownModel(store, query.new_model_id))?.name ?? '',
        Showroom: showroomIn(store, query),
        Name: `${required(query, 'first_name')} ${required(query, 'last_name')}`,
        'E-mail': required(query, 'email'),
        Phone: `+${required(query, 'phone_code')} ${required(query, 'phone_number')}`,
        Sent: new Date().toLocaleString('en-GB'),
      },
      photos: Object.fromEntries(photos.map(({ category, photo }) => [category, photo])),
      video: keptVideo(store, bodyOf(request).video),
    });
    return {};
  });

  // The prefix matters: the hook in standIn.ts limits such addresses to this machine and leaves
  // them out of the recorded requests.
  app.get('/stand-in/trade-ins', (request, reply) =>
    sendPage(store, request, reply, {
      title: 'Trade-in requests',
      lead: store.data.tradeIns.length ? 'The newest first.' : 'None has arrived yet.',
      content: store.data.tradeIns.map(cardOf).join(''),
    }),
  );
}

function mileageIn(query: Values): number {
  // Missing, fractional or unreadable values become 0 and are refused: "48200" passes, "48200.5"
  // does not.
  const mileage = numberOf(query.mileage);
  if (mileage > 0) return mileage;
  throw new Refusal(422, 'invalid_mileage', 'The mileage must be above 0.');
}

function showroomIn({ brand }: Store, query: Values): string {
  const name = branchNameOf(brand, numberOf(query.branch_id));
  if (name) return name;
  throw new Refusal(422, 'unknown_branch', 'This showroom does not exist.');
}

/** Answers its name. */
function keptVideo({ data }: Store, video: unknown): string | null {
  if (video === undefined) return null;
  // A film is optional, but one that is sent must be a file of a video type with at least one
  // byte.
  if (!(video instanceof UploadedFile && video.type.startsWith('video/') && video.bytes.length)) {
    throw new Refusal(422, 'invalid_video', 'The part "video" must be a film.');
  }
  const name = randomUUID();
  data.photos.set(name, video);
  return name;
}

/**
 * Labels are fixed texts from the route above, whereas values come from the sender and have to be
 * escaped.
 */
function cardOf({ facts, photos, video }: TradeIn): string {
  const lines = Object.entries(facts).map(([name, value]) => `<p>${name}: <b>${escaped(value)}</b></p>`);
  const pictures = Object.entries(photos).map(
    ([angle, photo]) =>
      `<p class="note">${escaped(angle.replaceAll('_', ' '))}</p><img src="/pictures/photos/${photo}" alt="">`,
  );
  const film = video ? `<video src="/pictures/photos/${video}" controls width="100%"></video>` : '';
  return `<section class="card">${lines.join('')}${pictures.join('')}${film}</section>`;
}
