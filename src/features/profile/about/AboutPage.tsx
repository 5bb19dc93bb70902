/*
 * Shows what the backend tells about the app, with entries for rating it, telling a friend and
 * opening its social networks, above the app and content versions. Opening the page reports the
 * view and loads the content through a cubit of its own. Until there is content, the load view
 * takes its place and offers another try, while title, logo and versions are there from the start.
 * The entries take their addresses from the loaded content.
 */
import { useHolder } from '#core/useHolder.ts';
import type { AboutContent } from '#data/models/appContent.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocalizationCubit } from '#frame/appData/numberHolders.ts';
import { appConfig, isVesmarBrand } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { openExternalUrl } from '#ui/links/openLink.ts';
import { shareText } from '#ui/links/shareText.ts';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { AboutContentCubit } from './AboutContentCubit.ts';
import css from './AboutPage.module.css';

export default page('/settings/about', {
  // The content depends on the user's car or model, which the cubit reads at each load.
  holders: () => ({ about: new AboutContentCubit(get(ApiClient), get(UserDataCubit)) }),
  start: ({ about }) => {
    get(AnalyticsService).executeEvent('aboutScreenViewed');
    void about.load();
  },
  view: AboutPage,
});

function AboutPage({ about }: { about: AboutContentCubit }) {
  const { text } = useTexts();
  // Content decides what is shown, not the status: once it is there, the load view is gone.
  const { content, status, message } = useHolder(about);
  const contentVersion = useHolder(get(LocalizationCubit));
  return (
    <BrandScaffold
      title={text('about')}
      showBackButton
      scrollBody={
        <div className="column24">
          <h2 className={css.title}>{text('careOranthAppText')}</h2>
          {content ? (
            <AboutApp content={content} />
          ) : (
            <LoadStatusView status={status} message={message} onTryAgain={about.load} />
          )}
          <Icon path={brandAssets.darkLogo} className={css.logo} />
          <p className={css.versions}>
            <span>{text('appVersionNumber', appConfig.appVersion)}</span>
            <span>{text('contentVersion', String(contentVersion))}</span>
          </p>
        </div>
      }
    />
  );
}

/**
 * Each address is the name of a field in the loaded content, not a link. The const assertion keeps
 * these names as literal types, so that content[address] type-checks.
 */
const socialNetworks = [
  { name: 'Facebook', icon: 'assets/images/icon_facebook.svg', address: 'facebook_url' },
  { name: 'Instagram', icon: 'assets/images/icon_instagram.svg', address: 'instagram_url' },
  { name: 'Twitter', icon: 'assets/images/icon_twitter.svg', address: 'twitter_url' },
  { name: 'YouTube', icon: 'assets/images/icon_youtube.svg', address: 'youtube_url' },
] as const;

/**
 * A network without an address stays in the list, but its button is disabled. The empty fallback
 * in its onTap is there for the type, since a disabled button does not get that far.
 */
function AboutApp({ content }: { content: AboutContent }) {
  const { text } = useTexts();
  return (
    <>
      {content.description && <HtmlTextView html={content.description} className={css.description} />}
      <ItemList>
        <ChevronCard label={text('rate')} onTap={() => void rate(content)} />
        <ChevronCard label={text('tellAFriend')} onTap={() => void tellFriend(content)} />
      </ItemList>
      <h2 className={css.title}>{text('followUs')}</h2>
      <ul className={css.networks}>
        {socialNetworks.map(({ name, icon, address }) => (
          <li key={name}>
            <PlainButton
              className={css.network}
              aria-label={name}
              disabled={!content[address]}
              onTap={() => void openExternalUrl(content[address] ?? '')}
            >
              <Icon path={icon} size={24} color="var(--brand-dark)" />
            </PlainButton>
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * Uses the imported text function, as hooks such as useTexts may only be called in components or
 * other hooks. The same goes for tellFriend.
 */
async function rate({ rating_url: address }: AboutContent): Promise<void> {
  if (address) await openExternalUrl(address);
  else showToastMessage(text('noContentAvailable'));
  // Also reported when there was no address and only the toast appeared.
  get(AnalyticsService).executeEvent('aboutRateClick');
}

async function tellFriend({ android_store_url, apple_store_url }: AboutContent): Promise<void> {
  // Reported before the sharing starts, so it counts taps, whatever becomes of the message.
  get(AnalyticsService).executeEvent('aboutTellFriendClick');
  // The brand picks a pair of text keys, subject first. The const assertions keep them as literal
  // keys rather than plain strings.
  const [subject, body] = isVesmarBrand
    ? (['vesmarCareEmailSubject', 'vesmarCareEmailbody'] as const)
    : (['quenmoorCareEmailSubject', 'quenmoorCareEmailBody'] as const);
  // Both store addresses go into the body, Android's first, since the friend may have either kind
  // of phone. The order of the two must match the placeholders in the texts.
  await shareText(text(body, android_store_url, apple_store_url), text(subject));
}
