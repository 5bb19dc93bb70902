import { build } from 'vite';

/** Apart from the build of `npm start`, which may be running. */
export const builtFor = (name: string) => `dist/test/${name}`;

/** Builds the app of both brands, with and without the door to every page, and the page that shows its controls. */
export default async function buildBothBrands(): Promise<void> {
  for (const brand of ['quenmoor', 'vesmar']) {
    process.env.APP_BRAND = brand;
    await build({ logLevel: 'error', build: { outDir: builtFor(brand) } });
    await buildPage(`everyPage/${brand}`, 'e2e/everyPage/index.html');
  }
  await buildPage('gallery', 'gallery.html');
}

const buildPage = (name: string, input: string) =>
  build({ logLevel: 'error', build: { outDir: builtFor(name), rolldownOptions: { input } } });
