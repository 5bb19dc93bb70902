/*
 * Draws the picture from the user's data as a button and pushes the profile route when it is
 * tapped.
 */
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import css from './ProfileHeaderButton.module.css';

/** The user's picture, which leads to his profile. */
export function ProfileHeaderButton() {
  const { text } = useTexts();
  // The selector narrows the cubit's state to the picture's address, the one part of it that is
  // drawn here.
  const url = useHolder(get(UserDataCubit), ({ user }) => user.profile_image_url);
  // What pushRoute returns is dropped, so nothing here waits for the page it opens.
  const openProfile = () => void get(NavigationService).pushRoute('/manage_profile_home');
  // Goes to NetworkSvgImage as its placeholder and has the same class as the picture, so one style
  // rule sizes both.
  const nobody = (
    <Icon path="assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg" className={css.picture} />
  );
  return (
    <PlainButton
      className={css.button}
      onTap={openProfile}
      aria-label={text('profileTitle')}
      data-coach-mark="keyProfile"
    >
      <NetworkSvgImage url={url} fit="cover" className={css.picture} placeholder={nobody} />
    </PlainButton>
  );
}
