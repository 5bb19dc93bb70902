/*
 * Holds the user's choice for each service type and tells what it still lacks. entryOf starts an
 * entry from the backend's type; what is chosen lives in isSelected of its items, from which
 * chosenItems, isEntryChosen and needsMoreInfo are worked out anew on each call. The form, the
 * summary and the request can thus share one source.
 */
import type { Attachment } from '#data/models/attachment.ts';
import type { ServiceTypeModel } from '#data/models/booking.ts';
import type { ServiceItemModel } from '#data/models/vehicleServices.ts';
import { currentTexts, text } from '#l10n/texts.ts';

/** A kind of service with what the user wants of it. */
export interface ServiceTypeEntry {
  readonly serviceType: ServiceTypeModel;
  readonly items: readonly ServiceItemModel[];
  readonly notes: string;
  readonly attachments: readonly Attachment[];
  readonly isExpanded: boolean;
}

/** With nothing chosen yet. */
export const entryOf = (serviceType: ServiceTypeModel, isExpanded = false): ServiceTypeEntry => ({
  serviceType,
  items: serviceType.recommended_services?.map(item => ({ ...item, isSelected: false })) ?? [],
  notes: '',
  attachments: [],
  isExpanded,
});

export const labelOfItem = ({ description, name }: ServiceItemModel): string => description || name || '';
export const chosenItems = ({ items }: ServiceTypeEntry) => items.filter(({ isSelected }) => isSelected);
export const isEntryChosen = (entry: ServiceTypeEntry): boolean => chosenItems(entry).length > 0;

/** One of the chosen services says too little by itself. */
export const needsMoreInfo = (entry: ServiceTypeEntry): boolean =>
  chosenItems(entry).some(({ require_additional_info }) => require_additional_info);

/** What is missing in the choice of services, in the user's language. */
export function serviceSelectionFault(entries: readonly ServiceTypeEntry[]): string | null {
  // Taken over all entries, so photos on an entry without a choice are let through once something
  // is chosen elsewhere.
  const isAnyChosen = entries.some(isEntryChosen);
  for (const entry of entries) {
    if (entry.attachments.length && !isAnyChosen) return askForServiceOf(entry);
    // A photo replaces the words, while notes of blanks alone do not. The first entry with a fault
    // ends the search.
    if (!entry.attachments.length && needsMoreInfo(entry) && !entry.notes.trim()) {
      return text('bookingMoreInformationValidationMessage');
    }
  }
  return isAnyChosen ? null : text('serviceTypeSelectionValidationMessage');
}

function askForServiceOf({ serviceType: { sub_list_type, name } }: ServiceTypeEntry): string {
  const isByMileage = sub_list_type === 'mileage';
  const message = isByMileage
    ? 'bookServicePeriodicServiceValidationMessage'
    : 'bookServiceSubServiceSelectionValidationMessage';
  // Lowercased by the rules of the user's language, as the name lands inside a sentence: Periodic
  // Service becomes periodic service.
  return text(message, (name ?? '').toLocaleLowerCase(currentTexts().locale));
}
