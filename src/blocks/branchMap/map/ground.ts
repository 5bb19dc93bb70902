/*
 * Builds the style that the map draws: a single raster layer if tiles are configured, else a
 * ground made of a world atlas, streets from the backend and place names. The drawn ground relies
 * on layer order, from the land colour at the bottom through streets, sea and borders to the
 * names. Sea tiles and name pictures are made on demand: the style refers to them by address or
 * name, and they are painted when the map asks.
 */
import type { FeatureCollection } from 'geojson';
import { addProtocol, type LayerSpecification, type StyleSpecification } from 'maplibre-gl';
import { feature, mesh } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import worldUrl from 'world-atlas/countries-50m.json?url';
import { appConfig } from '#frame/configuration.ts';
import { type MapLanguage, placeNames } from './names.ts';
import { seaPainter } from './sea.ts';
import { hasTiles, isForMorocco } from './tiles.ts';

export interface MapColors {
  /**
   * Also the outline around the drawn names, which sets them off from lines beneath.
   */
  land: string;
  water: string;
  border: string;
  /**
   * Also the ring around the user's dot.
   */
  street: string;
  highway: string;
  text: string;
  user: string;
}

/** What lies below the markers: the tiles of the settings, else a simple map of our own. */
export const mapGround = (language: MapLanguage, colors: MapColors): Promise<StyleSpecification> =>
  hasTiles() ? Promise.resolve(tiledGround()) : drawnGround(language, colors);

function tiledGround(): StyleSpecification {
  return {
    version: 8,
    sources: { tiles: { type: 'raster', tiles: [appConfig.mapTilesUrl], tileSize: 256 } },
    layers: [{ id: 'tiles', type: 'raster', source: 'tiles' }],
  };
}

type World = Topology<{ countries: GeometryCollection; land: GeometryCollection }>;

async function drawnGround(language: MapLanguage, colors: MapColors): Promise<StyleSpecification> {
  // If the atlas can't be loaded, the whole promise rejects. Streets are only an address in the
  // style, so their failure comes later and leaves the rest standing.
  const world: World = await (await fetch(worldUrl)).json();
  // Must come before the style is used, since its sea tiles are addressed by this protocol. The
  // registration is global to the library, and a new one replaces the last, along with its colour.
  addProtocol('sea', seaPainter(feature(world, world.objects.land) as FeatureCollection, colors.water));
  const isMorocco = isForMorocco();
  const names = { type: 'FeatureCollection', features: placeNames(language, isMorocco ? ['EH'] : []) } as const;
  return {
    version: 8,
    sources: {
      sea: { type: 'raster', tiles: ['sea://{z}/{x}/{y}'], tileSize: 512 },
      borders: { type: 'geojson', data: bordersOf(world, isMorocco), maxzoom: atlasZoom },
      streets: { type: 'geojson', data: new URL(`${appConfig.apiBaseUrl}/map/streets`, document.baseURI).href },
      names: { type: 'geojson', data: names },
    },
    layers: [
      { id: 'land', type: 'background', paint: { 'background-color': colors.land } },
      ...streetLayers(colors),
      // Above the streets, which know nothing of the coast.
      { id: 'sea', type: 'raster', source: 'sea', paint: { 'raster-fade-duration': 0 } },
      {
        id: 'borders',
        type: 'line',
        source: 'borders',
        paint: { 'line-color': colors.border, 'line-width': 1.2, 'line-dasharray': [4, 2] },
      },
      ...nameLayers,
    ],
  };
}

/** Nearer, the atlas has no more to tell. */
const atlasZoom = 8;

/** By their numbers in the atlas. */
const morocco = '504';
const westernSahara = '732';

function bordersOf(world: World, isMorocco: boolean) {
  const hidden = isMorocco ? [morocco, westernSahara] : [];
  // Where both sides are the same country, the arc is an outer edge such as a coast, and the sea
  // already shows it. With Morocco's settings the arc between 504 and 732 is dropped, while one
  // between 504 and another country stays.
  return mesh(world, world.objects.countries, (one, other) => {
    return one !== other && !(hidden.includes(String(one.id)) && hidden.includes(String(other.id)));
  });
}

function streetLayers({ street, highway }: MapColors): LayerSpecification[] {
  // Lines grow with the zoom, ever faster towards 17, and keep their width beyond it. A minor
  // street is 0.5 pixels wide at zoom 12, about 1.9 at 14 and 8 at 17.
  const layer = (kind: string, minzoom: number, color: string, widths: [number, number]): LayerSpecification => ({
    id: `streets ${kind}`,
    type: 'line',
    source: 'streets',
    minzoom,
    filter: ['==', ['get', 'kind'], kind],
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: {
      'line-color': color,
      'line-width': ['interpolate', ['exponential', 1.5], ['zoom'], minzoom, widths[0], 17, widths[1]],
    },
  });
  // Later layers lie on top, so highways cover main streets where they cross, and those cover
  // minor ones.
  return [
    layer('minor', 12, street, [0.5, 8]),
    layer('main', 9, street, [0.5, 16]),
    layer('highway', 5, highway, [0.8, 18]),
  ];
}

/**
 * The map gives out room from the top layer down, so cities of rank 1, which come last, win over
 * those of rank 2 and 3. Served countries have rank 0 and appear one zoom level before the others.
 */
const nameLayers: LayerSpecification[] = [
  nameLayer('country', 0, 2, 7),
  nameLayer('country', 1, 3, 7),
  nameLayer('city', 3, 7, 24),
  nameLayer('city', 2, 5.5, 24),
  nameLayer('city', 1, 4, 24),
];

function nameLayer(kind: string, rank: number, minzoom: number, maxzoom: number): LayerSpecification {
  return {
    id: `names ${kind} ${rank}`,
    type: 'symbol',
    source: 'names',
    minzoom,
    maxzoom,
    filter: ['all', ['==', ['get', 'kind'], kind], ['==', ['get', 'rank'], rank]],
    // A marker stands above its city.
    layout: { 'icon-image': ['get', 'picture'], 'icon-anchor': kind === 'city' ? 'top' : 'center', 'icon-padding': 4 },
  };
}
