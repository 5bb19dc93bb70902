/** Capital letters as readers of the language write them. Use it in place of `toUpperCase` and `text-transform`. */
export function upperCase(text: string, locale: string): string {
  const named = text.replace(/\p{L}+/gu, word => (foreignWords.has(word) ? word.toUpperCase() : word));
  // The platform writes the Armenian ligature in the old spelling: ԵՐԵՒԱՆ for ԵՐԵՎԱՆ.
  const spelled = locale === 'hy' ? named.replaceAll('և', 'եվ') : named;
  // Georgian has no capitals in running text; those that the platform knows are for headlines and missing in many fonts.
  return spelled.replace(/[^\u10D0-\u10FF]+/g, part => part.toLocaleUpperCase(locale));
}

const foreignWords = new Set<string>();

/** Remembers a name whose words are of no language, and answers it: "Aurin" is "AURIN", in Azerbaijani too. */
export function foreignName(name: string): string {
  // That of a place may also be Azerbaijani.
  if (/[əƏğĞıİşŞ]/.test(name)) return name;
  for (const [word] of name.matchAll(/\p{L}+/gu)) foreignWords.add(word);
  return name;
}
