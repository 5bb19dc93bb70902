import { type TextKey, text } from '#l10n/texts.ts';
import { isVesmarBrand } from './configuration.ts';

/** How the app calls itself. */
export const brandAppTitleText = (): string => text(isVesmarBrand ? 'vesmar' : 'quenmoorCare');

/** A sentence in which the app is named. Where it says "app" already, the title would say it again. */
export function textAboutApp(key: TextKey): string {
  const title = brandAppTitleText();
  const sentence = text(key, '').toLowerCase();
  const words = title.toLowerCase().split(' ');
  const isRepeated = words.some(word => word.length > 4 && sentence.includes(word));
  return text(key, isRepeated ? (isVesmarBrand ? 'Vesmar' : 'Quenmoor') : title);
}
