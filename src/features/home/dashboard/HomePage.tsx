import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { NotificationBell } from '#blocks/inbox/NotificationBell.tsx';
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { MenuSectionModel } from '#data/models/menu.ts';
import { DashboardBloc } from '#features/home/tabs/DashboardBloc.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { LoadStatusView } from '#ui/controls/LoadStatusView.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { ProfileHeaderButton } from '#ui/frames/ProfileHeaderButton.tsx';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { DashboardCarBanner } from './DashboardCarBanner.tsx';
import { Greeting } from './Greeting.tsx';
import css from './HomePage.module.css';
import { headerLogos } from './headerLogos.ts';
import { HomeSection, hasContent } from './sections/HomeSection.tsx';

export default page('/home', {
  start: (_, args) => {
    const sections = get(HomeSectionsCubit);
    if (sections.state.status !== RequestStatus.completedWithSuccess) void sections.load();
    if (args?.showTutorial) get(DashboardBloc).add({ type: 'ShowTutorialEvent' });
  },
  view: HomePage,
});

/** What a signed-in user sees first. */
function HomePage() {
  const { isCompactLayout } = useLayout();
  const look = useHolder(get(AppThemeCubit));
  const sections = useHolder(get(HomeSectionsCubit), state => state.sections.filter(hasContent));
  const isInboxOpening = useHolder(get(InboxCubit), state => state.isOpening);
  const inOrder = sections.toSorted((one, other) => one.order - other.order);
  const show = (section: MenuSectionModel) => <HomeSection key={section.id} section={section} />;
  const body = (
    <div className={isCompactLayout ? css.column : css.columns}>
      <div className={css.column}>
        <Greeting />
        <DashboardCarBanner />
        {sections.length ? inOrder.filter(({ order }) => order < 2).map(show) : <SectionsStatus />}
      </div>
      <div className={css.column}>{inOrder.filter(({ order }) => order >= 2).map(show)}</div>
    </div>
  );
  return (
    <BrandScaffold
      leading={isCompactLayout && <ProfileHeaderButton />}
      trailing={<NotificationBell />}
      isLoading={isInboxOpening}
      titleView={<Icon path={headerLogos[look]} className={css.logo} />}
      topInset={8}
      uncappedBody
      scrollBody={body}
    />
  );
}

function SectionsStatus() {
  const sections = get(HomeSectionsCubit);
  const { status, message } = useHolder(sections);
  return <LoadStatusView status={status} message={message} onTryAgain={() => void sections.load()} />;
}
