/*
 * Fills the place of the home sections with a spinner while their request is under way or not yet
 * made, and with a message and a retry button after that. Status and message come from the shared
 * cubit that useHolder follows, so the view changes with it and keeps no state of its own.
 */
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import css from './HomeSectionsStatus.module.css';

/** Stands for the sections while there are none. */
export function HomeSectionsStatus() {
  const { text } = useTexts();
  const sections = get(HomeSectionsCubit);
  const { status, message } = useHolder(sections);
  if (status === RequestStatus.requesting || status === RequestStatus.notRequested) {
    return (
      <div className={css.status}>
        <Spinner />
      </div>
    );
  }
  return (
    <div className={css.status} role="status">
      <p>{message ?? text('noContentAvailable')}</p>
      <SecondaryButton label={text('tryAgain')} onPressed={() => void sections.load()} />
    </div>
  );
}
