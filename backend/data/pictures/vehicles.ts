import { type CarLook, drawCar } from './car.ts';

/** How each model is painted, by its key. */
export const looks = {
  'stratavale-90': { body: 'saloon', paint: '#2f3c48' },
  'stratavale-e': { body: 'saloon', paint: '#b9b2a4' },
  'tiravon-s': { body: 'coupe', paint: '#7d1f2a' },
  'tiravon-e': { body: 'coupe', paint: '#5d7688' },
  'bastrel-trail': { body: 'estate', paint: '#4c5646' },
  'bastrel-long': { body: 'estate', paint: '#a28e6d' },
  'quenmoor-one': { body: 'hatchback', paint: '#8fa6b5' },
  talven: { body: 'estate', paint: '#2b4a3f' },
  aurin: { body: 'saloon', paint: '#6d7479' },
  corvane: { body: 'coupe', paint: '#23497a' },
  ilyra: { body: 'hatchback', paint: '#c9c4ba' },
} satisfies Record<string, CarLook>;

export const drawCutOut = (look: CarLook): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 520 210" width="1040" height="420">${drawCar(look)}</svg>`;

/** In a bright studio, on a floor that mirrors it faintly. */
export const drawInStudio = (look: CarLook): string =>
  inStudio(`
<ellipse cx="800" cy="632" rx="600" ry="26" fill="url(#shadow)"/>
<svg x="215" y="183" width="1170" height="472.5" viewBox="0 0 520 210">${drawCar(look)}</svg>`);

export const inStudio = (
  content: string,
): string => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1600 900" width="1600" height="900">
<defs>
  <radialGradient id="wall" cx=".5" cy=".35" r=".8"><stop offset="0" stop-color="#fbfcfc"/><stop offset="1" stop-color="#cfd6da"/></radialGradient>
  <linearGradient id="floor" x2="0" y2="1"><stop offset="0" stop-color="#c3cbd0"/><stop offset=".35" stop-color="#dfe4e7"/><stop offset="1" stop-color="#eef1f2"/></linearGradient>
  <radialGradient id="shadow"><stop offset="0" stop-color="#1a2026" stop-opacity=".7"/><stop offset=".65" stop-color="#1a2026" stop-opacity=".38"/><stop offset="1" stop-color="#1a2026" stop-opacity="0"/></radialGradient>
</defs>
<rect width="1600" height="900" fill="url(#wall)"/>
<rect y="560" width="1600" height="340" fill="url(#floor)"/>${content}
</svg>`;
