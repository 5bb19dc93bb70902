/*
 * Shows a button for each entry of the providers table and hands the type of the tapped one to the
 * owner; no signing in happens here.
 */
import { AuthType } from '#data/models/enumerations.ts';
import { appConfig } from '#frame/configuration.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import css from './SocialSignInSection.module.css';

/** Offers to sign in with an account that the user has elsewhere. */
export function SocialSignInSection({ onProvider }: { onProvider: (provider: AuthType) => void }) {
  const { text, upper } = useTexts();
  // This exit has to stay below the hook, because React wants the same hooks called on every
  // render.
  if (!appConfig.hasIdentityProviders) return null;
  return (
    <section className={css.section}>
      <p className={css.or}>{upper(text('commonOr'))}</p>
      {providers.map(({ type, name, icon }) => (
        <SecondaryButton
          key={type}
          label={text('socialButtonText', text(name))}
          icon={icon}
          keepCase
          onPressed={() => onProvider(type)}
        />
      ))}
    </section>
  );
}

/**
 * The buttons appear in this order. The constant assertion keeps the names and icons as literal
 * types instead of plain strings.
 */
const providers = [
  { type: AuthType.google, name: 'socialAccountGoogle', icon: 'assets/images/ic_google.svg' },
  { type: AuthType.facebook, name: 'socialAccountFacebook', icon: 'assets/images/ic_facebook.svg' },
] as const;
