/*
 * Joins a number with the current language's word for day.
 */
import { currentTexts, text } from './texts.ts';

/** Such as "7 days". */
export function countedDays(days: number): string {
  // Without manyDays this is false or undefined, and the table's word serves: 11 then reads like
  // 3.
  const manyDays = days > 10 && currentTexts().manyDays;
  return `${days} ${manyDays || text(days < 2 ? 'day' : 'days')}`;
}
