import { build } from 'vite';

/** Builds the app of both brands before the tests start. */
export default async function buildBothBrands(): Promise<void> {
  for (const brand of ['quenmoor', 'vesmar']) {
    process.env.APP_BRAND = brand;
    await build({ logLevel: 'error' });
  }
}
