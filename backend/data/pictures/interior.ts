/*
 * Draws two views of a car's interior, the cockpit and the front seats, both tinted by one leather
 * colour. Each passes its definitions and shapes to inside, which supplies the canvas. The shapes
 * are layered from far to near: the dashboard covers the lower edge of the windscreen, and the
 * steering wheel covers the dashboard. The seat is drawn once around its own origin and used at
 * 450 and 1150, both 350 from the middle. The leather must be a #rrggbb colour, since lighter and
 * darker read it by position, and the fixed ids allow one interior per document.
 */
import { stops } from './car.ts';
import { darker, lighter } from './colours.ts';

/** What the driver sees, in leather of the given colour. */
export const drawCockpit = (leather: string): string =>
  inside(`
<defs>
  <linearGradient id="sky" x2="0" y2="1">${stops([0, '#8fa9bd'], [0.7, '#dfe4e2'], [1, '#f3e6d2'])}</linearGradient>
  <linearGradient id="dash" x2="0" y2="1">${stops([0, '#4a5158'], [0.25, '#2a2f34'], [1, '#14171a'])}</linearGradient>
  <linearGradient id="screen" x2="1" y2="1">${stops([0, '#1c2a36'], [0.5, '#0d151c'], [1, '#20303c'])}</linearGradient>
</defs>
<path d="M140,60 H1460 L1560,470 H40Z" fill="url(#sky)"/>
<path d="M60,400 C300,330 520,380 760,350 C1010,318 1300,372 1540,340 L1560,470 H40Z" fill="#8b9c9c"/>
<path d="M48,430 C400,392 900,420 1552,398 L1560,470 H40Z" fill="#62736f"/>
<path d="M0,0 H190 L70,470 H0Z M1600,0 H1410 L1530,470 H1600Z" fill="#24282c"/>
<path d="M0,0 H1600 V58 C1100,84 500,84 0,58Z" fill="#d8d3ca"/>
<rect x="690" y="70" width="220" height="62" rx="24" fill="#15181b"/><rect x="700" y="78" width="200" height="46" rx="18" fill="#9fb2bf"/>
<path d="M0,452 C380,398 1220,398 1600,452 V900 H0Z" fill="url(#dash)"/>
<path d="M0,560 C420,518 1180,518 1600,560 V640 C1180,596 420,596 0,640Z" fill="${leather}"/>
<path d="M0,560 C420,518 1180,518 1600,560" fill="none" stroke="${lighter(leather, 0.5)}" stroke-width="3" stroke-dasharray="14 9"/>
<path d="M0,654 C420,610 1180,610 1600,654" fill="none" stroke="#c9ced2" stroke-width="5"/>
<path d="M300,452 C640,424 900,424 1180,436 C1194,437 1200,446 1199,458 L1192,536 C900,516 640,516 306,540 C296,540 290,534 291,524 L288,468 C288,458 292,453 300,452Z" fill="url(#screen)" stroke="#3a444c" stroke-width="3"/>
<circle cx="420" cy="492" r="30" fill="none" stroke="#7fb6d6" stroke-width="4" stroke-dasharray="130 60"/>
<circle cx="560" cy="486" r="30" fill="none" stroke="#7fb6d6" stroke-width="4" stroke-dasharray="90 100"/>
<path d="M800,500 L880,462 L940,490 L1020,452 L1120,486" fill="none" stroke="#e0b074" stroke-width="5"/>
<path d="M640,900 L700,640 H900 L960,900Z" fill="${darker(leather, 0.35)}"/>
<path d="M700,700 H900 L918,780 H682Z" fill="#181c20"/><rect x="782" y="704" width="36" height="60" rx="16" fill="#c9ced2"/>
<g transform="translate(490 720)">
  <path d="M-40,30 C-120,20 -170,0 -196,-20 M40,30 C120,20 170,0 196,-20 M0,60 V200" stroke="#2c3237" stroke-width="46" fill="none"/>
  <ellipse rx="212" ry="206" fill="none" stroke="#15181b" stroke-width="36"/>
  <ellipse rx="212" ry="206" fill="none" stroke="${leather}" stroke-width="14"/>
  <ellipse rx="70" ry="58" cy="24" fill="#22272b" stroke="#c9ced2" stroke-width="4"/>
</g>`);

/** The front seats. */
export const drawSeats = (leather: string): string =>
  inside(`
<defs>
  <linearGradient id="cabin" x2="0" y2="1">${stops([0, '#c9ced0'], [0.45, '#6d757b'], [1, '#1d2226'])}</linearGradient>
  <linearGradient id="leather" x2="0" y2="1">${stops([0, lighter(leather, 0.28)], [0.5, leather], [1, darker(leather, 0.38)])}</linearGradient>
  <pattern id="quilt" width="46" height="46" patternUnits="userSpaceOnUse" patternTransform="rotate(45)">
    <path d="M0,0 H46 M0,0 V46" stroke="${darker(leather, 0.4)}" stroke-width="5"/><path d="M4,4 H46 M4,4 V46" stroke="${lighter(leather, 0.35)}" stroke-width="1.6"/>
  </pattern>
  <g id="seat">
    <path d="M-74,-330 C-84,-420 84,-420 74,-330 C78,-270 60,-250 0,-250 C-60,-250 -78,-270 -74,-330Z" fill="url(#leather)"/>
    <path d="M-22,-256 V-214 M22,-256 V-214" stroke="#b8bfc4" stroke-width="10"/>
    <path d="M-150,-190 C-120,-232 120,-232 150,-190 C196,-100 214,80 196,200 C120,232 -120,232 -196,200 C-214,80 -196,-100 -150,-190Z" fill="url(#leather)"/>
    <path d="M-92,-176 C-60,-196 60,-196 92,-176 C112,-80 120,60 112,176 C60,192 -60,192 -112,176 C-120,60 -112,-80 -92,-176Z" fill="url(#quilt)"/>
    <path d="M-214,206 C-130,168 130,168 214,206 C250,270 256,350 236,420 H-236 C-256,350 -250,270 -214,206Z" fill="url(#leather)"/>
    <path d="M-120,206 C-60,190 60,190 120,206 C140,270 146,350 140,420 H-140 C-146,350 -140,270 -120,206Z" fill="url(#quilt)"/>
  </g>
</defs>
<rect width="1600" height="900" fill="url(#cabin)"/>
<path d="M120,90 C500,50 1100,50 1480,90 L1520,360 C1100,330 500,330 80,360Z" fill="#dfe6ea" fill-opacity=".7"/>
<use href="#seat" x="450" y="490"/><use href="#seat" x="1150" y="490"/>
<path d="M716,900 L736,560 C740,536 860,536 864,560 L884,900Z" fill="#1c2125"/>
<path d="M738,570 C742,548 858,548 862,570 L868,690 H732Z" fill="url(#leather)"/>`);

/**
 * Content is placed as it is and must use absolute coordinates on the canvas of 1600 by 900. The
 * dark rectangle comes first, so a gap between the shapes shows the grey of the cockpit's pillars
 * and not a transparent hole. Shapes may run past the lower edge, where the picture cuts them off:
 * the steering wheel reaches 720 + 206 + 18 = 944, and the seats reach 490 + 420 = 910. Both
 * callers run after the module has loaded, which is why this constant can stand below them.
 */
const inside = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1600 900" width="1600" height="900"><rect width="1600" height="900" fill="#24282c"/>${content}</svg>`;
