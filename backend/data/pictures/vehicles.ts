/*
 * Holds the look of each model and turns a look into a picture, either cut out or in a studio. A
 * side view comes from drawCar, and the ends of a car from drawCarEnd. The cut-out and the studio
 * picture use the same viewBox for the car, so it keeps its place in both. inStudio is also the
 * shared background for other drawings.
 */
import { type CarLook, drawCar, stops } from './car.ts';
import { drawCarEnd } from './carEnds.ts';

/**
 * Extends CarLook, so an entry of looks can go straight to the functions that draw a car.
 */
interface Look extends CarLook {
  leather: string;
}

/** How each model looks, by its key. */
export const looks = {
  talven: { body: 'suv', paint: '#27453b', spokes: 10, leather: '#a9784d' },
  aurin: { body: 'saloon', paint: '#59636c', spokes: 14, leather: '#dcd3c3' },
  corvane: { body: 'coupe', paint: '#1f4675', spokes: 5, leather: '#8a4b32' },
  ilyra: { body: 'crossover', paint: '#cdc7bb', spokes: 7, leather: '#6f7a80' },
  'stratavale-90': { body: 'suv', paint: '#2b3643', spokes: 14, leather: '#dcd3c3' },
  'stratavale-e': { body: 'suv', paint: '#bdb6a8', spokes: 7, leather: '#7b6a5a' },
  'tiravon-s': { body: 'coupe', paint: '#7d1f2a', spokes: 5, leather: '#3f4449' },
  'tiravon-e': { body: 'saloon', paint: '#56707f', spokes: 7, leather: '#c9b79c' },
  'bastrel-trail': { body: 'offroader', paint: '#59634f', spokes: 6, leather: '#9a6b42' },
  'bastrel-long': { body: 'offroader', paint: '#b3a078', spokes: 10, leather: '#4d4338' },
  'quenmoor-one': { body: 'crossover', paint: '#7f98a9', spokes: 6, leather: '#dcd3c3' },
} satisfies Record<string, Look>;

type View = 'right' | 'left' | 'front' | 'rear';

/** Without a background. The wheels of every car stand on the same line, and all cars have one scale. */
export const drawCutOut = (look: CarLook, view: View = 'right'): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 -62 600 337.5" width="1600" height="900">${drawView(look, view)}</svg>`;

function drawView(look: CarLook, view: View): string {
  // The enlargement leaves the point 300,200 where it is, since 1.2 × 300 - 60 = 300 and 1.2 × 200
  // - 40 = 200.
  if (view === 'front' || view === 'rear')
    return `<g transform="translate(-60 -40) scale(1.2)">${drawCarEnd(look, view)}</g>`;
  const car = drawCar(look);
  // There is one side drawing, facing right. For the left it is mirrored within the width of 600,
  // so x 100 lands at 500; without the shift it would fall outside the picture.
  return view === 'left' ? `<g transform="translate(600 0) scale(-1 1)">${car}</g>` : car;
}

/** In a bright studio. */
export const drawInStudio = (look: CarLook): string =>
  inStudio(`<svg x="100" y="60" width="1400" height="787.5" viewBox="0 -62 600 337.5">${drawCar(look)}</svg>`);

/**
 * Content is painted over the wall and the floor, which starts at 560. The ids wall, floor and
 * shadow are taken, so content must not define them again, but it may fill with shadow.
 */
export const inStudio = (
  content: string,
): string => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1600 900" width="1600" height="900">
<defs>
  <radialGradient id="wall" cx=".5" cy=".35" r=".8">${stops([0, '#fbfcfc'], [1, '#cfd6da'])}</radialGradient>
  <linearGradient id="floor" x2="0" y2="1">${stops([0, '#c3cbd0'], [0.35, '#dfe4e7'], [1, '#eef1f2'])}</linearGradient>
  <radialGradient id="shadow">${stops([0, '#1a2026', 0.7], [0.65, '#1a2026', 0.38], [1, '#1a2026', 0])}</radialGradient>
</defs>
<rect width="1600" height="900" fill="url(#wall)"/>
<rect y="560" width="1600" height="340" fill="url(#floor)"/>${content}
</svg>`;
