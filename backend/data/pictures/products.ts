/*
 * Draws the goods of the store as SVG. A drawing in productLines is a bare fragment around an
 * origin in the middle, and names materials by class, such as cloth or steel, instead of fixing
 * their colours. drawProduct supplies the gradients and style rules for those classes in the
 * colours of the brand, places the fragment over a shadow and hands it to inStudio for the
 * background, so one fragment serves both brands. The helpers spokes, wheel, shirt and mat must
 * stand above productLines, because its entries call them while the module loads; materials is
 * first needed when a picture is drawn.
 */
import type { Brand } from '../brand.ts';
import { darker, lighter } from './colours.ts';
import { inStudio } from './vehicles.ts';

/** The goods of the online store, as a whole or from close up. */
export function drawProduct(brand: Brand, lines: string, view: 'whole' | 'detail'): string {
  // The origin of the goods lands at x 800 and this y. For the whole view the ground line of 282
  // comes to 450 + 282 = 732, well inside the picture of 1600 by 900. For the detail it comes to
  // 520 + 2.1 × 282, about 1112, so the foot and the shadow fall below the edge. What stays
  // visible then runs from about -248 to 181 in height and 381 to either side, which cuts off both
  // ends of the roof box, drawn from -400 to 410. Goods whose interesting part lies near the
  // ground would lose it here.
  const [zoom, y] = view === 'whole' ? [1, 450] : [2.1, 520];
  // Each material name is used three times: as the id of a gradient, as a class that fills with
  // it, and as the class in the drawings. The gradient is measured on the box of the shape it
  // fills, so small and large parts both run from light at the upper left to dark at the bottom.
  // Style rules win over attributes on a shape, which is why wire sets neither colour nor width
  // and leaves them to each drawing. The shadow gradient comes from inStudio, and its ellipse
  // stands before the lines so that the goods cover it.
  return inStudio(`
<defs>${Object.entries(materials(brand))
    .map(
      ([name, colour]) =>
        `<linearGradient id="${name}" x2=".6" y2="1"><stop stop-color="${lighter(colour, 0.22)}"/><stop offset=".5" stop-color="${colour}"/><stop offset="1" stop-color="${darker(colour, 0.3)}"/></linearGradient>`,
    )
    .join('')}</defs>
<style>
  ${Object.keys(materials(brand))
    .map(name => `.${name}{fill:url(#${name})}`)
    .join('')}
  .seam{fill:none;stroke:#fff;stroke-opacity:.45;stroke-width:4;stroke-dasharray:14 9}
  .edge{fill:none;stroke:#14181b;stroke-opacity:.35;stroke-width:5}
  .wire{fill:none;stroke-linecap:round;stroke-linejoin:round}
</style>
<g transform="translate(800 ${y}) scale(${zoom})"><ellipse cy="282" rx="330" ry="20" fill="url(#shadow)"/>${lines}</g>`);
}

/**
 * Just cloth and leather depend on the brand; the other five colours are shared. A new key becomes
 * a gradient and a class without further work, but it must be valid as an id and a class name. It
 * must also differ from the ids wall, floor and shadow in inStudio, and from the classes seam,
 * edge and wire, or the two would mix. Renaming a key means changing the drawings too: the handle
 * of the mug even refers to the cloth gradient by its id, since a class would fill the line
 * instead of colouring its stroke.
 */
const materials = (brand: Brand) => ({
  ...(brand === 'vesmar' ? { cloth: '#35566b', leather: '#8a5b39' } : { cloth: '#2c4a3c', leather: '#6d3f28' }),
  rubber: '#2b3035',
  steel: '#b4bcc2',
  ivory: '#ece6da',
  red: '#b5382c',
  wood: '#d3a873',
});

/**
 * Repeats one piece of markup around the origin at equal angles. With a count of 10 the turns are
 * 0, 36, 72 and so on up to 324, so the last does not fall on the first again. The spoke has to be
 * drawn relative to the hub at 0,0, as the alloy wheel does with a spoke from -40 to -212, because
 * rotate turns about that point. To put such a wheel elsewhere, move a group around the result. A
 * count of 0 gives an empty string.
 */
const spokes = (count: number, spoke: string): string =>
  Array.from({ length: count }, (_, index) => `<g transform="rotate(${(index * 360) / count})">${spoke}</g>`).join('');

/**
 * A plain wheel for the toy cars, placed by its centre, unlike spokes, which needs the hub at the
 * origin. The steel disc has to follow the tyre, since later shapes paint over earlier ones. Its
 * radius is 0.55 of the tyre's, so a radius of 54 gives about 29.7 and one of 86 about 47.3. The
 * lowest point is y + radius: the ride-on car reaches 190 + 86 = 276, just above the ground, while
 * the model car reaches 204 and overlaps its wooden base, which begins at 190.
 */
const wheel = (x: number, y: number, radius: number): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" class="rubber"/><circle cx="${x}" cy="${y}" r="${radius * 0.55}" class="steel"/>`;

/**
 * The jacket, polo, T-shirt and hoodie share this one outline and differ in the length of the
 * sleeves and in the details. Details are complete SVG elements in the same coordinates, and they
 * are painted last, so collars, hoods and buttons lie on the cloth. They have to fit the body,
 * which spans -150 to 150 between the sleeves and ends at a hem of 270. Changing the outline
 * therefore moves the ground under the details of all four garments.
 */
const shirt = (sleeves: 'short' | 'long', details: string): string => {
  // The ends of the two sleeves, right and left as the viewer sees them. The outline runs
  // clockwise, down the right side and back up the left, so the right sleeve names its outer
  // corner first and the left one its inner corner first. For long sleeves that is 254,130 then
  // 180,155, and on the way back -180,155 then -254,130. With the same order on both sides, the
  // left cuff would cross itself. Long sleeves end at a height of 130 to 155, short ones already
  // at -85 to -45.
  const [right, left] =
    sleeves === 'long' ? ['L254,130 L180,155', 'L-180,155 L-254,130'] : ['L255,-85 L172,-45', 'L-172,-45 L-255,-85'];
  // The path starts at the left of the neck, dips through the neckline, goes over the right
  // shoulder at 190,-205 to the sleeve, and returns to the body under the arm at 150,-90. From
  // there it follows the side and the hem, then mirrors all this on the left until Z closes it.
  // The neckline is lowest in the middle, at about -224, which is why the front line of the jacket
  // begins at -222: higher up it would show above the cloth.
  return `<path class="cloth" d="M-90,-250 C-50,-215 50,-215 90,-250 L190,-205 ${right} L150,-90 V270 H-150 V-90 ${left} L-190,-205Z"/>${details}`;
};

/**
 * One mat centred on x, with a seam about 18 inside its edge. The material must be a key of
 * materials, as any other class would leave the mat in the default black. At 160 and -160 a pair
 * leaves a gap of 40 at the bottom, where each mat reaches 140 to either side. The grooves of the
 * rubber mats lie outside the moved group, so they add x themselves: the first row spans 180, and
 * each next one starts 4 further left and is 8 wider, 188, 196 and so on, to follow the widening
 * mat.
 */
const mat = (x: number, material: string): string =>
  `<g transform="translate(${x})"><path class="${material}" d="M-125,-190 Q0,-225 125,-190 L140,250 H-140Z"/><path class="seam" d="M-107,-172 Q0,-203 107,-172 L121,232 H-121Z"/></g>`;

/** Each stands on the ground at a height of 282, in the middle. */
export const productLines = {
  'roof-box':
    '<path class="rubber" d="M-400,80 Q-390,-70 -210,-90 H250 Q400,-70 410,80 Q400,150 300,160 H-300 Q-400,150 -400,80Z"/><path class="edge" d="M-400,80 H410" stroke="#fff"/><rect x="-230" y="160" width="60" height="122" class="steel"/><rect x="190" y="160" width="60" height="122" class="steel"/>',
  'roof-bars':
    '<g transform="rotate(-7)"><rect x="-380" y="-70" width="760" height="46" rx="23" class="steel"/><path class="rubber" d="M-350,-30 h90 l20,90 h-130Z M260,-30 h90 l20,90 h-130Z"/><rect x="-340" y="110" width="760" height="46" rx="23" class="steel"/><path class="rubber" d="M-310,150 h90 l20,90 h-130Z M300,150 h90 l20,90 h-130Z"/></g>',
  'bicycle-carrier':
    '<g class="wire" stroke="#2b3035" stroke-width="14"><circle cx="-210" cy="80" r="135"/><circle cx="210" cy="80" r="135"/><path stroke="#b5382c" stroke-width="18" d="M-210,80 L-110,-110 H110 L0,80 H-210 M0,80 L-110,-110 L-125,-150 M110,-110 L210,80 M110,-110 L95,-160 H150"/></g><rect x="-390" y="222" width="780" height="34" rx="16" class="steel"/>',
  'floor-mats': mat(-160, 'cloth') + mat(160, 'cloth'),
  'rubber-mats': [-160, 160]
    .map(
      x =>
        `${mat(x, 'rubber')}<path class="edge" stroke="#fff" d="M${x - 90},-110 h180 m-184,70 h188 m-192,70 h196 m-200,70 h204 m-208,70 h212"/>`,
    )
    .join(''),
  'boot-tray':
    '<path class="rubber" d="M-330,-90 H330 L410,250 H-410Z"/><path d="M-290,-60 H290 L350,200 H-350Z" fill="#1c2023"/><path class="edge" stroke="#fff" d="M-300,0 H300 M-315,70 H315 M-330,140 H330"/>',
  'alloy-wheel': `<g transform="translate(0 0)"><circle r="280" class="rubber"/><circle r="215" fill="#1d2225"/>${spokes(10, '<path class="steel" d="M-14,-40 L-26,-212 H26 L14,-40Z"/>')}<circle r="213" fill="none" stroke="#c9d0d5" stroke-width="14"/><circle r="46" class="steel"/></g>`,
  'wheel-locks': [-240, -80, 80, 240]
    .map(
      (x, index) =>
        `<g transform="translate(${x} ${index % 2 ? 40 : 120})"><path class="steel" d="M-60,-60 L0,-95 L60,-60 V40 H-60Z"/><rect x="-36" y="40" width="72" height="120" rx="8" class="steel"/><path class="edge" d="M-34,70 H34 M-34,95 H34 M-34,120 H34"/></g>`,
    )
    .join(''),
  'car-cover':
    '<path class="steel" d="M-420,270 Q-430,90 -300,70 Q-190,-90 20,-95 Q200,-95 280,50 Q430,70 420,270Z"/><path class="edge" d="M-300,70 Q-250,190 -290,270 M280,50 Q220,170 260,270 M-20,-92 Q-60,90 -10,270"/>',
  'sun-shade':
    '<path class="steel" d="M-390,210 Q-380,-60 -300,-130 Q0,-190 300,-130 Q380,-60 390,210 Q0,160 -390,210Z"/><path class="edge" d="M-240,-144 V185 M-80,-162 V172 M80,-162 V172 M240,-144 V185"/>',
  'dash-camera':
    '<rect x="-55" y="-230" width="110" height="120" rx="14" class="rubber"/><rect x="-250" y="-130" width="500" height="300" rx="60" class="rubber"/><circle cy="20" r="112" class="steel"/><circle cy="20" r="88" fill="#101418"/><circle cx="-26" cy="-8" r="26" fill="#6d8ea6"/><circle cx="190" cy="-70" r="12" fill="#d8463a"/>',
  'charging-cable':
    '<g class="wire" stroke="#2b3035" stroke-width="30"><circle r="190" cy="30"/><circle r="150" cy="30"/><path d="M-190,30 Q-230,250 -330,220 M150,30 Q230,230 320,190"/></g><rect x="-430" y="150" width="150" height="110" rx="30" class="cloth"/><rect x="270" y="130" width="150" height="110" rx="30" class="cloth"/>',
  'wall-charger':
    '<rect x="-170" y="-280" width="340" height="430" rx="60" class="ivory"/><rect x="-110" y="-220" width="220" height="150" rx="26" class="rubber"/><path d="M12,-200 L-42,-135 H-6 L-16,-90 L40,-160 H4Z" fill="#7fd1a4"/><path class="wire" stroke="#2b3035" stroke-width="24" d="M0,150 Q0,262 130,250 T250,90 V-30"/><rect x="215" y="-110" width="70" height="100" rx="20" class="rubber"/>',
  'tow-bar':
    '<path class="rubber" d="M-400,60 H150 V150 H-400Z"/><path class="wire" stroke="#5c656c" stroke-width="60" d="M130,105 H230 Q300,105 300,20 V-60"/><circle cx="300" cy="-110" r="72" class="steel"/><path class="rubber" d="M-330,150 h120 v132 h-120Z M0,150 h90 v132 h-90Z"/>',
  'oil-kit':
    '<path class="cloth" d="M-180,-170 Q-180,-230 -110,-230 H30 L60,-190 H140 Q190,-190 190,-130 V270 H-180Z"/><rect x="-130" y="-282" width="120" height="56" rx="12" class="rubber"/><path d="M70,-140 h70 v150 h-70Z" fill="#dfe4e7"/><rect x="-140" y="20" width="290" height="190" rx="12" class="ivory"/><path d="M0,55 Q58,125 0,165 Q-58,125 0,55Z" fill="#c99a3b"/>',
  'child-seat':
    '<path class="rubber" d="M-210,-190 Q-200,-290 0,-290 Q200,-290 210,-190 L240,180 Q240,270 150,270 H-150 Q-240,270 -240,180Z"/><path class="cloth" d="M-140,-180 Q-130,-240 0,-240 Q130,-240 140,-180 L160,120 H-160Z"/><path class="ivory" d="M-175,110 Q0,70 175,110 L160,220 Q0,250 -160,220Z"/><path class="wire" stroke="#14181b" stroke-width="24" d="M-70,-160 L-40,90 M70,-160 L40,90"/><rect x="-46" y="76" width="92" height="70" rx="16" class="red"/>',
  'seat-organiser':
    '<path class="rubber" d="M-190,-260 H190 L210,270 H-210Z"/><rect x="-140" y="-210" width="280" height="190" rx="14" fill="#11161a" stroke="#5c656c" stroke-width="8"/><path class="cloth" d="M-180,30 H-10 V230 H-180Z M10,30 H180 V230 H10Z"/><path class="seam" d="M-165,60 H-25 M25,60 H165"/>',
  'cool-box':
    '<rect x="-270" y="-60" width="540" height="330" rx="36" class="steel"/><rect x="-290" y="-150" width="580" height="110" rx="36" class="cloth"/><path class="wire" stroke="#2b3035" stroke-width="26" d="M-210,-150 Q-210,-250 -110,-250 H110 Q210,-250 210,-150"/><rect x="-90" y="40" width="180" height="70" rx="14" class="rubber"/><path d="M-46,75 h92 M0,52 v46 M-32,58 l64,34 M32,58 l-64,34" stroke="#9ed3ea" stroke-width="7"/>',
  'phone-charger':
    '<rect x="-50" y="120" width="100" height="120" class="rubber"/><ellipse cy="250" rx="170" ry="30" class="rubber"/><rect x="-130" y="-270" width="260" height="430" rx="40" fill="#14181b" stroke="#8e989f" stroke-width="10"/><rect x="-108" y="-246" width="216" height="382" rx="22" class="cloth"/><path d="M12,-130 L-52,-40 H-8 L-20,30 L50,-66 H6Z" fill="#fff" fill-opacity=".85"/>',
  'tyre-inflator':
    '<rect x="-190" y="-190" width="320" height="450" rx="50" class="rubber"/><rect x="-140" y="-140" width="220" height="130" rx="16" fill="#c8e0d2"/><text x="-30" y="-48" text-anchor="middle" font-family="monospace" font-size="90" fill="#22302a">2.4</text><circle cx="-30" cy="110" r="60" class="cloth"/><path class="wire" stroke="#2b3035" stroke-width="22" d="M130,-100 Q290,-140 280,60 T330,240"/><rect x="305" y="215" width="56" height="60" rx="10" class="steel"/>',
  'first-aid-kit':
    '<path class="wire" stroke="#7c241b" stroke-width="26" d="M-90,-130 Q-90,-220 0,-220 Q90,-220 90,-130"/><rect x="-280" y="-140" width="560" height="410" rx="60" class="red"/><path class="seam" d="M-280,20 H-120 M120,20 H280"/><path d="M-35,-50 h70 v75 h75 v70 h-75 v75 h-70 v-75 h-75 v-70 h75Z" fill="#fff"/>',
  'warning-triangle':
    '<path d="M0,-230 L290,250 H-290Z" fill="none" stroke="#c8352a" stroke-width="70" stroke-linejoin="round"/><path d="M0,-230 L290,250 H-290Z" fill="none" stroke="#f0a08f" stroke-width="10" stroke-linejoin="round"/><path class="rubber" d="M-350,258 H350 V282 H-350Z"/>',
  'mud-flaps': [-170, 170]
    .map(
      x =>
        `<g transform="translate(${x})"><path class="rubber" d="M-120,-230 H100 Q130,20 120,262 H-120 Q-90,20 -120,-230Z"/><circle cx="-70" cy="-190" r="12" class="steel"/><circle cx="60" cy="-190" r="12" class="steel"/><path class="edge" stroke="#fff" d="M-60,180 h130"/></g>`,
    )
    .join(''),
  'care-kit':
    '<path class="cloth" d="M-290,-60 Q-290,-110 -240,-110 V-190 H-170 V-110 Q-120,-110 -120,-60 V270 H-290Z"/><path class="ivory" d="M-80,0 Q-80,-50 -30,-50 V-130 H40 V-50 Q90,-50 90,0 V270 H-80Z"/><ellipse cx="230" cy="150" rx="120" ry="32" class="steel"/><path class="leather" d="M110,150 V240 Q230,300 350,240 V150 Q230,212 110,150Z"/><path d="M-260,60 h110 v110 h-110Z M-50,90 h110 v110 h-110Z" fill="#fff" fill-opacity=".35"/>',
  jacket: shirt(
    'long',
    '<path class="edge" d="M0,-222 V270 M-150,-20 H150 M-150,60 H150 M-150,140 H150 M-150,-100 H150 M-150,220 H150"/><path class="rubber" d="M-90,-250 Q0,-290 90,-250 Q50,-200 0,-190 Q-50,-200 -90,-250Z"/>',
  ),
  polo: shirt(
    'short',
    '<path class="ivory" d="M-90,-250 L-20,-170 L0,-205 L20,-170 L90,-250 Q0,-216 -90,-250Z"/><path class="edge" d="M0,-205 V-70"/><circle cy="-140" r="7" fill="#fff"/><circle cy="-95" r="7" fill="#fff"/>',
  ),
  't-shirt': shirt(
    'short',
    '<path class="wire" stroke="#fff" stroke-width="7" d="M-100,20 Q-90,-16 -50,-18 Q-20,-60 30,-58 Q70,-56 90,-18 Q110,-12 108,20Z"/>',
  ),
  hoodie: shirt(
    'long',
    '<path class="rubber" d="M-105,-245 Q-120,-310 0,-310 Q120,-310 105,-245 Q60,-170 0,-165 Q-60,-170 -105,-245Z"/><path class="seam" d="M-95,250 L-70,110 H70 L95,250"/><path class="wire" stroke="#fff" stroke-width="8" d="M-30,-172 V-60 M30,-172 V-70"/>',
  ),
  cap: '<path class="cloth" d="M-220,110 Q-230,-150 10,-160 Q230,-150 225,110 Q0,60 -220,110Z"/><path class="rubber" d="M-60,84 Q130,70 225,110 Q380,130 400,200 Q180,150 -60,190Z"/><path class="edge" d="M5,-160 Q-30,-20 -40,80 M5,-160 Q120,-60 120,84"/><circle cx="5" cy="-162" r="14" class="leather"/>',
  scarf:
    '<path class="cloth" d="M-210,-250 Q0,-180 210,-250 Q260,-120 60,-60 L150,270 H-40 L-70,-50 Q-250,-110 -210,-250Z"/><path class="ivory" d="M-70,-50 L60,-60 L40,270 H-170Z" opacity=".9"/><path class="seam" d="M-140,230 H30 M-130,190 H34 M0,230 H130"/>',
  sunglasses:
    '<path class="wire" stroke="#2b3035" stroke-width="20" d="M-330,-60 Q-390,-170 -300,-210 M330,-60 Q390,-170 300,-210 M-50,-40 Q0,-80 50,-40"/><path class="cloth" d="M-340,-80 H-50 Q-40,130 -190,140 Q-340,130 -340,-80Z M340,-80 H50 Q40,130 190,140 Q340,130 340,-80Z" stroke="#2b3035" stroke-width="20"/><path d="M-290,-40 L-210,-40 L-280,60Z M100,-40 L180,-40 L110,60Z" fill="#fff" fill-opacity=".3"/>',
  weekender:
    '<path class="wire" stroke="#4c2f1b" stroke-width="24" d="M-150,-70 Q-150,-250 0,-250 Q150,-250 150,-70"/><path class="leather" d="M-340,-20 Q-320,-90 -240,-90 H240 Q320,-90 340,-20 L365,220 Q365,270 310,270 H-310 Q-365,270 -365,220Z"/><path class="seam" d="M-330,0 H330"/><path d="M-170,-90 h40 v360 h-40Z M130,-90 h40 v360 h-40Z" fill="#3e2414"/>',
  wallet:
    '<rect x="-270" y="-130" width="540" height="390" rx="34" class="leather"/><rect x="-245" y="-105" width="490" height="340" rx="20" class="seam"/><path d="M0,-130 V260" class="edge"/><path class="steel" d="M170,30 h100 v70 h-100Z"/>',
  'card-holder':
    '<rect x="-180" y="-240" width="360" height="220" rx="20" class="steel"/><rect x="-200" y="-200" width="400" height="240" rx="20" class="cloth"/><rect x="-230" y="-130" width="460" height="390" rx="30" class="leather"/><path class="seam" d="M-205,-20 H205 M-205,-105 H205 M-205,235 H205"/>',
  'key-ring':
    '<circle cy="-150" r="105" fill="none" stroke="#aab3ba" stroke-width="24"/><path class="leather" d="M-75,-70 Q0,-110 75,-70 L95,220 Q0,300 -95,220Z"/><path class="seam" d="M-55,-52 Q0,-84 55,-52 L72,206 Q0,264 -72,206Z"/><circle cy="120" r="32" class="steel"/>',
  belt: '<g class="wire"><path stroke="#5a3722" stroke-width="84" d="M-150,40 a190,130 0 1 1 300,70"/><path stroke="#8a5b39" stroke-width="70" d="M-150,40 a190,130 0 1 1 300,70 Q60,240 -300,190"/></g><rect x="-390" y="120" width="130" height="140" rx="18" fill="none" stroke="#aab3ba" stroke-width="24"/><path stroke="#aab3ba" stroke-width="14" d="M-320,190 h90"/>',
  gloves: [-1, 1]
    .map(
      side =>
        `<g transform="translate(${side * 175} 0) scale(${side} 1)"><path class="leather" d="M-90,270 L-110,30 L-105,-160 Q-85,-190 -65,-160 L-55,-40 L-45,-215 Q-22,-245 0,-215 L5,-40 L20,-200 Q42,-228 64,-198 L58,-20 L85,-130 Q110,-150 122,-120 L105,60 Q170,10 190,40 Q190,70 90,160 V270Z"/><path class="seam" d="M-92,225 H88"/><circle cx="-5" cy="60" r="34" fill="#3e2414"/></g>`,
    )
    .join(''),
  trolley:
    '<path class="wire" stroke="#8e989f" stroke-width="16" d="M-80,-180 V-300 H80 V-180"/><rect x="-190" y="-200" width="380" height="440" rx="50" class="cloth"/><path class="edge" stroke="#fff" d="M-110,-170 V210 M-37,-170 V210 M37,-170 V210 M110,-170 V210"/><circle cx="-130" cy="258" r="26" class="rubber"/><circle cx="130" cy="258" r="26" class="rubber"/>',
  backpack:
    '<path class="wire" stroke="#2b3035" stroke-width="20" d="M-50,-240 Q-50,-300 0,-300 Q50,-300 50,-240"/><path class="cloth" d="M-200,-90 Q-200,-250 0,-250 Q200,-250 200,-90 V210 Q200,270 140,270 H-140 Q-200,270 -200,210Z"/><rect x="-150" y="40" width="300" height="190" rx="30" class="leather"/><path class="seam" d="M-165,-80 Q-150,-200 0,-205 Q150,-200 165,-80 M-130,75 H130"/>',
  umbrella:
    '<path class="wire" stroke="#6f4a2c" stroke-width="20" d="M0,-220 V190 Q0,262 62,262 Q120,262 120,205"/><path class="cloth" d="M-370,30 Q-330,-230 0,-240 Q330,-230 370,30 Q310,-20 245,30 Q185,-20 122,30 Q60,-20 0,30 Q-60,-20 -122,30 Q-185,-20 -245,30 Q-310,-20 -370,30Z"/><path class="edge" stroke="#fff" d="M0,-240 Q-120,-120 -122,30 M0,-240 Q120,-120 122,30"/>',
  flask:
    '<rect x="-60" y="-290" width="120" height="90" rx="18" class="rubber"/><path class="steel" d="M-70,-205 H70 Q115,-180 115,-120 V230 Q115,270 75,270 H-75 Q-115,270 -115,230 V-120 Q-115,-180 -70,-205Z"/><rect x="-115" y="-40" width="230" height="160" class="cloth"/>',
  mug: '<path class="wire" stroke="url(#cloth)" stroke-width="44" d="M150,-60 Q290,-70 280,50 Q270,160 140,150"/><path class="cloth" d="M-190,-160 H170 L150,220 Q145,270 90,270 H-110 Q-165,270 -170,220Z"/><ellipse cx="-10" cy="-160" rx="180" ry="34" fill="#3a2418" stroke="#e8ecee" stroke-width="12"/>',
  notebook:
    '<g transform="rotate(-6)"><rect x="-190" y="-250" width="400" height="510" rx="14" fill="#f5f1e8"/><rect x="-210" y="-260" width="400" height="510" rx="18" class="leather"/><path stroke="#2b3035" stroke-width="16" d="M130,-260 V250"/><path d="M-110,250 v60 l14,-16 l14,16 v-60Z" fill="#b5382c"/></g>',
  blanket:
    '<path class="cloth" d="M-320,30 Q-330,-60 -250,-60 H260 Q330,-60 330,20 V240 Q330,270 300,270 H-290 Q-320,270 -320,240Z"/><path class="edge" stroke="#fff" d="M-320,60 H330 M-320,165 H330"/><path class="ivory" d="M-160,-60 h60 v330 h-60Z M110,-60 h60 v330 h-60Z" opacity=".55"/><path class="leather" d="M-30,-70 h44 v348 h-44Z"/>',
  'model-car': `<rect x="-380" y="190" width="760" height="90" rx="12" class="wood"/><path class="red" d="M-310,130 Q-310,60 -220,50 Q-150,-60 -10,-62 Q130,-62 190,45 Q310,60 315,130 L300,160 H-300Z"/><path d="M-170,45 Q-120,-30 -30,-32 V45Z M0,-32 Q95,-30 140,45 H0Z" fill="#c6d6de"/>${wheel(-190, 150, 54)}${wheel(195, 150, 54)}`,
  'ride-on-car': `<path class="cloth" d="M-340,140 Q-350,-10 -200,-10 L-120,-10 Q-110,70 0,70 Q80,70 90,-20 Q330,-20 340,140 L320,190 H-320Z"/><path class="wire" stroke="#2b3035" stroke-width="18" d="M120,-20 L70,-110"/><circle cx="62" cy="-118" r="52" fill="none" stroke="#2b3035" stroke-width="18"/>${wheel(-210, 190, 86)}${wheel(215, 190, 86)}`,
  'teddy-bear':
    '<g class="wood"><circle cx="-105" cy="-210" r="48"/><circle cx="105" cy="-210" r="48"/><ellipse cy="130" rx="165" ry="150"/><circle cy="-110" r="150"/><ellipse cx="-175" cy="90" rx="52" ry="95" transform="rotate(28 -175 90)"/><ellipse cx="175" cy="90" rx="52" ry="95" transform="rotate(-28 175 90)"/><circle cx="-110" cy="240" r="62"/><circle cx="110" cy="240" r="62"/></g><ellipse cy="-70" rx="62" ry="46" class="ivory"/><circle cx="-52" cy="-130" r="13"/><circle cx="52" cy="-130" r="13"/><ellipse cy="-88" rx="20" ry="13"/><path class="cloth" d="M-120,-190 Q-110,-275 0,-278 Q110,-275 120,-190 Q0,-220 -120,-190Z"/>',
  'wooden-car': `<path class="wood" d="M-300,170 Q-320,50 -190,40 Q-120,-90 20,-90 Q160,-90 200,40 Q310,50 300,170Z"/><circle cx="-30" cy="0" r="48" fill="#eef1f2"/><circle cx="95" cy="0" r="48" fill="#eef1f2"/><circle cx="-170" cy="190" r="80" class="leather"/><circle cx="175" cy="190" r="80" class="leather"/>`,
  puzzle:
    '<path class="cloth" d="M-260,-220 H-40 Q-80,-150 0,-150 Q80,-150 40,-220 H260 V0 Q190,-40 190,30 Q190,100 260,60 V270 H40 Q80,200 0,200 Q-80,200 -40,270 H-260 V60 Q-190,100 -190,30 Q-190,-40 -260,0Z"/><path class="edge" stroke="#fff" d="M0,-150 V-20 Q-60,-60 -60,25 Q-60,100 0,60 V200 M-190,30 H-60 M0,25 H190"/>',
};
