/** Capital letters as readers of the language write them. Use it in place of `toUpperCase` and `text-transform`. */
export function upperCase(text: string, locale: string): string {
  const named = text.replace(/\p{L}+/gu, word => (modelWords.has(word) ? word.toUpperCase() : word));
  // The platform writes the Armenian ligature in the old spelling: ԵՐԵՒԱՆ for ԵՐԵՎԱՆ.
  const spelled = named.replaceAll('և', 'եվ');
  // Georgian has no capitals in running text; those that the platform knows are for headlines and missing in many fonts.
  return spelled.replace(/[^\u10D0-\u10FF]+/g, part => part.toLocaleUpperCase(locale));
}

const modelWords = new Set<string>();

/** Remembers the name of a model, whose words are of no language, and answers it: "Aurin" is "AURIN" in every text. */
export function modelName(name: string): string {
  for (const [word] of name.matchAll(/\p{L}+/gu)) modelWords.add(word);
  return name;
}

/** For the name of goods, an app or a place, which is of a language of its own: "Festival City" is "FESTIVAL CITY". */
export const upperCaseName = (name: string): string => upperCase(name, /[əƏğĞıİşŞ]/.test(name) ? 'az' : 'en');
