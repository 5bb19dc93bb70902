/*
 * Fills the screen with the logo, an optional title, the message and an optional button. The brand
 * flag is asked twice, for the status bar and for the kind of button, so both change together. It
 * keeps no state: the caller hands in finished texts and what the button does.
 */
import { isVesmarBrand } from '#frame/configuration.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import css from './BrandMessagePage.module.css';

interface BrandMessagePageProps {
  title?: string;
  message: string;
  buttonLabel?: string;
  onButton?: () => void;
}

/** Takes up the whole screen when nothing else can be done. Its button, if any, is the only way out. */
export function BrandMessagePage({ title, message, buttonLabel, onButton }: BrandMessagePageProps) {
  const { upper } = useTexts();
  useStatusBarStyle('--brand-ground', isVesmarBrand);
  const Button = isVesmarBrand ? SecondaryButton : PrimaryButton;
  // Without a title the message itself becomes the h1, so there is a heading either way. The
  // button depends on its label alone: onButton without buttonLabel draws nothing.
  return (
    <div className={css.page}>
      <Icon path={brandAssets.appLogo} className={css.logo} />
      <div className={css.texts}>
        {title && <h1 className={css.title}>{upper(title)}</h1>}
        <BidiText as={title ? 'p' : 'h1'} className={css.message}>
          {message}
        </BidiText>
        {buttonLabel && <Button label={buttonLabel} onPressed={onButton} />}
      </div>
    </div>
  );
}
