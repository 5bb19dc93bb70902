/*
 * Draws three fixed pictures for the store, a wheel, a bag and a parcel, which take no brand or
 * other input. Each passes its shapes to inStudio, which supplies the background and the shadow
 * gradient they refer to.
 */
import { inStudio } from './vehicles.ts';

/**
 * The wheel reaches 440 + 300 = 740, so its shadow lies at 742. The rim ring follows the spokes to
 * cover their outer ends, and the hub covers the inner ones.
 */
export const drawAccessories = (): string => {
  // Angles in degrees, from 0 to 324. The 36 is 360 / 10 and has to change with the count.
  const spokes = Array.from({ length: 10 }, (_, index) => index * 36);
  return inStudio(`
<ellipse cx="800" cy="742" rx="300" ry="22" fill="url(#shadow)"/>
<defs><linearGradient id="metal" x2="1" y2="1"><stop offset="0" stop-color="#fafbfc"/><stop offset=".5" stop-color="#aab3ba"/><stop offset="1" stop-color="#6b747c"/></linearGradient></defs>
<g transform="translate(800 440)">
  <circle r="300" fill="#16191c"/><circle r="284" fill="none" stroke="#2c3136" stroke-width="6"/>
  <circle r="222" fill="#22272c"/><circle r="140" fill="#3a4148"/>
  ${spokes.map(turn => `<path d="M-13,-36 L-22,-214 L22,-214 L13,-36Z" transform="rotate(${turn})" fill="url(#metal)"/>`).join('')}
  <circle r="222" fill="none" stroke="url(#metal)" stroke-width="15"/>
  <circle r="42" fill="url(#metal)"/><circle r="20" fill="#3b4248"/>
</g>`);
};

/**
 * The handle is drawn before the body, which hides its ends at 372; the straps come after it.
 */
export const drawCollection = (): string =>
  inStudio(`
<ellipse cx="800" cy="716" rx="430" ry="24" fill="url(#shadow)"/>
<defs><linearGradient id="leather" x2="0" y2="1"><stop offset="0" stop-color="#a4754f"/><stop offset=".5" stop-color="#875a38"/><stop offset="1" stop-color="#5c3a22"/></linearGradient></defs>
<path d="M610,372 C610,210 990,210 990,372" fill="none" stroke="#5c3a22" stroke-width="24"/>
<path d="M450,420 C470,356 560,350 800,350 C1040,350 1130,356 1150,420 C1180,520 1186,620 1172,680 C1166,708 1146,716 1110,716 H490 C454,716 434,708 428,680 C414,620 420,520 450,420Z" fill="url(#leather)"/>
<path d="M462,410 C620,436 980,436 1138,410" fill="none" stroke="#e6c9a4" stroke-opacity=".55" stroke-width="4" stroke-dasharray="16 10"/>
<path d="M598,356 V714 M1002,356 V714" stroke="#4c2f1b" stroke-width="34"/>
<path d="M581,470 h34 v44 h-34Z M985,470 h34 v44 h-34Z" fill="none" stroke="#d9c58f" stroke-width="8"/>`);

/**
 * The three faces meet at 800,400. The tape bends at 934,369 and 968,361, on the edge between the
 * top and the right face.
 */
export const drawOrders = (): string =>
  inStudio(`
<ellipse cx="800" cy="712" rx="390" ry="24" fill="url(#shadow)"/>
<path d="M500,330 L800,400 V716 L500,630Z" fill="#b58f63"/>
<path d="M1100,330 L800,400 V716 L1100,630Z" fill="#96734c"/>
<path d="M500,330 L800,264 L1100,330 L800,400Z" fill="#d3b183"/>
<path d="M632,301 L934,369 V470 L968,462 V361 L668,293Z" fill="#f0e4cf" fill-opacity=".85"/>`);
