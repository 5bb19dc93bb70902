/*
 * Draws the side view of a car by filling the paths of its body with gradients derived from the
 * paint. The body's heights become gradient offsets, then the layers are stacked from the shadow
 * up to the wheels, which drawWheel draws around their own centres. Both share one id, because the
 * wheels use the metal gradient that drawCar defines. The stops helper also serves the other
 * drawings.
 */
import { type Body, bodies } from './bodies.ts';
import { lighter, shaded } from './colours.ts';

export interface CarLook {
  body: keyof typeof bodies;
  /**
   * Six hex digits after a hash are required: the shading reads each channel by its position, and
   * the ids use everything after the hash.
   */
  paint: string;
  /** Of the wheels. Few of them are forked. */
  spokes: number;
}

/** A car from its right side with its shadow, in a box of 600 by 230 with the ground at 200. */
export function drawCar({ body, paint, spokes }: CarLook): string {
  const shape: Body = bodies[body];
  const { roof, belt, sill } = shape.heights;
  // Keeps the gradients of different cars apart within one document. The spokes are left out
  // because no definition depends on them.
  const id = `${body}${paint.slice(1)}`;
  // Maps a height to a gradient offset, 0 at the roof and 1 at the sill: with a roof at 40 and a
  // sill at 170, a belt at 92 gives 52 / 130 = 0.4. Offsets must not fall along the list, so belt
  // + 44 has to stay above sill - 26 in the picture.
  const at = (height: number) => (height - roof) / (sill - roof);
  const shade = (share: number) => shaded(paint, share);
  // A wheel's centre is one radius above the ground: a radius of 36 gives 164, so the tyre touches
  // 200.
  const arches = shape.wheels.map(x => ({ x, y: 200 - shape.wheelRadius }));
  // The car is centred in the 600: a length of 560 moves it by 20. The wheel arches are wider than
  // the wheels and are clipped to the shell, while the wheels come last and unclipped so that they
  // reach the ground.
  return `
<g transform="translate(${(600 - shape.length) / 2} 0)">
<defs>
  <linearGradient id="paint${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${roof}" x2="0" y2="${sill}">${stops(
    [0, lighter(paint, 0.55)],
    [0.14, lighter(paint, 0.16)],
    [at(belt), lighter(paint, 0.5)],
    [at(belt + 12), lighter(paint, 0.24)],
    [at(belt + 26), lighter(paint, 0.06)],
    [at(belt + 44), shade(0.2)],
    [at(sill - 26), shade(0.36)],
    [at(sill - 12), shade(0.16)],
    [1, shade(0.5)],
  )}</linearGradient>
  <linearGradient id="ends${id}">${stops(
    [0, shade(0.85), 0.75],
    [0.09, shade(0.7), 0.2],
    [0.2, shade(0.7), 0],
    [0.85, shade(0.7), 0],
    [1, shade(0.8), 0.6],
  )}</linearGradient>
  <linearGradient id="glass${id}" x2=".3" y2="1">${stops(
    [0, '#8b97a1'],
    [0.35, '#414c56'],
    [0.36, '#2a333c'],
    [1, '#0e1318'],
  )}</linearGradient>
  <linearGradient id="metal${id}" x2=".6" y2="1">${stops([0, '#fbfcfd'], [0.5, '#b3bac0'], [1, '#747d85'])}</linearGradient>
  <radialGradient id="ground${id}">${stops([0, '#0c1014', 0.8], [0.6, '#0c1014', 0.55], [0.85, '#0c1014', 0.16], [1, '#0c1014', 0])}</radialGradient>
  <clipPath id="shell${id}"><path d="${shape.shell}"/></clipPath>
  <filter id="soft${id}" x="-20%" y="-80%" width="140%" height="260%" color-interpolation-filters="sRGB"><feGaussianBlur stdDeviation="6"/></filter>
</defs>
<ellipse cx="${shape.length / 2}" cy="196" rx="${shape.length * 0.53}" ry="15" fill="url(#ground${id})"/>
<path d="${shape.shell}" fill="url(#paint${id})"/>
<g clip-path="url(#shell${id})">
  <path d="${shape.hollow}" fill="${shade(0.6)}" fill-opacity=".45" filter="url(#soft${id})"/>
  <path d="${shape.shoulder}" fill="none" stroke="#fff" stroke-opacity=".45" stroke-width="5" filter="url(#soft${id})"/>
  <path d="${shape.shoulder}" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width=".9"/>
  <path d="${shape.shell}" fill="url(#ends${id})"/>
  <rect y="${shape.cladding}" width="${shape.length}" height="60" fill="#15191d"/>
  ${arches.map(({ x, y }) => `<circle cx="${x}" cy="${y}" r="${shape.wheelRadius + shape.flare}" fill="#15191d"/><circle cx="${x}" cy="${y}" r="${shape.wheelRadius + 4}" fill="#07090b"/>`).join('')}
</g>
<path d="${shape.house}" fill="#0c0f12"/>
<path d="${shape.windows}" fill="url(#glass${id})"/>
<path d="${shape.pillars}" stroke="#0c0f12" stroke-width="5" fill="none"/>
<path d="${shape.belt}" stroke="url(#metal${id})" stroke-width="1.6" fill="none"/>
<path d="${shape.doors}" stroke="${shade(0.85)}" stroke-opacity=".7" stroke-width=".9" fill="none"/>
<path d="${shape.handles}" stroke="${lighter(paint, 0.5)}" stroke-width="2.2" stroke-linecap="round"/>
<path d="${shape.headlight}" fill="#39444d" stroke="#f6fbff" stroke-width="1.5" stroke-linejoin="round"/>
<path d="${shape.taillight}" fill="#c01f2d" stroke="#7c0f1a" stroke-width=".6"/>
<path d="${shape.mirror}" fill="${shade(0.3)}"/>
${arches.map(({ x, y }) => `<g transform="translate(${x} ${y})">${drawWheel(shape.wheelRadius, spokes, id)}</g>`).join('')}
</g>`;
}

export const stops = (...list: [offset: number, colour: string, opacity?: number][]): string =>
  list
    .map(
      ([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('');

function drawWheel(radius: number, spokes: number, id: string): string {
  const rim = radius * 0.79;
  // Below 8 spokes each one is forked by a notch that runs from the rim down to 0.42 of its
  // radius. From 8 on they are plain and narrow, which leaves gaps between them.
  const spoke =
    spokes < 8
      ? `M-3,-5 L-6.8,${-rim} H-3 L0,${-rim * 0.42} L3,${-rim} H6.8 L3,-5Z`
      : `M-1.5,-5 L-2.4,${-rim} H2.4 L1.5,-5Z`;
  // Five spokes stand at 0, 72, 144, 216 and 288 degrees. With none the list is empty and the
  // division never runs.
  const turns = Array.from({ length: spokes }, (_, index) => (360 / spokes) * index);
  return `
<circle r="${radius}" fill="#17191c"/>
<circle r="${radius - 2.6}" fill="none" stroke="#2e3236" stroke-width="1"/>
<circle r="${rim}" fill="#101316"/>
<circle r="${rim * 0.62}" fill="#474e54"/>
${turns.map(turn => `<path d="${spoke}" transform="rotate(${turn})" fill="url(#metal${id})"/>`).join('')}
<circle r="${rim}" fill="none" stroke="url(#metal${id})" stroke-width="1.8"/>
<circle r="5.4" fill="url(#metal${id})"/><circle r="3" fill="#2b3137"/>`;
}
