/*
 * Greets the user by first name with a text for the time of day; the hook yields a key, which is
 * translated here, so the greeting follows the language.
 */
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { useTimeOfDayGreeting } from '#l10n/useTimeOfDayGreeting.ts';
import css from './Greeting.module.css';

export function Greeting() {
  const { text } = useTexts();
  const greeting = useTimeOfDayGreeting();
  const firstName = useHolder(get(UserDataCubit), ({ user }) => user.first_name);
  return (
    <h1 className={css.greeting}>
      {text(greeting)} <span className={css.name}>{firstName}</span>
    </h1>
  );
}
