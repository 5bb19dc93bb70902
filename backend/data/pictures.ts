/** The SVG text of a picture, or none when nobody drew it. */
export function drawPicture(path: string): string | null {
  if (!path.endsWith('.svg')) return null;
  return '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1600 900"><rect width="1600" height="900" fill="#8fa3ad"/></svg>';
}
