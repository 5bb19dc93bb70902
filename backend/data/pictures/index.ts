/*
 * Keeps a map from picture paths to functions that draw them, and answers a request by calling the
 * matching one. The loops fill the map once, while the module loads, by combining the tables of
 * flags, icons, looks, products and scenes. A picture is drawn anew on each request, and nothing
 * is cached. A path that no loop registered gives null.
 */
import type { Brand } from '../brand.ts';
import { type Topic, videoCode, videoTopics } from '../videos.ts';
import { appScreens } from './appScreens.ts';
import { drawFlag, flags } from './flags.ts';
import { drawIcon, icons } from './icons.ts';
import { drawCockpit, drawSeats } from './interior.ts';
import { drawLandscape, type Format } from './landscape.ts';
import { landscapes } from './landscapes.ts';
import { drawProduct, productLines } from './products.ts';
import { drawCardBack, drawCardFront } from './registrationCard.ts';
import { drawAccessories, drawCollection, drawOrders } from './store.ts';
import { drawCutOut, drawInStudio, looks } from './vehicles.ts';

/** The SVG text of "models/tiravon-s.svg" and its like, or none when there is no such picture. */
export const drawPicture = (path: string): string | null => drawings.get(path.replace(/\.svg$/, ''))?.() ?? null;

/**
 * Keys carry no .svg ending, and setting a key again silently replaces the earlier drawing.
 */
const drawings = new Map<string, () => string>();

for (const [name, flag] of Object.entries(flags)) drawings.set(`flags/${name}`, () => drawFlag(flag));
for (const [name, lines] of Object.entries(icons)) drawings.set(`icons/${name}`, () => drawIcon(lines));
// Each look gives six pictures: the cut-out, three views and two interiors. The interiors depend
// on the leather alone.
for (const [model, look] of Object.entries(looks)) {
  drawings.set(`models/${model}`, () => drawCutOut(look));
  for (const view of ['left', 'front', 'rear'] as const) {
    drawings.set(`gallery/${view}/${model}`, () => drawCutOut(look, view));
  }
  drawings.set(`gallery/cockpit/${model}`, () => drawCockpit(look.leather));
  drawings.set(`gallery/seats/${model}`, () => drawSeats(look.leather));
}

type Model = keyof typeof looks;
type Scene = keyof typeof landscapes;

/**
 * The keys end the banner paths. The tablet leaves carAt out and so gets the default of
 * drawLandscape, a little left of the middle.
 */
const formats: Record<string, Format> = {
  phone: { width: 1000, height: 2000, carAt: 0.5 },
  tablet: { width: 1600, height: 1000 },
  'tablet-portrait': { width: 1200, height: 1600, carAt: 0.5 },
};

/**
 * A banner's path names its scene and not its model, so a scene may appear once per brand: a
 * second one would replace the first.
 */
const brands: Record<Brand, { banners: [Scene, Model][]; newest: Model; approved: Model }> = {
  vesmar: {
    banners: [
      ['coast', 'aurin'],
      ['dunes', 'talven'],
      ['mountains', 'corvane'],
    ],
    newest: 'ilyra',
    approved: 'talven',
  },
  quenmoor: {
    banners: [
      ['coast', 'stratavale-90'],
      ['dunes', 'bastrel-trail'],
      ['mountains', 'tiravon-s'],
    ],
    newest: 'quenmoor-one',
    approved: 'stratavale-90',
  },
};

// The type of the table above demands an entry for every brand, but this list is written by hand
// and has to be extended with it.
for (const brand of ['vesmar', 'quenmoor'] as const) {
  const { banners, newest, approved } = brands[brand];
  drawings.set(`cards/${brand}/front`, () => drawCardFront(brand));
  drawings.set(`cards/${brand}/back`, () => drawCardBack(brand));
  drawings.set(`store/${brand}/new`, () => drawInStudio(looks[newest]));
  drawings.set(`store/${brand}/approved`, () => drawInStudio(looks[approved]));
  // Drawings that need no arguments are stored directly, and both brands share them.
  drawings.set(`store/${brand}/accessories`, drawAccessories);
  drawings.set(`store/${brand}/collection`, drawCollection);
  drawings.set(`store/${brand}/orders`, drawOrders);
  for (const [product, lines] of Object.entries(productLines)) {
    for (const view of ['whole', 'detail'] as const) {
      drawings.set(`products/${brand}/${product}-${view}`, () => drawProduct(brand, lines, view));
    }
  }
  for (const [screen, draw] of Object.entries(appScreens)) {
    drawings.set(`apps/${brand}/${screen}`, () => draw(looks[newest]));
  }
  const film: Format = { width: 960, height: 720, carAt: 0.5 };
  // The type demands a still for each topic, so a new topic does not compile until it has one.
  const stills: Record<Topic, () => string> = {
    firstLook: () => drawLandscape(landscapes.coast, looks[newest], film),
    drivingModes: () => drawLandscape(landscapes.dunes, looks[approved], film),
    charging: () => drawLandscape(landscapes.harbour, looks[newest], film),
    phone: () => drawCockpit(looks[approved].leather),
    addVehicle: () => drawCardFront(brand),
    bookService: drawAccessories,
  };
  for (const topic of videoTopics) drawings.set(`videos/${brand}/${videoCode(topic)}`, stills[topic]);
  for (const [scene, model] of banners) {
    // Three banners in three formats make nine paths per brand, such as
    // banners/vesmar/coast-tablet-portrait.
    for (const [format, size] of Object.entries(formats)) {
      drawings.set(`banners/${brand}/${scene}-${format}`, () => drawLandscape(landscapes[scene], looks[model], size));
    }
  }
}

const families: Record<string, [Scene, Model]> = {
  stratavale: ['coast', 'stratavale-90'],
  tiravon: ['mountains', 'tiravon-s'],
  bastrel: ['dunes', 'bastrel-trail'],
  quenmoor: ['harbour', 'quenmoor-one'],
};

// The car is 0.4 * 1600 = 640 long and starts at (1600 - 640) * 0.95 = 912, which keeps the left
// half of the picture free.
for (const [family, [scene, model]] of Object.entries(families)) {
  // The app writes the family's name into the sky.
  drawings.set(`families/${family}`, () =>
    drawLandscape(landscapes[scene], looks[model], { width: 1600, height: 640, carAt: 0.95, carLength: 0.4 }),
  );
}
