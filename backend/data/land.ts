import { createRequire } from 'node:module';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import type { Position } from './branchSites.ts';

/** Whether a place lies on land, off the shore: as the coast is, and as the app's simple map draws it. */
export function isOnLand([latitude, longitude]: Position): boolean {
  atlases ??= ['land-10m', 'land-50m'].map(shoresOf);
  const around: readonly Position[] = [-0.009, 0.009].flatMap(off => [
    [latitude + off, longitude],
    [latitude, longitude + off],
  ]);
  return atlases.every(shores => around.every(at => isWithin(shores, at)));
}

/** All shores in pieces, by the degrees of latitude that they touch: few of so many matter for a place. */
type Shores = { fromX: number; fromY: number; toX: number; toY: number }[][];

/** Read when first asked for: that takes a moment. */
let atlases: readonly Shores[] | undefined;

function shoresOf(atlas: string): Shores {
  const world: Topology<{ land: GeometryCollection }> = createRequire(import.meta.url)(`world-atlas/${atlas}.json`);
  const shores: Shores = Array.from({ length: 181 }, () => []);
  for (const { geometry } of feature(world, world.objects.land).features) {
    for (const points of geometry.type === 'MultiPolygon' ? geometry.coordinates.flat() : []) {
      points.reduce(([fromX = 0, fromY = 0], to) => {
        const [toX = 0, toY = 0] = to;
        for (let degree = degreeOf(Math.min(fromY, toY)); degree <= degreeOf(Math.max(fromY, toY)); degree++) {
          shores[degree]?.push({ fromX, fromY, toX, toY });
        }
        return to;
      });
    }
  }
  return shores;
}

/** From the South Pole. */
const degreeOf = (latitude: number): number => Math.floor(latitude + 90);

/** Whoever walks east from a place on land crosses an odd number of shores. */
function isWithin(shores: Shores, [latitude, longitude]: Position): boolean {
  const crossed = (shores[degreeOf(latitude)] ?? []).filter(
    ({ fromX, fromY, toX, toY }) =>
      fromY > latitude !== toY > latitude && fromX + ((toX - fromX) * (latitude - fromY)) / (toY - fromY) > longitude,
  );
  return crossed.length % 2 === 1;
}
