/** The flags of the countries served, simplified to what can be seen at the size of a list row. */
export const flags: Record<string, string> = {
  ae: `${bands('#00732f', '#ffffff', '#000000')}<path d="M0 0h15v40H0z" fill="#ff0000"/>`,
  sa: `${bands('#006c35')}${script('لا إله إلا الله محمد رسول الله', 19, 4.9)}<path d="M18 27h24M40 25.4v3.2" stroke="#fff" stroke-width="1.2"/>`,
  qa: `${bands('#8d1b3d')}${serrated(18, 9)}`,
  kw: `${bands('#007a3d', '#ffffff', '#ce1126')}<path d="M0 0l15 13.3v13.4L0 40z"/>`,
  bh: `${bands('#ce1126')}${serrated(15, 5)}`,
  om: `${bands('#ffffff', '#db161b', '#008000')}<path d="M0 0h16v40H0z" fill="#db161b"/><path d="M5 4.5l6 5M11 4.5l-6 5M8 3.5v7" stroke="#fff" stroke-width="1.1"/>`,
  jo: `${bands('#000000', '#ffffff', '#007a3d')}<path d="M0 0l30 20L0 40z" fill="#ce1126"/>${star(9.5, 20, 3, 7)}`,
  lb: `<path d="M0 0h60v40H0z" fill="#ed1c24"/><path d="M0 10h60v20H0z" fill="#fff"/><path d="M30 11l4 5h-2l5 4.5h-2.6L40 25h-8.6v3.6h-2.8V25H20l5.6-4.5H23l5-4.5h-2z" fill="#00a651"/>`,
  iq: `${bands('#ce1126', '#ffffff', '#000000')}${script('الله أكبر', 23, 8, '#007a3d')}`,
  eg: `${bands('#ce1126', '#ffffff', '#000000')}<path d="M30 15l1.3 1.6 3.7-.6-.8 6.6-2.4-.8.9 3.2h-5.4l.9-3.2-2.4.8-.8-6.6 3.7.6z" fill="#c09300"/>`,
  ma: `${bands('#c1272d')}<path d="M30 11l5.3 16.3L21.4 17.2h17.2L24.7 27.3z" fill="none" stroke="#006233" stroke-width="1.6"/>`,
  ge: `${bands('#ffffff')}<path d="M26 0h8v40h-8zM0 16h60v8H0z" fill="#ff0000"/>${[
    [13, 8],
    [47, 8],
    [13, 32],
    [47, 32],
  ]
    .map(([x, y]) => `<path d="M${x} ${y}m-1-4h2v3h3v2h-3v3h-2v-3h-3v-2h3z" fill="#ff0000"/>`)
    .join('')}`,
  am: bands('#d90012', '#0033a0', '#f2a800'),
  az: `${bands('#00b5e2', '#ef3340', '#509e2f')}<circle cx="28.5" cy="20" r="5.6" fill="#fff"/><circle cx="30" cy="20" r="4.6" fill="#ef3340"/>${star(34.6, 20, 2.7, 8)}`,
  kz: `${bands('#00afca')}<circle cx="31" cy="17" r="5.4" fill="#fec50c"/><path d="M20 21c4 5.4 18 5.4 22 0-2 8-20 8-22 0z" fill="#fec50c"/><path d="M3 2v36" stroke="#fec50c" stroke-width="2.4" stroke-dasharray="3 1.5"/>`,
};

/**
 * The markup is in units of 60 by 40, and the picture is shown at twice that size.
 */
export const drawFlag = (flag: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40" width="120" height="80">${flag}</svg>`;

/**
 * This and the helpers below must stay function declarations: the table of flags calls them while
 * the module loads, when a const declared here would not be set yet.
 */
function bands(...colours: string[]): string {
  // Three colours give strips at 0.00, 13.33 and 26.67. Each is 0.1 taller than its share, so it
  // reaches under the next one and no hairline shows between them.
  const height = 40 / colours.length;
  return colours
    .map(
      (colour, index) =>
        `<path d="M0 ${(index * height).toFixed(2)}h60v${(height + 0.1).toFixed(2)}H0z" fill="${colour}"/>`,
    )
    .join('');
}

function serrated(hoist: number, teeth: number): string {
  // Each tooth takes two slopes, so the teeth together fill the 40 of height: 9 teeth give 2.22 a
  // slope, 5 teeth give 4. The tips stand 6 beyond the hoist.
  const half = 20 / teeth;
  return `<path d="M0 0h${hoist}${`l6 ${half}l-6 ${half}`.repeat(teeth)}H0z" fill="#fff"/>`;
}

function star(x: number, y: number, radius: number, points: number): string {
  // Corners alternate between tips at the full radius and notches at half of it, clockwise from
  // straight up. Seven points make 14 corners, 25.7 degrees apart, and star(9.5, 20, 3, 7) starts
  // at 9.50,17.00.
  const corners = Array.from({ length: points * 2 }, (_, index) => {
    const reach = index % 2 ? radius * 0.5 : radius;
    const turn = (Math.PI * index) / points;
    return `${(x + reach * Math.sin(turn)).toFixed(2)},${(y - reach * Math.cos(turn)).toFixed(2)}`;
  });
  return `<path d="M${corners.join('L')}z" fill="#fff"/>`;
}

/**
 * The y is the baseline, not the middle of the words. On a white band a colour has to be passed,
 * since the default would not show.
 */
function script(words: string, y: number, size: number, colour = '#fff'): string {
  return `<text x="30" y="${y}" font-size="${size}" text-anchor="middle" fill="${colour}" font-family="serif" font-weight="bold">${words}</text>`;
}
