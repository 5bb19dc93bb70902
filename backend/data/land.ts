import { createRequire } from 'node:module';
import type { Position as Point } from 'geojson';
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

type Shore = readonly Point[];

/** Read when first asked for: that takes a moment. */
let atlases: readonly Shore[][] | undefined;

function shoresOf(atlas: string): Shore[] {
  const world: Topology<{ land: GeometryCollection }> = createRequire(import.meta.url)(`world-atlas/${atlas}.json`);
  return feature(world, world.objects.land).features.flatMap(({ geometry }) =>
    geometry.type === 'MultiPolygon' ? geometry.coordinates.flat() : [],
  );
}

/** Whoever walks east from a place on land crosses an odd number of shores. */
function isWithin(shores: readonly Shore[], [latitude, longitude]: Position): boolean {
  let isInside = false;
  for (const shore of shores) {
    for (let index = 1; index < shore.length; index++) {
      const [fromX = 0, fromY = 0] = shore[index - 1] ?? [];
      const [toX = 0, toY = 0] = shore[index] ?? [];
      if (fromY > latitude === toY > latitude) continue;
      const crossing = fromX + ((toX - fromX) * (latitude - fromY)) / (toY - fromY);
      if (crossing > longitude) isInside = !isInside;
    }
  }
  return isInside;
}
