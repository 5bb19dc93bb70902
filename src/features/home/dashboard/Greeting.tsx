import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import css from './Greeting.module.css';

export function Greeting() {
  const { text } = useTexts();
  const firstName = useHolder(get(UserDataCubit), ({ user }) => user.first_name);
  return (
    <h1 className={css.greeting}>
      {text(timeOfDayGreeting(new Date().getHours()))} <span className={css.name}>{firstName}</span>
    </h1>
  );
}

function timeOfDayGreeting(hour: number): TextKey {
  if (hour >= 5 && hour < 12) return 'goodMorning';
  return hour >= 12 && hour < 17 ? 'goodAfterNoon' : 'goodEvening';
}
