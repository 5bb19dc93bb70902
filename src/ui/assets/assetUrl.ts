import { isVesmarBrand } from '#frame/configuration.ts';
import { icons } from './icons.ts';
import { pictures } from './pictures.ts';

type Name = keyof typeof icons | keyof typeof pictures;
/** Where the first brand's variant of an icon looks the same, it has no row of its own in the tables. */
type VsmName<Plain> = Plain extends `${infer Base}.svg` ? `${Base}_vsm.svg` : never;

export type AssetPath = `assets/images/${Name | VsmName<Name>}`;

/** The address of a packaged picture. */
export function assetUrl(path: AssetPath): string {
  return findUrl(path) ?? '';
}

/** For paths made of texts that only the backend knows. */
export function isAssetPath(path: string): path is AssetPath {
  return findUrl(path) !== undefined;
}

/** One-colour icons take the colour of the text around them, pictures keep their own. */
export function hasOwnColors(path: AssetPath): boolean {
  return nameOf(path) in pictures;
}

export function vsmOrPlainAsset<Vsm extends AssetPath, Plain extends AssetPath>(vsm: Vsm, plain: Plain): Vsm | Plain {
  return isVesmarBrand ? vsm : plain;
}

const urls: Readonly<Record<string, string>> = { ...icons, ...pictures };

const findUrl = (path: string) => urls[nameOf(path)];

function nameOf(path: string): string {
  const name = path.replace('assets/images/', '');
  return name in urls ? name : name.replace('_vsm.svg', '.svg');
}
