/*
 * Turns a branch and the tab it is shown in into buttons, each with a title, an icon and a
 * function to run. On a station tab there is one button for each navigation app that was passed
 * in. On the other tabs a fixed order of options is filtered, and the option's name is the key
 * into the tables of texts, icons, events and handlers. A tap there first reports its analytics
 * event and then runs the handler. The services menu is read when the list is built, so a later
 * change of the menu shows only in a new list.
 */
import type { BranchModel } from '#data/models/branch.ts';
import { type LocatorMoreOption, type LocatorTab, Menu, MenuActionStatus } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get } from '#frame/locator.ts';
import { text } from '#l10n/texts.ts';
import { type LocatorNavigateOption, openMapApp } from '#platform/mapApps.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import type { ServiceIcon } from '#ui/controls/cards/ServiceIconStrip.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { callPhoneNumber, launchEmailComposer, openExternalUrl } from '#ui/links/openLink.ts';
import { isStationTab } from './branches.ts';
import { navigationAppIcons, showDirections } from './directions.ts';
import { openBookService } from './openBookService.ts';

export interface ContactAction extends ServiceIcon {
  run: () => unknown;
}

interface Circumstances {
  tab: LocatorTab;
  /** The branch is being chosen for a booking, so that it offers none. */
  fromBooking: boolean;
  navigationApps: readonly LocatorNavigateOption[];
}

/** What the user can do with a branch or a station. */
export function contactActionsOf(branch: BranchModel, circumstances: Circumstances): readonly ContactAction[] {
  const { tab, fromBooking, navigationApps } = circumstances;
  const { location } = branch;
  // Stations skip the option tables: their buttons open an app directly, send no analytics event
  // from here and ignore the booking flag.
  if (isStationTab(tab)) {
    return navigationApps.map(app => ({
      title: text(app),
      icon: navigationAppIcons[app],
      run: () => location && openMapApp(app, location),
    }));
  }
  // The menu is asked only outside a booking. Either reason is enough to leave the booking option
  // out.
  return contactActionsForTab(tab, fromBooking || !isBookingOffered())
    .filter(option => option !== 'navigate' || location)
    .map(option => ({
      title: text(labels[option]),
      icon: icons[option],
      run: () => {
        // An option without a booking event of its own falls back to its plain one. A call during
        // a booking reports bookServiceCallShowroomClick, otherwise callShowroomClick.
        const { kind, kindFromBooking = kind } = events[option];
        const parameters = { section_opened: tab, showroom: branch.name ?? '' };
        get(AnalyticsService).executeEvent(fromBooking ? kindFromBooking : kind, parameters);
        return handlers[option](branch, tab);
      },
    }));
}

function contactActionsForTab(tab: LocatorTab, hideBooking: boolean): readonly LocatorMoreOption[] {
  const contacts = ['call', 'email', 'visitWebsite', 'navigate'] as const;
  return tab === 'service' && !hideBooking ? ['bookAService', ...contacts] : contacts;
}

/**
 * A menu without a booking entry counts as offering it, since undefined differs from both
 * statuses. Only an entry that is disabled or restricted hides the option.
 */
function isBookingOffered(): boolean {
  const entry = get(ServicesMenuCubit).state.menuItems.find(({ key }) => key === Menu.bookAService);
  return entry?.status !== MenuActionStatus.disable && entry?.status !== MenuActionStatus.restricted;
}

/** Text keys. */
const labels = {
  call: 'locatorCallTitle',
  email: 'commonEmail',
  visitWebsite: 'website',
  navigate: 'locatorNavigateTitle',
  bookAService: 'bookAServiceTitle',
} as const satisfies Record<LocatorMoreOption, string>;

const icons: Record<LocatorMoreOption, AssetPath> = {
  call: 'assets/images/ic_call_new.svg',
  email: 'assets/images/icons/more_options/ic_mail_new.svg',
  visitWebsite: 'assets/images/menu_language.svg',
  navigate: 'assets/images/icons/more_options/ic_navigate_new.svg',
  bookAService: 'assets/images/icons/ic_number_services.svg',
};

const events: Record<LocatorMoreOption, { kind: FireBaseEventName; kindFromBooking?: FireBaseEventName }> = {
  call: { kind: 'callShowroomClick', kindFromBooking: 'bookServiceCallShowroomClick' },
  email: { kind: 'emailClick', kindFromBooking: 'bookServiceEmailClick' },
  visitWebsite: { kind: 'websiteClick', kindFromBooking: 'bookServiceWebsiteClick' },
  navigate: { kind: 'directionClick', kindFromBooking: 'bookServiceDirectionClick' },
  bookAService: { kind: 'locatorBookAServiceScreenViewed' },
};

const handlers: Record<LocatorMoreOption, (branch: BranchModel, tab: LocatorTab) => unknown> = {
  call: ({ phone }) => callPhoneNumber(phone ?? ''),
  email: ({ email, service_center_email }, tab) => {
    // The service tab writes to the service centre, the other tabs to the branch itself.
    const to = tab === 'service' ? service_center_email : email;
    return to === ''
      ? showToastMessage(text('LocatorBranchContactNotAvailable'))
      : launchEmailComposer({ to: to ?? '' });
  },
  // A null address and an empty one are treated alike: a toast tells the user, and nothing is
  // opened.
  visitWebsite: ({ url }) =>
    url ? openExternalUrl(url) : showToastMessage(text('LocatorWebsiteUrlNotAvailableMessage')),
  // Asks for the map app only after the tap, whereas station buttons already stand for one app
  // each.
  navigate: ({ location }) => location && showDirections(location),
  bookAService: branch => openBookService(branch),
};
