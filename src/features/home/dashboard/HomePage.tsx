/*
 * Puts the home screen together from parts that each read their own shared holder, so the page
 * passes little data down. On start it has the sections followed and the push token uploaded,
 * without waiting for either. The layout then decides where the vehicle status stands, and the
 * order of each section decides its pane. Loading and failure of the sections are shown in one
 * place, between the car banner and the first sections.
 */
import { CartBadge } from '#blocks/basket/CartBadge.tsx';
import { NotificationBell } from '#blocks/inbox/NotificationBell.tsx';
import { RoadsideAssistanceBloc } from '#blocks/roadside/RoadsideAssistanceBloc.ts';
import { VehicleStatusBanner } from '#blocks/vehicles/VehicleStatusBanner.tsx';
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus, VehicleStatus } from '#data/models/enumerations.ts';
import { useTour } from '#features/home/tour/useTour.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { pageCover } from '#frame/pageCover.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { TwoPaneLayout } from '#ui/controls/layout/TwoPaneLayout.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { ProfileHeaderButton } from '#ui/frames/ProfileHeaderButton.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { DashboardCarBanner } from './DashboardCarBanner.tsx';
import { Greeting } from './Greeting.tsx';
import css from './HomePage.module.css';
import { headerLogos } from './headerLogos.ts';
import { HomeSection, hasContent } from './sections/HomeSection.tsx';
import { useHomeContext } from './useHomeContext.ts';
import { useReminderOffer } from './useReminderOffer.ts';

/**
 * None of this holds up the page: the calls run on while it is drawn, and the sections appear when
 * their holder has them.
 */
export default page('/home', {
  start: (_, args) => {
    // Since they were asked for, the device may have been found in another country.
    void get(HomeSectionsCubit).follow();
    void get(AppDataCubit).uploadPushToken();
    if (args?.showTutorial) get(AnalyticsService).executeEvent('startTutorialHome');
  },
  view: HomePage,
});

/** What a signed-in user sees first. */
function HomePage({ args }: { args: RouteArgs['/home'] }) {
  const { isCompactLayout, isNarrowScreen } = useLayout();
  // A phone held sideways has no room for it beside the sections.
  const isStatusFirst = isCompactLayout || isNarrowScreen;
  // The theme's value is the key into headerLogos, so each look needs an entry there.
  const look = useHolder(get(AppThemeCubit));
  const isCovered = useHolder(pageCover);
  const isOpeningCase = useHolder(get(RoadsideAssistanceBloc), ({ isRequesting }) => isRequesting);
  useHomeContext();
  useReminderOffer();
  useTour(args);
  // The status of the vehicle is drawn once, in one of two places: above the car banner on a
  // compact or narrow screen, else at the end of the second pane. Sections with order 0 to 1 go to
  // the first pane and 2 to 3 to the second; one with order 4 would not be shown.
  return (
    <BrandScaffold
      leading={isCompactLayout && <ProfileHeaderButton />}
      trailing={
        <div className={css.signs}>
          <CartBadge />
          <NotificationBell />
        </div>
      }
      isLoading={isCovered || isOpeningCase}
      titleView={<Icon path={headerLogos[look]} className={css.logo} />}
      topInset={8}
      uncappedBody
      body={
        <TwoPaneLayout
          // Who asks for the tour gets it from the top.
          subject={args}
          first={
            <>
              <Greeting />
              {isStatusFirst && <CurrentVehicleStatus />}
              <DashboardCarBanner />
              <SectionsStatus />
              <HomeSections from={0} to={1} />
            </>
          }
          second={
            <>
              <HomeSections from={2} to={3} />
              {!isStatusFirst && <CurrentVehicleStatus />}
            </>
          }
        />
      }
    />
  );
}

function CurrentVehicleStatus() {
  const vehicle = useHolder(get(UserDataCubit), ({ user }) => user.currentCar);
  const report = () => get(AnalyticsService).executeEvent('homeVehicleStatusBannerClicked');
  const banner = <VehicleStatusBanner vehicle={vehicle} onTapped={report} />;
  // The coach mark for adding a vehicle is there while the user has none or a demo one. With a
  // real vehicle the same banner stands without the wrapper, so the tour finds no such mark.
  return !vehicle || vehicle.status === VehicleStatus.demo ? (
    <div data-coach-mark="keyAddVehicle">{banner}</div>
  ) : (
    banner
  );
}

/** The sections whose order lies in this range. */
function HomeSections({ from, to }: { from: number; to: number }) {
  // Sections without content are left out here, by the same test as in SectionsStatus, so that one
  // doesn't count what isn't drawn.
  const sections = useHolder(get(HomeSectionsCubit), state => state.sections.filter(hasContent));
  // Sorting changes an array in place, which is harmless here as filter has made a new one. Orders
  // 3, 1, 2, 0 give 0, 1 for the first pane and 2, 3 for the second.
  return sections
    .filter(({ order }) => order >= from && order <= to)
    .sort((one, other) => one.order - other.order)
    .map(section => <HomeSection key={section.id} section={section} />);
}

/** Sections on show stay there while new ones are on their way, and when those fail to come. */
function SectionsStatus() {
  const cubit = get(HomeSectionsCubit);
  const { status, message, sections } = useHolder(cubit);
  // With sections on show, a request under way stays unseen, but a failure adds its message and
  // the retry to them. With nothing to show, the status view appears whatever the status is.
  if (sections.some(hasContent) && status !== RequestStatus.completedWithFailure) return null;
  const tryAgain = () => {
    // The user's data is caught up along with the sections; neither call waits for the other, so
    // the sections may arrive first.
    void get(UserDataCubit).catchUp();
    void cubit.load();
  };
  return <LoadStatusView status={status} message={message} onTryAgain={tryAgain} />;
}
