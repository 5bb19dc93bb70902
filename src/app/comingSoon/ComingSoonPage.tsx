/*
 * Leads the user on from a place that has nothing to show yet. Signed-in users can go home or log
 * out, others go to the page before login.
 */
import { useState } from 'react';
import { showLogoutSheet } from '#blocks/logout/showLogoutSheet.tsx';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import css from './ComingSoonPage.module.css';

export default page('/', { view: ComingSoonPage });

/** In place of a page that is still to be built: says so and leads on. */
function ComingSoonPage() {
  const { text } = useTexts();
  const navigation = get(NavigationService);
  // Keeps the answer from the first drawing, so the back button doesn't come or go when the stack
  // changes while this page is still visible.
  const [canGoBack] = useState(navigation.canPop);
  // Read without subscribing: a change of user doesn't redraw this page by itself.
  const { isSignedIn } = get(UserDataCubit);
  const body = (
    <div className={css.message}>
      <p className="text8">{text('comingSoonMessage')}</p>
      <PrimaryButton label={text('home')} onPressed={() => navigation.goToRoute(isSignedIn ? '/home' : '/prelogin')} />
      {isSignedIn && <SecondaryButton label={text('logOut')} onPressed={showLogoutSheet} />}
    </div>
  );
  return <BrandScaffold title={text('comingSoon')} showBackButton={canGoBack} body={body} />;
}
