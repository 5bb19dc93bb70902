/*
 * Draws the front or the rear of a car as one half and mirrors it. The half is laid out to the
 * right of x = 0, with heights taken from the body's roof, belt and sill, and receives the lamps
 * of the chosen end. It is stored once among the definitions and used twice, the second time
 * flipped. The number plate is added afterwards across the middle.
 */
import { type Body, bodies } from './bodies.ts';
import { type CarLook, stops } from './car.ts';
import { lighter, shaded } from './colours.ts';

/** The same car from the front or the rear, at the same scale, its middle at 300. */
export function drawCarEnd({ body, paint }: CarLook, end: 'front' | 'rear'): string {
  const shape: Body = bodies[body];
  const { roof, belt, sill } = shape.heights;
  // The end is part of the id, so the front, the rear and the side view of one car can share a
  // document.
  const id = `${end}${body}${paint.slice(1)}`;
  const shade = (share: number) => shaded(paint, share);
  const lamps = end === 'front' ? frontLamps(belt) : rearLamps(belt);
  // Shapes that meet the middle start at -.5, so the two halves overlap by one unit and show no
  // seam. The tyre comes first, behind the body, and ends at sill - 20 + 220 - sill = 200, the
  // same ground as in the side view.
  const half = `
<rect x="68" y="${sill - 20}" width="27" height="${220 - sill}" rx="6" fill="#15181b"/>
<path d="M86,${belt + 2} C90,${belt - 10} 104,${belt - 10} 108,${belt - 4} C109,${belt + 6} 96,${belt + 8} 88,${belt + 6}Z" fill="${shade(0.25)}"/>
<path d="M-.5,${roof} C40,${roof} 54,${roof + 2} 61,${roof + 10} L82,${belt - 2} C92,${belt + 6} 98,${belt + 18} 99,${belt + 34} L100,${sill - 26} C100,${sill - 8} 96,${sill + 1} 88,${sill + 2} H-.5Z" fill="url(#paint${id})"/>
<path d="M-.5,${roof + 8} C36,${roof + 8} 49,${roof + 9} 55,${roof + 16} L74,${belt - 2} C50,${belt + 4} 20,${belt + 5} -.5,${belt + 5}Z" fill="url(#glass${id})"/>
<path d="M40,${belt + 5} C52,${belt + 12} 58,${belt + 18} 60,${belt + 26}" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="1.2"/>
${lamps}
<path d="M-.5,${sill - 22} H60 L70,${sill - 8} L64,${sill - 2} H-.5Z" fill="#13171a"/>
<path d="M74,${sill - 24} L92,${sill - 28} L90,${sill - 12} L80,${sill - 8}Z" fill="#13171a"/>`;
  // The outer move to 300 makes x = 0 the mirror line, so the flip needs no offset of its own.
  return `
<defs>
  <linearGradient id="paint${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${roof}" x2="0" y2="${sill}">${stops(
    [0, lighter(paint, 0.5)],
    [(belt - roof) / (sill - roof), lighter(paint, 0.45)],
    [(belt - roof + 22) / (sill - roof), lighter(paint, 0.12)],
    [0.8, shade(0.22)],
    [1, shade(0.5)],
  )}</linearGradient>
  <linearGradient id="glass${id}" x2=".2" y2="1">${stops([0, '#87939d'], [0.5, '#35404a'], [1, '#12181e'])}</linearGradient>
  <radialGradient id="ground${id}">${stops([0, '#0c1014', 0.8], [0.7, '#0c1014', 0.5], [1, '#0c1014', 0])}</radialGradient>
  <g id="half${id}">${half}</g>
</defs>
<g transform="translate(300 0)">
  <ellipse cy="197" rx="122" ry="13" fill="url(#ground${id})"/>
  <use href="#half${id}"/><use href="#half${id}" transform="scale(-1 1)"/>
  <rect x="-26" y="${belt + 48}" width="52" height="11" rx="1.5" fill="#f4f5f5" stroke="#8b9298" stroke-width=".6"/>
</g>`;
}

/**
 * The three bars lie 6 apart inside the grille, which ends at belt + 46, just above the plate at
 * belt + 48.
 */
const frontLamps = (belt: number): string => `
<path d="M-.5,${belt + 22} H50 L54,${belt + 30} L48,${belt + 46} H-.5Z" fill="#14181c"/>
<path d="M0,${belt + 28} H50 M0,${belt + 34} H50 M0,${belt + 40} H48" stroke="#8c959c" stroke-width="1.1"/>
<path d="M57,${belt + 24} L90,${belt + 20} C94,${belt + 24} 96,${belt + 28} 96,${belt + 32} L60,${belt + 34}Z" fill="#39444d" stroke="#f6fbff" stroke-width="1.8"/>`;

/**
 * The red band starts at the middle, so its mirrored copy completes one strip across the whole
 * rear.
 */
const rearLamps = (belt: number): string => `
<path d="M-.5,${belt + 22} H94 L97,${belt + 32} L60,${belt + 30} L-.5,${belt + 27}Z" fill="#c01f2d" stroke="#7c0f1a" stroke-width=".6"/>
<path d="M0,${belt + 36} C40,${belt + 36} 70,${belt + 38} 92,${belt + 42}" fill="none" stroke="#05070a" stroke-opacity=".4"/>`;
