/*
 * Shows the settings menu from a table of sections and opens the page of the entry that is tapped.
 * A tap is reported first, then an entry with an alert asks the user, and then the page is pushed.
 * What that page returns flows back to the menu, which scrolls to its top if the answer is true.
 */
import { useRef } from 'react';
import { showLogoutSheet } from '#blocks/logout/showLogoutSheet.tsx';
import { DailyAlertType } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page, type RoutePath } from '#frame/navigation/routes.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import { ItemListView } from '#ui/controls/lists/ItemListView.tsx';
import { LogOutRow } from '#ui/controls/rows/LogOutRow.tsx';
import { showEnglishServiceAlert } from '#ui/dialogs/englishServiceAlert.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';

/**
 * SettingsPage can be named before its declaration because function declarations are hoisted.
 */
export default page('/settings', { view: SettingsPage });

interface Setting {
  title: TextKey;
  icon: AssetPath;
  /**
   * Narrows the known routes to those below /settings/. The path '/languageSettings' would not
   * compile here, while '/settings/languageSettings' does.
   */
  path: Extract<RoutePath, `/settings/${string}`>;
  /** As the reports know it. */
  reportedAs: string;
  /** By which the tour finds it. */
  coachMark?: string;
  /** Its text is in English only. */
  alert?: DailyAlertType;
}

/**
 * Sections and entries appear in the order given here. Section titles and entry paths double as
 * React keys, so a title must be unique among the sections and a path within its section.
 */
const sections: readonly { title: TextKey; settings: readonly Setting[] }[] = [
  {
    title: 'settings',
    settings: [
      {
        title: 'location',
        icon: 'assets/images/icons/shared/ic_location.svg',
        path: '/settings/location',
        reportedAs: 'location',
        coachMark: 'keyLocation',
      },
      {
        title: 'language',
        icon: 'assets/images/menu_language.svg',
        path: '/settings/languageSettings',
        reportedAs: 'language',
        coachMark: 'keyLanguage',
      },
      {
        title: 'manageProfile',
        icon: 'assets/images/icons/manage_profile/ic_manage_profile_placeholder.svg',
        path: '/settings/manage_profile',
        reportedAs: 'manage_profile',
      },
      {
        title: 'savedAddresses',
        icon: 'assets/images/menu_address_book.svg',
        path: '/settings/saved_addresses',
        reportedAs: 'saved_addresses',
      },
    ],
  },
  {
    title: 'info',
    settings: [
      {
        title: 'tutorialSettingsTitle',
        icon: 'assets/images/ic_play.svg',
        path: '/settings/tutorial_help',
        reportedAs: 'tutorial',
      },
      { title: 'about', icon: 'assets/images/menu_about.svg', path: '/settings/about', reportedAs: 'about' },
      {
        title: 'termsConditionsTitle',
        icon: 'assets/images/menu_terms.svg',
        path: '/settings/termsConditions',
        reportedAs: 'terms_and_conditions',
        alert: DailyAlertType.termsConditions,
      },
      {
        title: 'privacyPolicy',
        icon: 'assets/images/menu_privacy.svg',
        path: '/settings/privacyPolicy',
        reportedAs: 'privacy_policy',
        alert: DailyAlertType.privacyPolicy,
      },
    ],
  },
];

/** The tab with the app's settings, and with what there is to know about it. */
function SettingsPage() {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  // Marks the menu in the document, so that the surrounding main element can be found from it.
  const menu = useRef<HTMLDivElement>(null);
  // False from a declined alert and undefined from a page that returns nothing both leave the
  // scroll position as it is. The optional calls cover a menu that is no longer mounted or has no
  // main element around it.
  const open = async (setting: Setting) => {
    // The tour that starts from there ends at the first of them.
    if (await openSetting(setting)) menu.current?.closest('main')?.scrollTo({ top: 0, behavior: 'smooth' });
  };
  // The data-coach-mark attribute is left out of the document for entries without a coachMark,
  // since React drops undefined attributes. The log-out row stands below the grid and opens its
  // own sheet, so it doesn't pass through openSetting.
  const list = (
    <div ref={menu}>
      <ResponsiveGrid columns={2} spacing={24}>
        {sections.map(({ title, settings }) => (
          <ItemListView key={title} title={text(title)}>
            {settings.map(setting => (
              <div key={setting.path} data-coach-mark={setting.coachMark}>
                <ChevronCard label={text(setting.title)} icon={setting.icon} onTap={() => void open(setting)} />
              </div>
            ))}
          </ItemListView>
        ))}
      </ResponsiveGrid>
      <LogOutRow onLogOut={() => void showLogoutSheet()} />
    </div>
  );
  // The body may grow to 600 on a compact layout and to 1000 otherwise, where the grid is given
  // two columns to fill.
  return (
    <BrandScaffold title={text('settingsAndInfo')} bodyMaxWidth={isCompactLayout ? 600 : 1000} scrollBody={list} />
  );
}

/** Answers whether its page wants the menu at its top. */
async function openSetting({ path, reportedAs, alert }: Setting): Promise<boolean | undefined> {
  // Reported before the alert, so a tap counts even if the user then decides against opening the
  // page.
  get(AnalyticsService).executeEvent('settingsAccessed', { service_name: reportedAs });
  // The alert has to be awaited, or the page would open behind the question. Entries without an
  // alert skip this and go straight on.
  if (alert && !(await showEnglishServiceAlert(alert, ['en']))) return false;
  // The promise settles with the result of the pushed page, so the caller may wait for as long as
  // that page is open.
  return get(NavigationService).pushRoute<boolean>(path);
}
