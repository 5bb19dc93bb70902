import type { FastifyInstance } from 'fastify';
import { branchesIn, distance } from './data/branches.ts';
import type { Position } from './data/branchSites.ts';
import { isOnLand } from './data/land.ts';
import { inLocale } from './data/localText.ts';
import { closureTexts, placeTexts } from './data/texts/branches.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, textOf, type Values } from './values.ts';

export function branchRoutes(app: FastifyInstance, store: Store): void {
  app.get('/branches', request => {
    const query = queryOf(request);
    const from = positionOf(query, 'latitude', 'longitude');
    const { extra_branches } = store.data.facts;
    return branchesIn(localeOf(request), store.brand, numberOf(query.country_id), from, extra_branches);
  });

  app.get<{ Params: { id: string } }>('/branches/:id/closure', request => {
    const isClosed = store.data.facts.closed_branches.includes(numberOf(request.params.id));
    return isClosed ? [` ${inLocale(closureTexts.renovation, localeOf(request))} `] : [];
  });

  app.get('/places', request => {
    const query = queryOf(request);
    const type = textOf(query.type);
    if (type !== 'gas_station' && type !== 'ev_station') {
      throw new Refusal(422, 'unknown_place_type', 'Places are a "gas_station" or an "ev_station".');
    }
    return placesAround(positionOf(query, 'lat', 'lng'), type, localeOf(request));
  });
}

function positionOf(query: Values, latitudeName: string, longitudeName: string): Position {
  const [latitude, longitude] = [latitudeName, longitudeName].map(name => Number(textOf(query[name]) || Number.NaN));
  if (latitude === undefined || longitude === undefined || Number.isNaN(latitude + longitude)) {
    throw new Refusal(422, 'missing_position', `"${latitudeName}" and "${longitudeName}" are needed.`);
  }
  return [latitude, longitude];
}

/** Wherever somebody is, some stations are not far. They stay where they are when he moves a little. */
function placesAround(position: Position, type: 'gas_station' | 'ev_station', locale: string) {
  const [latitude, longitude] = position.map(value => Math.round(value * 20) / 20) as [number, number];
  const [count, nearest] = type === 'gas_station' ? [6, 0.011] : [4, 0.014];
  const sites: Position[] = [];
  for (let turn = 0; sites.length < count && turn < 40; turn++) {
    const offset = nearest + turn * 0.004;
    const at: Position = [latitude + offset * Math.cos(turn * 2.4), longitude + offset * Math.sin(turn * 2.4)];
    if (isOnLand(at)) sites.push(at);
  }
  return sites
    .map((at, index) => {
      const nameOf = (names: (typeof placeTexts)['streets']) => names[index % names.length] ?? { en: '' };
      return {
        icon: null,
        distance: Math.round(distance(position, at) * 10) / 10,
        name: inLocale(nameOf(placeTexts[type]), locale),
        address: { street: inLocale(nameOf(placeTexts.streets), locale) },
        // The name of the two values differs from that of branches.
        location: { lat: at[0], lng: at[1] },
        phoneNumber: null,
      };
    })
    .toSorted((one, other) => one.distance - other.distance);
}
