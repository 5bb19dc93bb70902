/*
 * Builds two interest schemas from one function, so that they differ just in their name and in the
 * type that an entry gets when its own is missing or unknown.
 */
import type * as v from 'valibot';
import { InterestType } from './enumerations.ts';
import { flag, integer, list, oneOf, reader, record, text, withDefault } from './json.ts';

export const generalInterest = interest('GeneralInterest', InterestType.general);
export const drivingExperienceInterest = interest('DrivingExperienceInterest', InterestType.drivingExperience);

/** Something that the user can be interested in; both kinds look the same. */
export type InterestItem = v.InferOutput<typeof generalInterest>;

/**
 * An entry needs both id and name, neither of which has a default; without one of them it is left
 * out.
 */
export const generalInterestsFromJson = reader(list(generalInterest));
export const drivingExperienceInterestsFromJson = reader(list(drivingExperienceInterest));

function interest(name: string, type: InterestType) {
  return record(name, {
    id: integer,
    name: text,
    type: withDefault(oneOf(InterestType), type),
    isSelected: withDefault(flag, false),
  });
}
