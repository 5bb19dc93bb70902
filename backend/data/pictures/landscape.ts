/*
 * Composes a landscape with a car from a scene, a look and a format. It first works out the road's
 * height and the car's size, then paints from far to near: sky, sun, ridges, water, ground, road,
 * verge and car. Sizes are shares of the width, the road's height or the car's height, so the same
 * scene fits any format. Nothing is random: the seeds shift the waves, and equal input gives equal
 * text.
 */
import { type CarLook, drawCar } from './car.ts';
import { blend } from './colours.ts';

export interface Landscape {
  /**
   * The horizon colour also serves as the haze that pales the foot of each ridge and the far edge
   * of the road.
   */
  sky: [high: string, middle: string, horizon: string];
  /**
   * Here x is a share of the width, but y is a share of the road's height: 1 puts the sun on the
   * road line.
   */
  sun: { x: number; y: number; colour: string };
  /** From the farthest to the nearest: where each ridge stands and how high it rises, in shares of the height. */
  ridges: { at: number; rise: number; waves: number; colour: string; seed: number }[];
  /**
   * Without it the scene has neither the band of water nor the sun's glitter.
   */
  water?: string;
  ground: [far: string, near: string];
}

export interface Format {
  width: number;
  height: number;
  /** Where the car stands, from the left edge (0) to the right one (1). */
  carAt?: number;
  /** How long the car is, as a share of the width. */
  carLength?: number;
}

/** A calm landscape with a car on the road, drawn for any format. */
export function drawLandscape(scene: Landscape, car: CarLook, format: Format): string {
  const { sky, sun, ridges, water, ground } = scene;
  const { width, height, carAt = 0.46 } = format;
  const isTall = height > width;
  // The y of the road line: 1200 in a phone banner of 1000 by 2000, 660 in a tablet one of 1600 by
  // 1000.
  const road = height * (isTall ? 0.6 : 0.66);
  const carWidth = width * (format.carLength ?? (isTall ? 0.76 : 0.5));
  const carHeight = (carWidth * 230) / 600;
  // Shares out the space beside the car, so 0 and 1 both keep it whole inside the picture: (1600 -
  // 800) * 0.46 = 368 on a tablet.
  const carLeft = (width - carWidth) * carAt;
  const haze = sky[2];
  // The car's ground, at 200 of 230 in its box, lands 0.1 of its height below the road line. The
  // surface runs from 0.1 above that line to 0.32 below it, exactly where the verge begins.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">
<defs>
  <linearGradient id="sky" x2="0" y2="1">
    <stop offset="0" stop-color="${sky[0]}"/><stop offset=".55" stop-color="${sky[1]}"/><stop offset="1" stop-color="${sky[2]}"/>
  </linearGradient>
  <radialGradient id="sun">${glow(sun.colour)}</radialGradient>
  <linearGradient id="ground" x2="0" y2="1"><stop offset="0" stop-color="${ground[0]}"/><stop offset="1" stop-color="${ground[1]}"/></linearGradient>
  <linearGradient id="verge" x2="0" y2="1"><stop offset="0" stop-color="${blend(ground[0], ground[1], 0.2)}"/><stop offset="1" stop-color="${ground[1]}"/></linearGradient>
  <linearGradient id="road" x2="0" y2="1"><stop offset="0" stop-color="${blend('#5b6167', haze, 0.35)}"/><stop offset="1" stop-color="#3a3f45"/></linearGradient>
  ${ridges
    .map(
      ({ colour }, index) =>
        `<linearGradient id="ridge${index}" x2="0" y2="1"><stop offset="0" stop-color="${colour}"/><stop offset="1" stop-color="${blend(colour, haze, 0.55)}"/></linearGradient>`,
    )
    .join('')}
</defs>
<rect width="${width}" height="${road}" fill="url(#sky)"/>
<circle cx="${sun.x * width}" cy="${sun.y * road}" r="${height * 0.32}" fill="url(#sun)"/>
${ridges.map((ridge, index) => `<path d="${ridgeLine(ridge, width, road)}" fill="url(#ridge${index})"/>`).join('\n')}
${water ? `<rect y="${road * 0.8}" width="${width}" height="${road * 0.2}" fill="${water}"/>${glitter(width, road, sun)}` : ''}
<path d="M0,${road * 0.955} Q${width * 0.4},${road * 0.93} ${width},${road * 0.965} V${height} H0Z" fill="url(#ground)"/>
<rect y="${road - carHeight * 0.1}" width="${width}" height="${carHeight * 0.42}" fill="url(#road)"/>
<path d="M0,${road + carHeight * 0.24} H${width}" stroke="#f3efe4" stroke-opacity=".55" stroke-width="${carHeight * 0.012}" stroke-dasharray="${carHeight * 0.5} ${carHeight * 0.4}"/>
<path d="M0,${road - carHeight * 0.085} H${width}" stroke="#f3efe4" stroke-opacity=".4" stroke-width="${carHeight * 0.01}"/>
${verge(scene, width, height, road + carHeight * 0.32)}
<svg x="${carLeft}" y="${road + carHeight * 0.1 - (carHeight * 200) / 230}" width="${carWidth}" height="${carHeight}" viewBox="0 0 600 230">${drawCar(car)}</svg>
</svg>`;
}

/** Three waves of different length make a ridge that does not repeat itself. */
function ridgeLine({ at, rise, waves, seed }: Landscape['ridges'][number], width: number, road: number): string {
  const steps = 60;
  const points = Array.from({ length: steps + 1 }, (_, step) => {
    // A picture narrower than its road is high gets 0.6 of the waves, so that the hills are not
    // squeezed together.
    const turn = (step / steps) * Math.PI * 2 * waves * (width > road ? 1 : 0.6);
    // The weights add up to 0.95, so the ridge stays between its foot and its full rise. With at
    // 0.8, rise 0.2 and a wave of 0, the point lies at 0.7 of the road's height.
    const wave =
      Math.sin(turn + seed) * 0.55 + Math.sin(turn * 2.3 + seed * 1.7) * 0.3 + Math.sin(turn * 5.1 + seed * 3) * 0.1;
    return `${((step / steps) * width).toFixed(1)},${(road * (at - rise * (wave + 1) * 0.5)).toFixed(1)}`;
  });
  return `M0,${road} L${points.join(' L')} L${width},${road}Z`;
}

/** The near side of the road falls away in soft folds, each darker than the one behind it. */
function verge({ ground }: Landscape, width: number, height: number, top: number): string {
  const depth = height - top;
  // The folds overlap down to the lower edge, so their opacity adds up: one covers 34 percent, all
  // three about 71.
  const folds = [0.16, 0.4, 0.68].map((share, index) => {
    const y = top + depth * share;
    // The sign alternates, so neighbouring folds tilt in opposite directions.
    const swing = depth * 0.08 * (index % 2 ? 1 : -1);
    return `<path d="M0,${y + swing} C${width * 0.3},${y - swing * 1.6} ${width * 0.62},${y + swing * 2} ${width},${y - swing} V${height} H0Z" fill="${ground[1]}" fill-opacity=".34"/>`;
  });
  return `<rect y="${top}" width="${width}" height="${depth}" fill="url(#verge)"/>${folds.join('')}`;
}

/**
 * The steep drop between 0.07 and 0.1 forms the edge of the sun's disc, and the rest is a halo
 * that fades to nothing.
 */
const glow = (colour: string): string =>
  [
    [0, 1],
    [0.07, 0.95],
    [0.1, 0.5],
    [0.3, 0.24],
    [0.6, 0.07],
    [1, 0],
  ]
    .map(([offset, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`)
    .join('');

/** The sun's path on the water, wider towards the viewer. */
function glitter(width: number, road: number, sun: Landscape['sun']): string {
  return Array.from({ length: 14 }, (_, index) => {
    const reach = width * (0.012 + index * 0.006) * (index % 3 === 1 ? 0.55 : 1);
    const x = sun.x * width + Math.sin(index * 2.4) * reach * 0.5;
    // The rows run from 0.808 to about 0.93 of the road's height, inside the water and above the
    // edge of the ground.
    const y = road * (0.808 + index * 0.0095);
    return `<ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="${reach.toFixed(1)}" ry="${(road * 0.0022).toFixed(1)}" fill="${sun.colour}" fill-opacity=".55"/>`;
  }).join('');
}
