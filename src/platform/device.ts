/** The language to which the device is set, for example "fr-CH". */
export const deviceLocaleName = (): string => navigator.languages[0] ?? navigator.language;
