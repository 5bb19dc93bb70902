import { type RefObject, useEffect, useRef, useState } from 'react';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import { BranchCenterViewModeEnum, type LocatorTab } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { installedNavigationApps, type LocatorNavigateOption } from '#platform/mapApps.ts';
import { BranchInfoCard } from '#ui/controls/cards/BranchInfoCard.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { giveFocus } from '#ui/focus/giveFocus.ts';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { BranchListView } from './BranchListView.tsx';
import css from './BranchMapListView.module.css';
import { branchTextForTab } from './branches.ts';
import { contactActionsOf } from './contactActions.ts';
import { LocationsPanel } from './LocationsPanel.tsx';
import { BranchMapView } from './map/BranchMapView.tsx';

interface BranchMapListViewProps {
  /** What the branches are shown for: decides on their marks, opening hours and contact actions. */
  tab: LocatorTab;
  /** Null until they are known. */
  branches: readonly BranchModel[] | null;
  selectedBranch: BranchModel | null;
  /** Why it is closed, if it is. */
  closureNotice?: string | null;
  /**
   * Called with nothing when the user closes the card of the chosen one. Keep the same function: each card of a long list
   * is drawn anew for another one.
   */
  onSelected: (branch: BranchModel | null) => void;
  /** Called in its place for a choice in the list. */
  onListSelected?: (branch: BranchModel) => void;
  /** What scrolls of the list beside a map. */
  sideList?: RefObject<HTMLDivElement | null>;
  /** On small screens, which have room for one of them. */
  viewMode?: BranchCenterViewModeEnum;
  /** Of the user, while the app may know it: see `useOwnPosition`. */
  ownPosition: Coordinates | null;
  isLoading?: boolean;
  /** Stands above a list without a map. */
  listTitle?: string;
  /** How near a chosen branch is looked at on large screens. */
  wideZoom?: number;
  /** One of them is being chosen, so the list beside a map is open from the start. */
  isChoice?: boolean;
  /** It is chosen for a booking. */
  fromBooking?: boolean;
  /** Given when the branches could not be loaded. */
  onTryAgain?: () => void;
  /** Why they couldn't. */
  fault?: string | null;
}

/** Branches or stations on a map and in a list, which follow each other. Fills the space that it gets. */
export function BranchMapListView(props: BranchMapListViewProps) {
  const { tab, branches, selectedBranch, closureNotice, onSelected, ownPosition, isLoading, listTitle } = props;
  const { viewMode = BranchCenterViewModeEnum.map, wideZoom = 8, isChoice = false, fromBooking = false } = props;
  const { onListSelected = onSelected, onTryAgain, fault } = props;
  const { isCompactLayout } = useLayout();
  const { spoken } = useTexts();
  const view = useRef<HTMLDivElement>(null);
  const cover = useRef<HTMLDivElement>(null);
  const [isListOpen, setListOpen] = useState(isChoice);
  const [canDrawMap, setCanDrawMap] = useState(true);
  const navigationApps = useNavigationApps();
  const contactActions = selectedBranch
    ? contactActionsOf(selectedBranch, { tab, fromBooking, navigationApps })
    : undefined;

  const hasMap = canDrawMap && !(isCompactLayout && viewMode === BranchCenterViewModeEnum.list);
  const hasCard = hasMap && isCompactLayout;
  const list = !hasCard && (
    <BranchListView
      tab={tab}
      branches={branches}
      selectedBranch={selectedBranch}
      closureNotice={closureNotice}
      // A small screen has them on the card over the map.
      contactActions={isCompactLayout && canDrawMap ? undefined : contactActions}
      onSelect={onListSelected}
    />
  );
  const selectOnMap = (branch: BranchModel) => {
    setListOpen(true);
    onSelected(branch);
    // The card over the map, once it is drawn, is read out from its heading.
    requestAnimationFrame(() => {
      const heading = cover.current?.querySelector('h2');
      if (heading) giveFocus(heading);
    });
  };
  const closeCard = () => {
    const pin = view.current?.querySelector<HTMLElement>('[aria-pressed="true"]');
    if (pin) giveFocus(pin);
    onSelected(null);
  };
  return (
    <div ref={view} className={css.view}>
      {hasMap ? (
        <BranchMapView
          tab={tab}
          branches={branches}
          selectedBranch={selectedBranch}
          ownPosition={ownPosition}
          selectionZoom={isCompactLayout ? 15 : wideZoom}
          coveredBy={cover}
          onMarkerTap={selectOnMap}
          onUnavailable={() => setCanDrawMap(false)}
        />
      ) : (
        <div className={css.listAlone}>
          {!canDrawMap && <p role="status">{spoken('mapUnavailable')}</p>}
          <TitledSection title={listTitle} upperCaseTitle>
            {list}
          </TitledSection>
        </div>
      )}
      {hasMap && !hasCard && (
        <div ref={cover} className={css.panel}>
          <LocationsPanel isOpen={isListOpen} onToggled={setListOpen} list={props.sideList}>
            {list}
          </LocationsPanel>
        </div>
      )}
      {hasCard && selectedBranch && (
        <div ref={cover} className={css.card}>
          <BranchInfoCard
            name={selectedBranch.name ?? ''}
            address={selectedBranch.street}
            openingTime={branchTextForTab(selectedBranch, tab)}
            notice={closureNotice}
            onClear={closeCard}
            services={contactActions}
            onServiceTap={action => action.run()}
          />
        </div>
      )}
      {isLoading && !branches && <LoadingOverlay />}
      {onTryAgain && !branches && (
        <div className={css.failure}>
          <LoadFailure message={fault} onTryAgain={onTryAgain} />
        </div>
      )}
    </div>
  );
}

/** The outside map apps of the device. */
function useNavigationApps(): readonly LocatorNavigateOption[] {
  const [apps, setApps] = useState<readonly LocatorNavigateOption[]>([]);
  useEffect(() => void installedNavigationApps().then(setApps), []);
  return apps;
}
