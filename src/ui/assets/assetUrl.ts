import { isVesmarBrand } from '#frame/configuration.ts';
import { icons } from './icons.ts';
import { mapPins } from './mapPins.ts';
import { pictures } from './pictures.ts';
import { tradeInAngles } from './tradeInAngles.ts';

const manyColors = { ...pictures, ...mapPins };
const files = { ...tradeInAngles, ...manyColors };

type PathOf<Name extends string> = `assets/images/${Name}`;
type IconPath = PathOf<keyof typeof icons>;
type FilePath = PathOf<keyof typeof files>;

export type AssetPath = IconPath | FilePath;

/** Icons are drawn as a part of the page; all else comes from an address. */
export function isIcon(path: AssetPath): path is IconPath {
  return nameOf(path) in icons;
}

export function iconMarkup(path: IconPath): string {
  return icons[nameOf(path)];
}

/** The address of a packaged picture. */
export function assetUrl(path: FilePath): string {
  return files[nameOf(path)];
}

/** For paths made of texts that only the backend knows. */
export function isAssetPath(path: string): path is AssetPath {
  const name = path.replace('assets/images/', '');
  return name in icons || name in files;
}

export function hasOwnColors(path: FilePath): boolean {
  return nameOf(path) in manyColors;
}

export function vsmOrPlainAsset<Vsm extends AssetPath, Plain extends AssetPath>(vsm: Vsm, plain: Plain): Vsm | Plain {
  return isVesmarBrand ? vsm : plain;
}

const nameOf = <Name extends string>(path: PathOf<Name>) => path.replace('assets/images/', '') as Name;
