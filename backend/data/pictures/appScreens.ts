/*
 * Turns a car look into the SVG text of a phone with an app page on its glass. Each entry composes
 * markup from the small helpers below, in screen units of 600 by 1000, and hands it to onPhone for
 * the frame, the scaling and the clipping. Entries that show no car ignore the look. They can use
 * constants declared further down because they are functions, run after the module has loaded.
 */
import { type CarLook, drawCar, stops } from './car.ts';

/** A phone on a quiet ground that shows what a featured app can do, by app and page. */
export const appScreens: Record<string, (look: CarLook) => string> = {
  'remote-1': look =>
    onPhone(
      `${carAt(180, look)}${ring(590)}<path d="M264,592 v-14 a36,36 0 0 1 72,0 v14 M252,592 h96 v66 h-96Z" ${line}/>`,
    ),
  'remote-2': look =>
    onPhone(`${carAt(590, look)}${ring(330)}
    <text x="306" y="358" text-anchor="middle" font-size="84" font-weight="300" fill="#2b3036">21°</text>
    <path d="M176,330 a124,124 0 1 1 212,88" fill="none" stroke="#c98a4b" stroke-width="12" stroke-linecap="round"/>`),
  'virava-1': look =>
    onPhone(`${carAt(290, look)}
    ${[
      [130, 432],
      [300, 376],
      [470, 432],
    ]
      .map(
        ([x, y]) =>
          `<circle cx="${x}" cy="${y}" r="22" fill="#fff" stroke="#2b3036" stroke-width="5"/><circle cx="${x}" cy="${y}" r="7" fill="#2b3036"/>`,
      )
      .join('')}
    <rect x="70" y="590" width="460" height="150" rx="24" fill="#fff"/>${lines(110, 640, 300, 380)}`),
  'virava-2': () =>
    onPhone(
      [170, 350, 530, 710]
        .map(
          y =>
            `<rect x="60" y="${y}" width="480" height="150" rx="24" fill="#fff"/><rect x="84" y="${y + 24}" width="132" height="102" rx="16" fill="#cfd6db"/><path d="M138,${y + 54} l30,21 -30,21Z" fill="#2b3036"/>${lines(244, y + 58, 250, 170)}`,
        )
        .join(''),
    ),
  'zovir-1': () =>
    onPhone(`${streets}
    <path d="M120,720 L210,520 L360,470 L430,280" fill="none" stroke="#2b3036" stroke-width="14" stroke-linejoin="round"/>
    <circle cx="120" cy="720" r="20" fill="#fff" stroke="#2b3036" stroke-width="10"/>${pin(430, 280)}`),
  'zovir-2': () =>
    onPhone(`${streets}
    <path d="M236,392 L432,330 L486,520 L290,584Z" fill="#c98a4b" fill-opacity=".35" stroke="#c98a4b" stroke-width="8"/>${pin(362, 450)}
    <rect x="70" y="690" width="460" height="130" rx="24" fill="#fff"/>${lines(110, 736, 260, 360)}`),
};

const line = 'fill="none" stroke="#2b3036" stroke-width="12" stroke-linejoin="round"';

/**
 * The scale of .8 turns the 600 by 1000 screen into 480 by 800 at 360,96, which leaves a rim of 12
 * inside the phone's body. The clip is scaled along with the group, so markup may run past the
 * screen's edges. The dark pill comes after the screen's content and therefore covers it. The
 * fixed ids allow one phone per document.
 */
const onPhone = (screen: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1200 900" width="1200" height="900" font-family="Arial, sans-serif">
<defs>
  <linearGradient id="ground" x2="0" y2="1">${stops([0, '#dde2e6'], [1, '#b7bfc6'])}</linearGradient>
  <linearGradient id="screen" x2="0" y2="1">${stops([0, '#f6f7f8'], [1, '#dfe4e8'])}</linearGradient>
  <clipPath id="glass"><rect width="600" height="1000" rx="56"/></clipPath>
</defs>
<rect width="1200" height="900" fill="url(#ground)"/>
<rect x="348" y="84" width="504" height="860" rx="62" fill="#1b1f23"/>
<g transform="translate(360 96) scale(.8)" clip-path="url(#glass)"><rect width="600" height="1010" fill="url(#screen)"/>${screen}
<rect x="230" y="24" width="140" height="30" rx="15" fill="#1b1f23"/></g>
</svg>`;

/**
 * The view box adds space above and below the car's own box. Its ground at 200 lands about 227
 * below y, so y = 180 puts the wheels near 407.
 */
const carAt = (y: number, look: CarLook): string =>
  `<svg x="40" y="${y}" width="520" height="292" viewBox="0 -62 600 337.5">${drawCar(look)}</svg>`;

/**
 * The centre is 10 below y: ring(590) is centred on 600, the middle of the padlock drawn from 542
 * to 658.
 */
const ring = (y: number): string =>
  `<circle cx="300" cy="${y + 10}" r="124" fill="#fff"/><circle cx="300" cy="${y + 10}" r="124" fill="none" stroke="#cfd6db" stroke-width="12"/>`;

/**
 * The second bar starts 36 below the first, so a card needs at least 50 of height under y.
 */
const lines = (x: number, y: number, first: number, second: number): string =>
  `<rect x="${x}" y="${y}" width="${first}" height="16" rx="8" fill="#2b3036"/><rect x="${x}" y="${y + 36}" width="${second}" height="14" rx="7" fill="#b7bfc6"/>`;

/**
 * The tip is at x,y and the head rises 130 above it, so a route's last point can be passed as it
 * is.
 */
const pin = (x: number, y: number): string =>
  `<path d="M${x},${y} c-60,-76 -52,-128 0,-130 c52,2 60,54 0,130Z" fill="#2b3036"/><circle cx="${x}" cy="${y - 80}" r="18" fill="#fff"/>`;

const streets =
  '<path d="M-20,300 L640,120 M-20,800 L640,560 M180,-20 L330,1020 M520,-20 L560,1020 M-20,560 L640,380" fill="none" stroke="#fff" stroke-width="22"/>';
