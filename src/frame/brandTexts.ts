import { text } from '#l10n/texts.ts';
import { isVesmarBrand } from './configuration.ts';

/** How the app calls itself. */
export const brandAppTitleText = (): string => text(isVesmarBrand ? 'vesmar' : 'quenmoorCare');
