/*
 * Draws the state of the start as StartupCubit reports it. At first the page stays empty, then the
 * logo and a progress bar appear if the start takes long, and a failure brings a message with a
 * button to try again. The other outcomes aren't drawn here.
 */
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { AppLogoBanner } from '#ui/controls/pictures/AppLogoBanner.tsx';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import css from './SplashPage.module.css';
import { StartupCubit } from './StartupCubit.ts';

export default page('/', { view: SplashPage });

/** Shown while the app finds out where to begin. */
function SplashPage() {
  const startup = get(StartupCubit);
  const { text, spoken } = useTexts();
  const { progress, takesLong, outcome } = useHolder(startup);
  const isSignedIn = useHolder(get(UserDataCubit), ({ loggedInID }) => loggedInID > 0);
  useStatusBarStyle('--brand-dark', true);
  // A failure takes the place of the bar even when the start took long. Trying again clears the
  // outcome and sets takesLong at once, so the bar returns without the first delay.
  const hasFailed = outcome?.kind === 'failed';

  return (
    <div className={css.page} data-signed-in={isSignedIn}>
      {(takesLong || hasFailed) && <AppLogoBanner />}
      {hasFailed && (
        <div className={css.failure} role="alert">
          <p>{outcome.message}</p>
          <SecondaryButton label={text('tryAgain')} onPressed={() => void startup.tryAgain()} />
        </div>
      )}
      {takesLong && !hasFailed && <progress className={css.progress} value={progress} aria-label={spoken('loading')} />}
    </div>
  );
}
