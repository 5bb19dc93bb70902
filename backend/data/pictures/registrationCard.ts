/*
 * Draws both sides of a vehicle registration card as SVG. The front and the back fill in their own
 * entries, and onCard puts them on the same background. Chassis number, model year and drawn car
 * all derive from the accepted chassis number of the brand, so the two sides agree with each
 * other.
 */
import { addDays, format } from 'date-fns';
import { type Brand, brandNames } from '../brand.ts';
import { chassisNumbers } from '../chassisNumbers.ts';
import { type Model, modelByChassisNumber } from '../models.ts';
import { drawCar } from './car.ts';
import { looks } from './vehicles.ts';

/** To photograph when a vehicle is added: the card of one that nobody has registered yet. */
export const drawCardFront = (brand: Brand): string =>
  onCard(`
<text x="48" y="76" font-size="34" font-weight="700">VEHICLE REGISTRATION CARD</text>
<text x="48" y="108" font-size="19" fill="#52606b">Licensing Authority · Private vehicle</text>
${entry(48, 180, 'Plate', 'F 20317')}
${entry(260, 180, 'Place of issue', 'Dubai')}
${entry(48, 262, 'Owner', 'Nino Beridze')}
${entry(48, 344, 'Expires', inDays(323))}
${entry(260, 344, 'Insurance until', inDays(353))}
${chassisNumber(brand, 456)}
<svg x="500" y="130" width="320" height="180" viewBox="0 -62 600 337.5">${drawCar(lookOf(modelOnCard(brand)))}</svg>`);

/**
 * Takes the year from the same model that the front draws, while seats, weights and engine number
 * are fixed text for both brands.
 */
export const drawCardBack = (brand: Brand): string =>
  onCard(`
${entry(48, 84, 'Make', brandNames[brand])}
${entry(300, 84, 'Model year', String(modelOnCard(brand).year))}
${entry(552, 84, 'Seats', '5')}
${entry(48, 166, 'Empty weight', '2 180 kg')}
${entry(300, 166, 'Gross weight', '2 890 kg')}
${entry(552, 166, 'Engine no.', 'P3 204 771')}
${chassisNumber(brand, 290)}
<g fill="#1d262d">${bars()}</g>
<text x="48" y="500" font-size="17" fill="#52606b">This card belongs in the vehicle. If found, please hand it to any police station.</text>`);

/**
 * Counts from the moment of drawing, so the card is still valid whenever it is made, and its text
 * differs from day to day.
 */
const inDays = (days: number): string => format(addDays(new Date(), days), 'd MMM yyyy');

/**
 * Looks the model up by the number printed on the card, which keeps the picture and the year in
 * step with it.
 */
const modelOnCard = (brand: Brand): Model => modelByChassisNumber(brand, chassisNumbers(brand).accepted);
/**
 * The cast hides a missing key from the compiler: a model without an entry in looks would give
 * undefined here.
 */
const lookOf = ({ key }: Model) => looks[key as keyof typeof looks];

/**
 * Content is laid out in 856 by 540 units and shown at one and a half times that size. It comes
 * last, above the wavy lines.
 */
const onCard = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 856 540" width="1284" height="810" font-family="Arial, sans-serif" fill="#1d262d">
<defs><linearGradient id="card" x2="1" y2="1"><stop offset="0" stop-color="#f4f8f6"/><stop offset=".55" stop-color="#dce9e6"/><stop offset="1" stop-color="#f3ead9"/></linearGradient></defs>
<rect width="856" height="540" rx="30" fill="url(#card)"/>
<g fill="none" stroke="#6f9c95" stroke-opacity=".22">${Array.from({ length: 12 }, (_, index) => `<path d="M0,${40 + index * 42} C220,${index * 42 - 30} 560,${index * 42 + 120} 856,${20 + index * 42}"/>`).join('')}</g>
${content}
</svg>`;

/**
 * y is the baseline of the label; the value follows 30 lower, so 180 puts it at 210.
 */
const entry = (x: number, y: number, label: string, value: string): string =>
  `<text x="${x}" y="${y}" font-size="17" fill="#52606b">${label}</text><text x="${x}" y="${y + 30}" font-size="26" font-weight="700">${value}</text>`;

/**
 * Here y lies between label and number: 456 gives 422 and 464.
 */
const chassisNumber = (brand: Brand, y: number): string =>
  `<text x="48" y="${y - 34}" font-size="17" fill="#52606b">Chassis no.</text><text x="48" y="${y + 8}" font-size="44" font-weight="700" font-family="DejaVu Sans Mono, Consolas, monospace" letter-spacing="3">${chassisNumbers(brand).accepted}</text>`;

/**
 * A pattern that encodes nothing. The widths repeat as 2, 4.8, 7.6, 3.4 and 6.2, all below the
 * step of 10, so the bars never touch.
 */
const bars = (): string =>
  Array.from(
    { length: 76 },
    (_, index) => `<rect x="${48 + index * 10}" y="350" width="${2 + ((index * 7) % 5) * 1.4}" height="100"/>`,
  ).join('');
