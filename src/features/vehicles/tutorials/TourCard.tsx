/*
 * Draws a card that offers the tour, with a picture that fits the current theme. The theme is
 * watched through its cubit, so a change of theme swaps the picture. The button logs the start,
 * leaves the current page and goes to the home route with a flag that asks for the tour, so the
 * tour itself is not run here.
 */
import { useHolder } from '#core/useHolder.ts';
import type { AppThemeTypes } from '#data/models/enumerations.ts';
import { AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import css from './TourCard.module.css';

/**
 * Typed by theme, so a theme added to AppThemeTypes does not compile until it has a picture here.
 * Two themes may share one, as the last two do.
 */
const pictures: Readonly<Record<AppThemeTypes, AssetPath>> = {
  vesmar: 'assets/images/coachmark_image_vesmar.svg',
  bastrel: 'assets/images/coachmark_image_bastrel.svg',
  tiravon: 'assets/images/coachmark_image_tiravon.svg',
  strataveil: 'assets/images/coachmark_image_stratavale.svg',
  quenmoor: 'assets/images/coachmark_image_stratavale.svg',
};

/** Offers the tour that explains the home page and the tabs once more. */
export function TourCard() {
  const { text } = useTexts();
  const look = useHolder(get(AppThemeCubit));
  return (
    <RoundedBox padded className={css.card}>
      <div className={css.texts}>
        <Icon path="assets/images/ic_coachmark_header.svg" color="var(--brand-dark)" />
        <h2 className={css.title}>{text('coachmarksTitle')}</h2>
        <p className={css.description}>{text('coachmarksDescription')}</p>
        <PrimaryButton label={text('viewButtonTitle')} height={32} fitsContent onPressed={startTour} />
      </div>
      <Icon path={pictures[look]} className={css.picture} />
    </RoundedBox>
  );
}

function startTour(): void {
  const navigation = get(NavigationService);
  const analytics = get(AnalyticsService);
  analytics.executeEvent('startTutorialHelp');
  // The way home is also logged as a click on the home tab, though it starts from this button.
  analytics.executeEvent('homeDashboardTabClick', sectionOpenedParams('home'));
  // The pop acts on the page that is open when it is called, so it has to come before the change
  // to the home route.
  navigation.popIfPossible(true);
  navigation.goToRoute('/home', { showTutorial: true });
}
