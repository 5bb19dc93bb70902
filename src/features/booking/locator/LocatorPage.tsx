/*
 * Draws the locator screen from one LocatorBloc, which holds the chosen tab, its branches and the
 * selection. What the user does goes to the bloc as events, and the new state comes back through
 * useHolder to the tab bar and the map with its list. Messages and a missing location arrive
 * through a listener, as they belong to a moment and not to the layout. Two effects feed the bloc
 * from outside: one asks for the branches at the start and for each other country, the other tells
 * it that the user has come back.
 */
import { useCallback, useContext, useEffect, useRef } from 'react';
import { BranchMapListView } from '#blocks/branchMap/BranchMapListView.tsx';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { useAppCountryId } from '#blocks/branchMap/useAppCountryId.ts';
import { useOwnPosition } from '#blocks/branchMap/useOwnPosition.ts';
import { useHolder, useHolderListener, ViewLife } from '#core/useHolder.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { LocatorTab, locatorTabLabels, RequestStatus, UserType } from '#data/models/enumerations.ts';
import { AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';
import { onComingBack } from '#frame/comingBack.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ChoiceChipBar } from '#ui/controls/fields/ChoiceChipBar.tsx';
import { showOpenSettingsDialog } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LocatorBloc } from './LocatorBloc.ts';
import css from './LocatorPage.module.css';

/**
 * Reports the tab the new bloc starts with. Later changes of tab are reported by the bloc itself,
 * so the first view would go uncounted without this.
 */
export default page('/home/locator', {
  holders: () => ({ locator: new LocatorBloc(get(LocatorRepository), get(AnalyticsService)) }),
  start: ({ locator: { state } }) =>
    get(AnalyticsService).executeEvent('locatorScreenViewed', sectionOpenedParams(state.tab)),
  view: LocatorPage,
});

function LocatorPage({ locator }: { locator: LocatorBloc }) {
  const { text } = useTexts();
  const { tab, shownBranches, selectedBranch, closureNotice, devicePosition, status, fault } = useHolder(locator);
  // A function, asked when an event comes in, so the answer holds for that moment and not for the
  // last render.
  const { isInSight } = useContext(ViewLife);
  const ownPosition = useOwnPosition();
  // Shared by the tab bar, which scrolls it, and the list view, which is given it to attach.
  const sideList = useRef<HTMLDivElement>(null);
  const countryId = useAppCountryId();
  // The bloc ignores a selection of the tab already shown unless its last request failed, so
  // trying again is offered in that state alone.
  const hasFailed = status === RequestStatus.completedWithFailure;
  // The bloc drops the branches it holds and shows the current tab anew, so one event serves both
  // the first load and a change of country.
  const loadBranches = () => locator.add({ type: 'LocatorBranchesRequested' });
  const select = useCallback(
    (branch: BranchModel | null) => locator.add({ type: 'LocatorBranchSelected', branch }),
    [locator],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another country has other branches
  useEffect(loadBranches, [locator, countryId]);
  // What onComingBack returns becomes the clean-up of the effect, so it must stay the value of
  // this arrow function.
  useEffect(() => onComingBack(() => isInSight() && locator.add({ type: 'LocatorResumed' })), [locator, isInSight]);
  useHolderListener(locator, ({ message, isLocationMissing }) => {
    if (isInSight()) showToastMessage(message ?? '');
    if (isLocationMissing) void showOpenSettingsDialog({ title: text('enableLocationServiceTitle') });
  });

  // The position used for the station search goes before the page's own one, which fills in while
  // a tab is loading or shows branches.
  return (
    <BrandScaffold
      title={text('locator')}
      showBackButton
      topInset={0}
      sideInset={0}
      uncappedBody
      body={
        <div className={css.page}>
          <TabBar locator={locator} onTapped={() => sideList.current?.scrollTo(0, 0)} />
          <div className={css.map}>
            <BranchMapListView
              tab={tab}
              branches={shownBranches}
              selectedBranch={selectedBranch}
              closureNotice={closureNotice}
              onSelected={select}
              sideList={sideList}
              ownPosition={devicePosition ?? ownPosition}
              wideZoom={15}
              fault={fault}
              isLoading={status === RequestStatus.requesting}
              onTryAgain={hasFailed ? () => locator.add({ type: 'LocatorTabSelected', tab }) : undefined}
            />
          </div>
        </div>
      }
    />
  );
}

function TabBar({ locator, onTapped }: { locator: LocatorBloc; onTapped: () => void }) {
  const { text } = useTexts();
  const selected = useHolder(locator, ({ tab }) => tab);
  // The charging tab is for demo users and for those with at least one electric car: two cars with
  // ev false and true are enough, one with ev false is not.
  const hasCharging = useHolder(get(UserDataCubit), ({ user }) => {
    return user.kind === UserType.demo || user.cars.some(({ ev }) => ev);
  });
  const options = Object.values(LocatorTab)
    .filter(tab => tab !== LocatorTab.evStation || hasCharging)
    .map(tab => ({ value: tab, label: text(locatorTabLabels[tab]) }));
  return (
    <ChoiceChipBar
      className={css.tabs}
      options={options}
      selected={selected}
      onSelected={tab => {
        // Runs for the tab already shown too, so tapping it again brings the list back to its top
        // although the bloc may load nothing.
        onTapped();
        locator.add({ type: 'LocatorTabSelected', tab });
      }}
    />
  );
}
