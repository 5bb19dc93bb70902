/**
 * Holds the contents of simple English web pages as pieces of HTML: articles, the parts of the
 * manuals and a service history. The first two are looked up by key and have a title beside their
 * content, while the history is put together for a chassis number on each call. The pieces have no
 * page frame of their own, so whoever serves them has to add it and show the title.
 */
interface Article {
  title: string;
  content: string;
}

/**
 * A key may contain a slash. Links between articles are relative, so "extended-warranty" finds
 * "warranty-terms" as its neighbour; under a key such as "guides/warranty" the same link would
 * lead into "guides". A key that isn't here gives undefined.
 */
export const articles: Readonly<Record<string, Article>> = {
  'extended-warranty': {
    title: 'Extended warranty',
    content: `
      <p>Five years after the handover the manufacturer's warranty ends. The extended warranty continues it and covers
      engine, transmission, steering, brakes, electrics and the high-voltage battery.</p>
      <h2>What it takes</h2>
      <ul>
        <li>All services were done by an approved service centre.</li>
        <li>The vehicle has run less than 150,000 km.</li>
      </ul>
      <p><a href="warranty-terms">Terms of the warranty</a></p>`,
  },
  'warranty-terms': {
    title: 'Terms of the warranty',
    content: `
      <p>The warranty begins on the day of the handover and goes over to the next owner.</p>
      <p>To make a claim, call your service centre and have the chassis number ready. The centre settles it for you.</p>
      <p>Tyres, wiper blades and other parts that wear are not covered.</p>`,
  },
  'guides/vehicle': {
    title: 'Your vehicle',
    content: `
      <h2>Tyres</h2>
      <p>Check the pressure of cold tyres every month. The values are on the pillar of the driver's door.</p>
      <h2>Washing</h2>
      <p>Rinse off sand before you wipe. In a car wash, switch the rain sensor off.</p>`,
  },
  'guides/roadside': {
    title: 'Roadside assistance',
    content: `
      <p>Help comes day and night. Switch the hazard lights on, leave the vehicle on the side away from the traffic and
      call from a safe place.</p>`,
  },
  'guides/service-plan': {
    title: 'Services and service plans',
    content: `
      <p>A service is due every 15,000 km or once a year, whichever occurs first. With a service plan the price is
      settled when you buy the vehicle.</p>`,
  },
};

/**
 * The keys must match the parts that modelIn puts into its manual addresses: "manual",
 * "quick-start" and "handbook". The text is the same for every model.
 */
export const manualParts: Readonly<Record<string, Article>> = {
  manual: {
    title: "Owner's manual",
    content: '<ol><li>Before you drive</li><li>Driving</li><li>Charging and fuel</li><li>Care and repair</li></ol>',
  },
  'quick-start': {
    title: 'Quick start guide',
    content: `
      <ol>
        <li>Put the key into the cup holder and press the brake.</li>
        <li>Press Start. The mirrors and the seat move to where you had them.</li>
        <li>Choose D and let the brake go.</li>
      </ol>`,
  },
  handbook: {
    title: 'Handbook',
    content: '<p>What the lamps in the instrument panel mean: red asks you to stop, amber to see a service centre.</p>',
  },
};

/**
 * The cells follow the order of the table's headings: date, mileage, service. The newest comes
 * first, and nothing sorts them later.
 */
const services = [
  ['12 Mar 2026', '30,120 km', 'Inspection, oil and filter'],
  ['4 Sep 2025', '21,480 km', 'Brake fluid, cabin filter'],
  ['18 Feb 2025', '10,050 km', 'First inspection'],
];

const rowOf = (cells: readonly string[]) => `<tr>${cells.map(cell => `<td>${cell}</td>`).join('')}</tr>`;

/**
 * Any number gets the same three services. An empty one is shown as "unknown", above a table that
 * has just its headings.
 */
export const serviceHistory = (vin: string): string => `
  <p>Vehicle ${vin || 'unknown'}</p>
  <table>
    <tr><th>Date</th><th>Mileage</th><th>Service</th></tr>
    ${vin ? services.map(rowOf).join('') : ''}
  </table>`;
