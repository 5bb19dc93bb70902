import { addDays, endOfDay, min } from 'date-fns';
import * as v from 'valibot';
import { integer, reader } from '#data/models/json.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { type AppReminder, remindersOfVehicle } from './appReminders.ts';

const answersKey = 'reminder_answers';
/** By reminder, when it may come again. */
const answersFromJson = reader(v.record(v.string(), integer));
const longestWait = 60 * 60 * 1000;

/**
 * Reminds the user, while the app is open, of what his vehicles need. When that is follows from the vehicles
 * themselves, so weeks may pass with the app closed, and a changed date needs no further care.
 */
export class LocalReminderService {
  readonly #user: UserDataCubit;
  readonly #ask: (message: string) => Promise<boolean | undefined>;
  #timer: ReturnType<typeof setTimeout> | undefined;
  #isAsking = false;

  /** `ask` shows a message and answers whether to remind again, or nothing when the user had no time to decide. */
  constructor(user: UserDataCubit, ask: (message: string) => Promise<boolean | undefined>) {
    this.#user = user;
    this.#ask = ask;
    user.subscribe(() => void this.check());
  }

  /** Shows what is due, one after the other. Then it waits for the next one. */
  async check(): Promise<void> {
    if (this.#isAsking) return;
    clearTimeout(this.#timer);
    const reminders = this.#user.state.user.cars.flatMap(remindersOfVehicle);
    const answers = preferences.record(answersKey, answersFromJson) ?? {};
    const waits = reminders.map(reminder => waitFor(reminder, answers[reminder.id]));
    const due = reminders[waits.indexOf(0)];
    if (due) {
      this.#isAsking = true;
      const isWantedAgain = await this.#ask(due.message);
      this.#isAsking = false;
      if (isWantedAgain !== undefined) {
        answers[due.id] = (isWantedAgain ? addDays(new Date(), 1) : due.until).getTime();
        const current = Object.entries(answers).filter(([id]) => reminders.some(reminder => reminder.id === id));
        await preferences.set(answersKey, Object.fromEntries(current));
      }
      return this.check();
    }
    // A timer of weeks fires at once, and that of a sleeping device late.
    this.#timer = setTimeout(() => void this.check(), Math.min(longestWait, ...waits));
  }
}

export const forgetReminderAnswers = () => preferences.remove(answersKey);

/** How long a reminder stays silent, in milliseconds. After its day its words are no longer true. */
function waitFor({ from, until }: AppReminder, answer: number | undefined): number {
  const start = answer ?? from.getTime();
  const end = min([endOfDay(start), until]).getTime();
  const now = Date.now();
  return now < end ? Math.max(start - now, 0) : Number.POSITIVE_INFINITY;
}
