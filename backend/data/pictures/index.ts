import { drawFlag, flags } from './flags.ts';
import { drawIcon, icons } from './icons.ts';
import { drawLandscape, type Format } from './landscape.ts';
import { landscapes } from './landscapes.ts';
import { drawAccessories, drawCollection, drawOrders } from './store.ts';
import { drawCutOut, drawInStudio, looks } from './vehicles.ts';

/** The SVG text of "vehicles/tiravon-s.svg" and its like, or none when there is no such picture. */
export const drawPicture = (path: string): string | null => drawings.get(path.replace(/\.svg$/, ''))?.() ?? null;

const formats: Record<string, Format> = {
  phone: { width: 1000, height: 2000, carAt: 0.5 },
  tablet: { width: 1600, height: 1000 },
  'tablet-portrait': { width: 1200, height: 1600, carAt: 0.5 },
};

const families: Record<string, { scene: string; model: string }> = {
  stratavale: { scene: 'coast', model: 'stratavale-90' },
  tiravon: { scene: 'mountains', model: 'tiravon-s' },
  bastrel: { scene: 'dunes', model: 'bastrel-trail' },
  quenmoor: { scene: 'harbour', model: 'quenmoor-one' },
};

const drawings = new Map([
  ['store/accessories', drawAccessories],
  ['store/collection', drawCollection],
  ['store/orders', drawOrders],
]);

for (const [name, flag] of Object.entries(flags)) drawings.set(`flags/${name}`, () => drawFlag(flag));
for (const [name, lines] of Object.entries(icons)) drawings.set(`icons/${name}`, () => drawIcon(lines));
for (const [model, look] of Object.entries(looks)) {
  drawings.set(`models/${model}`, () => drawCutOut(look));
  drawings.set(`vehicles/${model}`, () => drawInStudio(look));
}
for (const [name, landscape] of Object.entries(landscapes)) {
  for (const [format, size] of Object.entries(formats)) {
    drawings.set(`banners/${name}-${format}`, () => drawLandscape(landscape, size));
  }
}
for (const [family, { scene, model }] of Object.entries(families)) {
  const [landscape, car] = [landscapes[scene], looks[model]];
  // The app writes the family's name across the middle.
  if (landscape && car) {
    drawings.set(`families/${family}`, () =>
      drawLandscape({ ...landscape, car }, { width: 1600, height: 640, carAt: 0.98 }),
    );
  }
}
