import type { Brand } from './brand.ts';

/** Every number of the brand's form is accepted but for these, which get the other answers. */
export const chassisNumbers = (brand: Brand) => ({
  accepted: demoChassisNumber(brand, 'A26F10TK200317'),
  unknown: demoChassisNumber(brand, '00000000000404'),
  unreadable: demoChassisNumber(brand, '00000000000422'),
  taken: demoChassisNumber(brand, takenSerial),
});

/** The vehicle of somebody who never signs in. */
export const takenSerial = 'E26P40TK000152';

export const demoChassisNumber = (brand: Brand, serial: string): string =>
  `${brand === 'vesmar' ? 'ZVM' : 'ZQN'}${serial}`;

export const isChassisNumber = (brand: Brand, text: string): boolean =>
  (brand === 'vesmar' ? /^ZV[MK][A-Z0-9]{14}$/ : /^ZQN[A-Z0-9]{14}$/).test(text);
