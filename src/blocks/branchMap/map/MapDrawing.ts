import type { FeatureCollection } from 'geojson';
import { type GeoJSONSource, LngLatBounds, Map as MapLibreMap, setWorkerUrl } from 'maplibre-gl';
import workerUrl from 'maplibre-gl/dist/maplibre-gl-worker.mjs?url';
import 'maplibre-gl/dist/maplibre-gl.css';
import type { Coordinates } from '#data/models/branch.ts';
import { type MapColors, mapGround } from './ground.ts';
import type { Insets } from './insets.ts';
import { markerSize } from './markerIcons.ts';
import { drawName, type MapLanguage, nameSharpness } from './names.ts';

setWorkerUrl(workerUrl);

export interface Mark {
  at: Coordinates;
  /** Address of its picture. */
  icon: string;
  isSelected: boolean;
}

interface Beginning {
  language: MapLanguage;
  colors: MapColors;
  centre: Coordinates;
  label: string;
}

/** The map itself: the ground, marks on it, and the part that the user sees. */
export class MapDrawing {
  /** Since the app has last turned it to something. */
  isMovedByUser = false;
  readonly #map: MapLibreMap;
  #isDrawn = false;

  /** Fails where the device can't draw maps. */
  static async on(container: HTMLElement, { language, colors, centre, label }: Beginning): Promise<MapDrawing> {
    const map = new MapLibreMap({
      container,
      center: lngLat(centre),
      zoom: 5,
      maxZoom: 18,
      attributionControl: false,
      dragRotate: false,
      touchPitch: false,
      pitchWithRotate: false,
      locale: { 'Map.Title': label },
    });
    map.touchZoomRotate.disableRotation();
    map.keyboard.disableRotation();
    // Streets and tiles may fail to load; the map then goes without.
    map.on('error', () => undefined);
    map.setMissingStyleImageResolver(async picture => {
      const isName = /^(country|city) /.test(picture);
      const image = isName ? await drawName(picture, colors) : (await map.loadImage(picture)).data;
      const pixelRatio = isName ? nameSharpness : image.width / markerSize.unselected;
      if (!map.hasImage(picture)) map.addImage(picture, image, { pixelRatio });
    });
    map.setStyle(await mapGround(language, colors));
    await map.once('style.load');
    return new MapDrawing(map, colors);
  }

  private constructor(map: MapLibreMap, colors: MapColors) {
    this.#map = map;
    void map.once('load', () => {
      this.#isDrawn = true;
    });
    map.on('movestart', ({ originalEvent }) => {
      if (originalEvent) this.isMovedByUser = true;
      this.surface.toggleAttribute('data-moving', true);
    });
    map.on('moveend', () => this.surface.toggleAttribute('data-moving', false));
    map.addSource('marks', { type: 'geojson', data: nothing });
    map.addSource('user', { type: 'geojson', data: nothing });
    map.addLayer({
      id: 'user',
      type: 'circle',
      source: 'user',
      paint: {
        'circle-color': colors.user,
        'circle-radius': 7,
        'circle-stroke-color': colors.street,
        'circle-stroke-width': 3,
      },
    });
    map.addLayer({
      id: 'marks',
      type: 'symbol',
      source: 'marks',
      layout: {
        'icon-image': ['get', 'icon'],
        'icon-size': ['get', 'size'],
        'icon-anchor': 'bottom',
        'icon-allow-overlap': true,
        'icon-ignore-placement': true,
        // Southern marks cover northern ones, and the selected one covers all.
        'symbol-sort-key': ['get', 'order'],
      },
    });
  }

  /** Views in it move the map when they are dragged. It has the attribute "data-moving" while the map moves. */
  get surface(): HTMLElement {
    return this.#map.getCanvasContainer();
  }

  showMarks(marks: readonly Mark[]): void {
    this.#setPoints(
      'marks',
      marks.map(({ at, icon, isSelected }) => ({
        at,
        properties: {
          icon,
          size: isSelected ? markerSize.selected / markerSize.unselected : 1,
          order: isSelected ? 90 : -at.latitude,
        },
      })),
    );
  }

  showUser(position: Coordinates | null): void {
    this.#setPoints('user', position ? [{ at: position, properties: {} }] : []);
  }

  /** Moves until all positions can be seen, and the city around them. */
  fit(positions: readonly Coordinates[], insets: Insets): void {
    const bounds = positions.reduce((all, position) => all.extend(lngLat(position)), new LngLatBounds());
    const animate = this.#isDrawn;
    if (!bounds.isEmpty()) this.#map.fitBounds(bounds, { padding: insets, maxZoom: 11, linear: true, animate });
  }

  /** Brings a position into the middle of what can be seen. */
  moveTo(position: Coordinates, { left, right, top, bottom }: Insets, zoom = this.#map.getZoom()): void {
    const offset: [number, number] = [(left - right) / 2, (top - bottom) / 2];
    this.#map.easeTo({ center: lngLat(position), zoom, offset, animate: this.#isDrawn });
  }

  zoomIn = () => this.#map.zoomIn();
  zoomOut = () => this.#map.zoomOut();

  isVisible = (position: Coordinates): boolean => this.#map.getBounds().contains(lngLat(position));

  /** In pixels from the corner of the map. */
  pixelOf = (position: Coordinates): { x: number; y: number } => this.#map.project(lngLat(position));

  /** Calls back now and whenever the map has come to rest. */
  whenAtRest(place: () => void): () => void {
    place();
    const { unsubscribe } = this.#map.on('moveend', place);
    return unsubscribe;
  }

  /** Calls back whenever the map has come to rest with another size. */
  whenResized(show: () => void): () => void {
    const { unsubscribe } = this.#map.on('resize', () => void this.#map.once('moveend', show));
    return unsubscribe;
  }

  remove(): void {
    this.#map.remove();
  }

  #setPoints(source: string, points: { at: Coordinates; properties: Record<string, unknown> }[]): void {
    const features = points.map(({ at, properties }) => {
      return { type: 'Feature', properties, geometry: { type: 'Point', coordinates: lngLat(at) } } as const;
    });
    this.#map.getSource<GeoJSONSource>(source)?.setData({ type: 'FeatureCollection', features });
  }
}

const nothing: FeatureCollection = { type: 'FeatureCollection', features: [] };

/** A position beyond a pole or the date line has its place on the map, too. */
const lngLat = ({ latitude, longitude }: Coordinates): [number, number] => [
  ((((longitude + 180) % 360) + 360) % 360) - 180,
  Math.min(90, Math.max(-90, latitude)),
];
