import { isVesmarBrand } from '#frame/configuration.ts';
import { icons } from './icons.ts';
import { mapPins } from './mapPins.ts';
import { pictures } from './pictures.ts';
import { tradeInAngles } from './tradeInAngles.ts';

/** One colour, that of the text around them. */
const oneColor = { ...icons, ...tradeInAngles };
const manyColors = { ...pictures, ...mapPins };
const urls: Readonly<Record<string, string>> = { ...oneColor, ...manyColors };

type Name = keyof typeof oneColor | keyof typeof manyColors;

export type AssetPath = `assets/images/${Name}`;

/** The address of a packaged picture. */
export function assetUrl(path: AssetPath): string {
  return urls[nameOf(path)] ?? '';
}

/** For paths made of texts that only the backend knows. */
export function isAssetPath(path: string): path is AssetPath {
  return nameOf(path) in urls;
}

export function hasOwnColors(path: AssetPath): boolean {
  return nameOf(path) in manyColors;
}

export function vsmOrPlainAsset<Vsm extends AssetPath, Plain extends AssetPath>(vsm: Vsm, plain: Plain): Vsm | Plain {
  return isVesmarBrand ? vsm : plain;
}

const nameOf = (path: string): string => path.replace('assets/images/', '');
