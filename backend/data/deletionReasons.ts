import { inLocale } from './localText.ts';
import { deletionReasonTexts } from './texts/deletionReasons.ts';

/** Why people leave. Who has no vehicle of the brand any more is deleted at once; customer care looks at the others. */
export const deletionReasons = [
  { id: 1, text: deletionReasonTexts.noVehicle, comment: false, action: 'delete_account' },
  { id: 2, text: deletionReasonTexts.slow, comment: true, action: 'app_poorly_performing_response' },
  { id: 3, text: deletionReasonTexts.notForMe, comment: true, action: 'app_not_tailored_to_my_needs_response' },
  { id: 4, text: deletionReasonTexts.complicated, comment: false, action: 'app_too_complicated_to_use_response' },
  { id: 5, text: deletionReasonTexts.other, comment: true, action: 'email_to_crc' },
];

export const deletionReasonsIn = (locale: string) =>
  deletionReasons.map(({ text, ...reason }) => ({ ...reason, title: inLocale(text, locale), isSelected: false }));
