import { format } from 'date-fns';
import { currentTexts } from './texts.ts';

/** The moment of an appointment, such as "Tuesday, Jan 12, 2027, 09:30 AM"; empty when it is still open. */
export const formatDateTime = (moment: Date | null): string =>
  moment ? format(moment, 'EEEE, MMM dd, yyyy, hh:mm a', { locale: currentTexts().dates }) : '';
