import { validateChassisNumber } from '#frame/forms/validators.ts';

const length = 17;
const makerCode = 3;

/** Beyond the maker's code, chassis numbers leave out the Q: what was read as one is a 0. */
export function asChassisNumber(read: string): string {
  const signs = read.replaceAll(' ', '');
  return signs.slice(0, makerCode) + signs.slice(makerCode).replaceAll('Q', '0');
}

/** Readers see signs twice rather than not at all, so it has to end where a chassis number ends. */
export const isChassisNumber = (read: string): boolean => read.length === length && !validateChassisNumber(read);

export const isNearlyChassisNumber = (read: string): boolean => Math.abs(read.length - length) <= 3;
