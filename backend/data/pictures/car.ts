import { type Body, bodies } from './bodies.ts';
import { darker, lighter } from './colours.ts';

export interface CarLook {
  body: keyof typeof bodies;
  paint: string;
  /** What the paint mirrors: the light above the car. */
  sky?: string;
}

/** A car in profile, its nose to the right, in a box of 520 by 210 with the ground at 200. */
export function drawCar({ body, paint, sky = '#f4f7fa' }: CarLook): string {
  const shape: Body = bodies[body];
  const id = `${body}${paint.slice(1)}`;
  return `
<defs>
  <linearGradient id="paint${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${shape.top}" x2="0" y2="182">
    <stop offset="0" stop-color="${lighter(paint, 0.42)}"/>
    <stop offset=".28" stop-color="${lighter(paint, 0.12)}"/>
    <stop offset=".44" stop-color="${lighter(paint, 0.24)}"/>
    <stop offset=".56" stop-color="${paint}"/>
    <stop offset=".76" stop-color="${darker(paint, 0.36)}"/>
    <stop offset=".86" stop-color="${darker(paint, 0.16)}"/>
    <stop offset="1" stop-color="${darker(paint, 0.6)}"/>
  </linearGradient>
  <linearGradient id="ends${id}" x1="0" x2="1" y1="0" y2="0">
    <stop offset="0" stop-color="#05070a" stop-opacity=".5"/>
    <stop offset=".12" stop-color="#05070a" stop-opacity="0"/>
    <stop offset=".86" stop-color="#05070a" stop-opacity="0"/>
    <stop offset="1" stop-color="#05070a" stop-opacity=".42"/>
  </linearGradient>
  <linearGradient id="glass${id}" x1="0" x2=".25" y1="0" y2="1">
    <stop offset="0" stop-color="#5c6873"/>
    <stop offset=".45" stop-color="#27303a"/>
    <stop offset="1" stop-color="#11161c"/>
  </linearGradient>
  <radialGradient id="rim${id}" cx=".4" cy=".3" r=".8">
    <stop offset="0" stop-color="#f3f5f7"/>
    <stop offset=".6" stop-color="#a9b1b8"/>
    <stop offset="1" stop-color="#646c74"/>
  </radialGradient>
  <clipPath id="shell${id}"><path d="${shape.shell}"/></clipPath>
</defs>
<path d="M${shape.wheels[0] - 46},150 H${shape.wheels[1] + 52} L${shape.wheels[1] + 30},199 H${shape.wheels[0] - 26}Z" fill="#0d1013" fill-opacity=".82"/>
${shape.rails ? `<path d="${shape.rails}" fill="none" stroke="#8d969e" stroke-width="3" stroke-linecap="round"/>` : ''}
<path d="${shape.shell}" fill="url(#paint${id})"/>
<g clip-path="url(#shell${id})">
  <path d="${shape.shell}" fill="url(#ends${id})"/>
  <path d="${shape.sill}" fill="#14181c"/>
  <path d="${shape.shoulder}" fill="none" stroke="${sky}" stroke-opacity=".65" stroke-width="1.3"/>
  <path d="${shape.crease}" fill="none" stroke="${sky}" stroke-opacity=".28" stroke-width="2.4"/>
  ${shape.wheels.map(x => `<circle cx="${x}" cy="${200 - shape.wheelRadius}" r="${shape.wheelRadius + 5}" fill="#0b0d10"/>`).join('')}
</g>
<path d="${shape.glass}" fill="url(#glass${id})" stroke="#dfe4e8" stroke-opacity=".75" stroke-width="1.1"/>
<path d="${shape.pillars}" stroke="#0d1014" stroke-width="4.5" fill="none"/>
<path d="${shape.doors}" stroke="${darker(paint, 0.75)}" stroke-opacity=".7" stroke-width=".9" fill="none"/>
<path d="${shape.handles}" stroke="${lighter(paint, 0.55)}" stroke-width="2" stroke-linecap="round" fill="none"/>
<path d="${shape.headlight}" fill="#eef6fb" stroke="#7f8b95" stroke-width=".6"/>
<path d="${shape.taillight}" fill="#b3202c"/>
<path d="${shape.mirror}" fill="${darker(paint, 0.25)}"/>
${shape.wheels.map(x => wheel(x, shape, id)).join('')}`;
}

function wheel(x: number, { wheelRadius, spokes }: Body, id: string): string {
  const rim = wheelRadius * 0.74;
  const spoke = `M-1.9,-5 L-2.9,${-rim + 1.5} L2.9,${-rim + 1.5} L1.9,-5Z`;
  const turns = Array.from({ length: spokes }, (_, index) => (360 / spokes) * index);
  return `
<g transform="translate(${x} ${200 - wheelRadius})">
  <circle r="${wheelRadius}" fill="#15181b"/>
  <circle r="${wheelRadius - 1.6}" fill="none" stroke="#2d3236" stroke-width="1"/>
  <circle r="${rim}" fill="#1f2429"/>
  <circle r="${rim * 0.62}" fill="#3a4147"/>
  ${turns.map(turn => `<path d="${spoke}" transform="rotate(${turn})" fill="url(#rim${id})"/>`).join('')}
  <circle r="${rim}" fill="none" stroke="url(#rim${id})" stroke-width="2.2"/>
  <circle r="5.6" fill="url(#rim${id})"/><circle r="2.4" fill="#3b4248"/>
</g>`;
}
