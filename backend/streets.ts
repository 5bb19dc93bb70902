/*
 * Builds a made-up street map as GeoJSON, once at registration, and answers every request with the
 * same features. The branches of each country are grouped into cities, highways join the cities,
 * and each city gets curved main roads and a grid of small streets. Streets are laid out in
 * kilometres on a city's own turned grid, and positionAt converts them to degrees only at the end.
 */
import type { FastifyInstance } from 'fastify';
import { distance } from './data/branches.ts';
import { type BranchSite, branchSites, type Position } from './data/branchSites.ts';

/** Simple streets around every branch, for maps that have no better source. */
export function streetRoutes(app: FastifyInstance): void {
  const features = Object.values(branchSites).flatMap(streetsOfCountry);
  app.get('/map/streets', () => ({ type: 'FeatureCollection', features }));
}

type Kind = 'highway' | 'main' | 'minor';

function streetsOfCountry(sites: readonly BranchSite[]) {
  const names = new Set(sites.map(({ city }) => city));
  // Cities keep the order in which their names first appear, and that order decides which are
  // joined.
  const cities = [...names].map(name => cityOf(sites.filter(({ city }) => city === name)));
  // Because of the slice, index points at the city before: three cities give two highways, a
  // single one none.
  const highways = cities.slice(1).map((city, index) => highway((cities[index] as City).middle, city.middle));
  return [...highways, ...cities.flatMap(streetsOf)];
}

interface City {
  middle: Position;
  /** Of its street grid against the north, in radians. */
  turn: number;
  sites: readonly BranchSite[];
}

function cityOf(sites: readonly BranchSite[]): City {
  // Axis 0 is latitude and axis 1 longitude.
  const meanOf = (axis: 0 | 1) => sites.reduce((sum, { at }) => sum + at[axis], 0) / sites.length;
  // The remainder gives a fixed angle from 0 to below 1.3: id 101 gives about 0.9. The map thus
  // stays the same after a restart.
  return { middle: [meanOf(0), meanOf(1)], turn: (sites[0]?.id ?? 0) % 1.3, sites };
}

/** Main roads through the whole city, and the small streets between them around each branch. */
function streetsOf(city: City) {
  // A city with one branch has a reach of 5, which gives seven offsets from -5 to 4.6 and so
  // fourteen main roads.
  const reach = 5 + Math.max(...city.sites.map(({ at }) => distance(at, city.middle)));
  const mainRoads = steps(-reach, reach, 1.6).flatMap(offset => {
    const bend = (along: number) => offset + 0.25 * Math.sin(along / 2 + offset);
    return crossing(city, 'main', steps(-reach, reach, 2), bend);
  });
  const smallStreets = city.sites.flatMap(({ at }) => {
    // Snapped to multiples of 1.6, so 2.5 becomes 3.2. That is five small steps of 0.32, so the
    // grids of neighbouring branches fall on the same lines.
    const [x, y] = kilometresFrom(city, at).map(value => Math.round(value / 1.6) * 1.6) as [number, number];
    return steps(-2.4, 2.4, 0.32).flatMap(offset => [
      street(city, 'minor', [
        [x + offset, y - 2.4],
        [x + offset, y + 2.4],
      ]),
      street(city, 'minor', [
        [x - 2.4, y + offset],
        [x + 2.4, y + offset],
      ]),
    ]);
  });
  return [...smallStreets, ...mainRoads];
}

/** One line in each of the two directions of a grid. */
const crossing = (city: City, kind: Kind, along: number[], bend: (along: number) => number) => [
  street(
    city,
    kind,
    along.map(value => [value, bend(value)]),
  ),
  street(
    city,
    kind,
    along.map(value => [bend(value), value]),
  ),
];

function highway(from: Position, to: Position) {
  const sideways = 0.06;
  return line(
    'highway',
    steps(0, 1, 0.1).map(part => {
      // A full sine wave is 0 at both ends, so the road swings to either side but still meets both
      // city middles.
      const bow = sideways * Math.sin(part * Math.PI * 2);
      const [north, east] = [to[0] - from[0], to[1] - from[1]];
      return [from[0] + north * part + east * bow, from[1] + east * part - north * bow];
    }),
  );
}

const street = (city: City, kind: Kind, points: number[][]) =>
  line(
    kind,
    points.map(point => positionAt(city, point as [number, number])),
  );

/**
 * Positions hold latitude first, GeoJSON wants longitude first; the swap happens only here.
 */
const line = (kind: Kind, positions: Position[]) => ({
  type: 'Feature',
  properties: { kind },
  geometry: {
    type: 'LineString',
    coordinates: positions.map(([latitude, longitude]) => [rounded(longitude), rounded(latitude)]),
  },
});

/**
 * Four decimals are about 11 metres.
 */
const rounded = (degrees: number) => Math.round(degrees * 10_000) / 10_000;

const kilometresPerDegree = 111.2;

function positionAt({ middle, turn }: City, [x, y]: [number, number]): Position {
  const east = x * Math.cos(turn) - y * Math.sin(turn);
  const north = x * Math.sin(turn) + y * Math.cos(turn);
  // Degrees of longitude shrink with the cosine of the latitude: at 60 degrees they are half as
  // wide.
  const width = Math.cos((middle[0] * Math.PI) / 180);
  return [middle[0] + north / kilometresPerDegree, middle[1] + east / kilometresPerDegree / width];
}

/**
 * The inverse of positionAt; the two have to change together.
 */
function kilometresFrom({ middle, turn }: City, at: Position): [number, number] {
  const width = Math.cos((middle[0] * Math.PI) / 180);
  const north = (at[0] - middle[0]) * kilometresPerDegree;
  const east = (at[1] - middle[1]) * kilometresPerDegree * width;
  return [east * Math.cos(turn) + north * Math.sin(turn), north * Math.cos(turn) - east * Math.sin(turn)];
}

/**
 * Multiplying avoids adding up rounding errors. If the step does not divide the range, the last
 * value lands a little before or behind the end.
 */
const steps = (from: number, to: number, step: number): number[] =>
  Array.from({ length: Math.round((to - from) / step) + 1 }, (_, index) => from + index * step);
