import type { FeatureCollection, Geometry, Position } from 'geojson';
import type { AddProtocolAction } from 'maplibre-gl';

/** In pixels, as sharp as the screen. Large ones hold up a map that moves. */
const tileSize = devicePixelRatio > 1 ? 1024 : 512;

/** The line between land and water, in parts of the world map. */
interface Shore {
  points: readonly (readonly [x: number, y: number])[];
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/**
 * Paints the water around the land, in tiles that are clear where the land is. The map's own filling would miss whole
 * tiles along some coasts, since the sea is one shape with thousands of holes.
 */
export function seaPainter(land: FeatureCollection<Geometry>, color: string): AddProtocolAction {
  const shores = land.features.flatMap(({ geometry }) => {
    if (geometry.type === 'Polygon') return geometry.coordinates.map(shoreOf);
    return geometry.type === 'MultiPolygon' ? geometry.coordinates.flat().map(shoreOf) : [];
  });
  return async ({ url }) => {
    const [zoom = 0, column = 0, row = 0] = (url.match(/\d+/g) ?? []).map(Number);
    const tiles = 2 ** zoom;
    const canvas = new OffscreenCanvas(tileSize, tileSize);
    const brush = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D;
    brush.fillStyle = color;
    brush.fillRect(0, 0, tileSize, tileSize);
    for (const { points, left, right, top, bottom } of shores) {
      const isElsewhere =
        right * tiles < column || left * tiles > column + 1 || bottom * tiles < row || top * tiles > row + 1;
      if (isElsewhere) continue;
      for (const [index, [x, y]] of points.entries()) {
        brush[index ? 'lineTo' : 'moveTo']((x * tiles - column) * tileSize, (y * tiles - row) * tileSize);
      }
    }
    brush.globalCompositeOperation = 'destination-out';
    // A lake is a shore within a shore.
    brush.fill('evenodd');
    return { data: canvas.transferToImageBitmap() };
  };
}

function shoreOf(positions: readonly Position[]): Shore {
  const points = positions.map(placeOnMap);
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  return { points, left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
}

/** As all web maps do. */
function placeOnMap([longitude = 0, latitude = 0]: Position): [number, number] {
  const angle = (Math.max(-85.05, latitude) * Math.PI) / 180;
  return [longitude / 360 + 0.5, 0.5 - Math.asinh(Math.tan(angle)) / Math.PI / 2];
}
