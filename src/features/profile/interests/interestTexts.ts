import { InterestType } from '#data/models/enumerations.ts';
import type { TextKey } from '#l10n/texts.ts';

interface InterestTexts {
  title: TextKey;
  /** When the picker is confirmed without a choice. */
  noneChosen: TextKey;
  /** When a form is sent without a choice. */
  missing: TextKey;
}

export const interestTexts = {
  [InterestType.general]: {
    title: 'generalInterestsFieldTitle',
    noneChosen: 'emptyGeneralInterestsPickerValidationError',
    missing: 'generalInterestsValidationError',
  },
  [InterestType.drivingExperience]: {
    title: 'drivingExperienceInterestsFieldTitle',
    noneChosen: 'emptyDrivingExperienceInterestsPickerValidationError',
    missing: 'drivingExperienceInterestsValidationError',
  },
} as const satisfies Record<InterestType, InterestTexts>;
