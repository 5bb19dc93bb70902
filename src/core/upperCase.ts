/** Capital letters as readers of the language write them. Use it in place of `toUpperCase` and `text-transform`. */
export function upperCase(text: string, locale: string): string {
  // The platform writes the Armenian ligature in the old spelling: ԵՐԵՒԱՆ for ԵՐԵՎԱՆ.
  const spelled = locale === 'hy' ? text.replaceAll('և', 'եվ') : text;
  // Georgian has no capitals in running text; those that the platform knows are for headlines and missing in many fonts.
  return spelled.replace(/[^\u10D0-\u10FF]+/g, part => part.toLocaleUpperCase(locale));
}
