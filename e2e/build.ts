import { build } from 'vite';

/** Apart from the build of `npm start`, which may be running. */
export const builtFor = (name: string) => `dist/test/${name}`;

/** Builds the app of both brands, and the page that shows its controls, before the tests start. */
export default async function buildBothBrands(): Promise<void> {
  for (const brand of ['quenmoor', 'vesmar']) {
    process.env.APP_BRAND = brand;
    await build({ logLevel: 'error', build: { outDir: builtFor(brand) } });
  }
  await build({
    logLevel: 'error',
    build: { outDir: builtFor('gallery'), rolldownOptions: { input: 'gallery.html' } },
  });
}
