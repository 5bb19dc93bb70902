import { AppThemeTypes } from '#data/models/enumerations.ts';
import { isRightToLeft, type LocaleCode } from '#l10n/locales.ts';
import { showStatusBar } from './statusBar.ts';

/** Puts look, language and direction on the root element, from which the style sheets of this folder take all else. */
export function applyTheme(look: AppThemeTypes, locale: LocaleCode): void {
  const root = document.documentElement;
  root.lang = locale;
  turnTo(isRightToLeft(locale) ? 'rtl' : 'ltr');
  root.dataset.look = look;
  root.dataset.textTheme = textThemeOf(look, locale);
  showStatusBar();
}

/** Rows that scroll sideways begin anew: WebKit would leave them at their far end. */
function turnTo(direction: 'ltr' | 'rtl'): void {
  const root = document.documentElement;
  if (root.dir === direction) return;
  const isFirst = !root.dir;
  root.dir = direction;
  if (!isFirst) for (const element of root.querySelectorAll('*')) element.scrollLeft = 0;
}

type TextTheme = 'vsmLatin' | 'vsmArabic' | 'latin' | 'arabic' | 'kurdish';

/** The set of text styles for a brand and script. The second brand's own look keeps its Latin set in Kurdish. */
function textThemeOf(look: AppThemeTypes, locale: LocaleCode): TextTheme {
  const isVesmar = look === AppThemeTypes.vesmar;
  if (locale === 'ar') return isVesmar ? 'vsmArabic' : 'arabic';
  if (locale === 'ku' && look !== AppThemeTypes.quenmoor) return 'kurdish';
  return isVesmar ? 'vsmLatin' : 'latin';
}
