/** Each brand has a backend of its own. */
export type Brand = 'vesmar' | 'quenmoor';

export const brandNamed = (name = ''): Brand => (name === 'quenmoor' ? 'quenmoor' : 'vesmar');

export const brandNames: Readonly<Record<Brand, string>> = { vesmar: 'Vesmar', quenmoor: 'Quenmoor' };
