import { CarFamily } from '#data/models/enumerations.ts';
import type { EventParameters } from './events.ts';

/** The family of a vehicle as the reports know it. */
export const vehicleModelParams = (family: CarFamily | null | undefined): EventParameters => ({
  vehicle_model: family ? familyNames[family] : '',
});

const familyNames: Readonly<Record<CarFamily, string>> = {
  [CarFamily.stratavale]: 'strataveil',
  [CarFamily.tiravon]: 'tiravon',
  [CarFamily.bastrel]: 'bastrel',
  [CarFamily.quenmoor]: 'Quenmoor',
};
