/*
 * Tells how dark and how light pictures are, by drawing each one small in a browser page and
 * reading its pixels there.
 */
import type { Browser, Page } from '@playwright/test';

export interface Shades {
  darkest: number;
  lightest: number;
}

/** An empty page, kept for all pictures of a worker. */
let darkroom: Promise<Page> | undefined;

/** Of pictures, given by their addresses. */
export async function shadesOf(frames: readonly string[], browser: Browser): Promise<Shades[]> {
  // The promise is kept rather than the page, so calls that overlap share one page.
  darkroom ??= browser.newPage();
  return (await darkroom).evaluate(async addresses => {
    const found: Shades[] = [];
    for (const address of addresses) {
      const picture = await createImageBitmap(await (await fetch(address)).blob());
      const canvas = new OffscreenCanvas(40, 80).getContext('2d');
      canvas?.drawImage(picture, 0, 0, 40, 80);
      const { data } = canvas?.getImageData(0, 0, 40, 80) ?? { data: [] };
      // A pixel is four bytes, red, green, blue and alpha, so the greens are at 1, 5, 9 and so on,
      // from 0 to 255.
      const greens = Array.from(data).filter((_, index) => index % 4 === 1);
      found.push({ darkest: Math.min(...greens), lightest: Math.max(...greens) });
    }
    return found;
  }, frames);
}
