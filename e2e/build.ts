import { build } from 'vite';

/** Builds the app of both brands, and the page that shows its controls, before the tests start. */
export default async function buildBothBrands(): Promise<void> {
  for (const brand of ['quenmoor', 'vesmar']) {
    process.env.APP_BRAND = brand;
    await build({ logLevel: 'error' });
  }
  await build({ logLevel: 'error', build: { outDir: 'dist/gallery', rolldownOptions: { input: 'gallery.html' } } });
}
