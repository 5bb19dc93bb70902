import corrections from './corrections/en.ts';
import type { TextTable } from './TextTable.ts';
import table from './tables/en.json';

/**
 * Serves where no other language does. To copy a table takes longer than to read it, so each is corrected in place; one
 * that begins with this needs a copy.
 */
export const english: TextTable = Object.freeze(Object.assign(table, corrections));

/**
 * Another language's table as it is shown. The tables are the translators'; where a text of theirs is wrong, in another
 * language or too long for its place, the corrections have a better one.
 */
export function correctedTable(texts: TextTable, corrections: Partial<TextTable>): TextTable {
  const shown = Object.assign(texts, corrections);
  for (const [key, twin] of twins) if (shown[key] === english[key]) shown[key] = shown[twin];
  return shown;
}

/** Texts that some tables leave in English, each with one that says the same and is translated there. */
const twins: readonly (readonly [keyof TextTable, keyof TextTable])[] = [
  ['accessoriesEnglish', 'accessories'],
  ['basketTitle', 'labelCart'],
  ['cancelEnglish', 'cancel'],
  ['emailEnglish', 'commonEmail'],
  ['newsOffersEnglish', 'newsOffers'],
  ['proceedEnglish', 'proceed'],
  ['sizeText', 'Size'],
  ['submitEnglish', 'submit'],
  ['subtotalTitle', 'subTotal'],
  ['titleNews', 'titleNewsTranslated'],
  ['titleOffers', 'titleOffersTranslated'],
];
