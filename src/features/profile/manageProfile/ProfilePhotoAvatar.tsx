/*
 * Draws the profile picture with a camera button on it, and leaves the choosing and uploading of a
 * new photo to the parent through onCameraTap.
 */
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import css from './ProfilePhotoAvatar.module.css';

interface ProfilePhotoAvatarProps {
  imageUrl: string | null;
  onCameraTap: () => void;
}

/** The user's picture, which he can replace. */
export function ProfilePhotoAvatar({ imageUrl, onCameraTap }: ProfilePhotoAvatarProps) {
  const { spoken } = useTexts();
  // Handed to NetworkSvgImage as its placeholder, since imageUrl may be null.
  const nobody = (
    <Icon
      path="assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg"
      color="var(--brand-dark)"
      className={css.placeholder}
    />
  );
  // The button contains nothing but an icon, so the aria-label is what gives it a name for screen
  // readers.
  return (
    <div className={css.avatar}>
      <NetworkSvgImage url={imageUrl} fit="cover" className={css.picture} placeholder={nobody} />
      <PlainButton className={css.camera} onTap={onCameraTap} aria-label={spoken('changePhoto')}>
        <Icon path="assets/images/icons/manage_profile/ic_camera_new.svg" color="var(--brand-dark)" size={20} />
      </PlainButton>
    </div>
  );
}
