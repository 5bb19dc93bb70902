import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './VerifiedBadge.module.css';

interface VerifiedBadgeProps {
  isVerified: boolean;
  onVerify: () => void;
}

/** Marks an e-mail address, a phone number or a vehicle as verified, or offers to verify it. */
export function VerifiedBadge({ isVerified, onVerify }: VerifiedBadgeProps) {
  const { text, spoken } = useTexts();
  return isVerified ? (
    <Icon path="assets/images/ic_green_tick.svg" size={20} label={spoken('verified')} />
  ) : (
    <PlainButton className={css.button} aria-label={text('verifyButton')} onTap={onVerify}>
      <Icon path="assets/images/verify.svg" size={20} color="var(--brand-dark)" />
    </PlainButton>
  );
}
