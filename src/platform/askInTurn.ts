import { Capacitor } from '@capacitor/core';
import { queue } from '#core/queue.ts';

const inTurn = queue();

/**
 * Puts one question for a permission after the other: while one is open, Android returns the next unasked. An iPhone
 * shows them in turn by itself, and may leave one unanswered, for which no other should wait.
 */
export const askInTurn = <Answer>(question: () => Promise<Answer>): Promise<Answer> =>
  Capacitor.getPlatform() === 'android' ? inTurn(question) : question();
