/*
 * Connects React with the drawn map. Until useMapDrawing yields a drawing, a spinner is shown and
 * the effects do nothing; once it is there, they run again and hand it the user's position and the
 * marks. Camera, marks and tap buttons work from one list of placed branches, which keeps its
 * identity while the data stays equal. That lets them recognise the selected branch by reference.
 */
import { dequal } from 'dequal';
import { type RefObject, useEffect, useMemo, useRef } from 'react';
import { createPortal } from 'react-dom';
import { isSameBranch, type PlacedBranch } from '#blocks/branchMap/branches.ts';
import { useHolder } from '#core/useHolder.ts';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import type { LocatorTab } from '#data/models/enumerations.ts';
import { appConfig } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { isRightToLeft } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import css from './BranchMapView.module.css';
import { insetsOf } from './insets.ts';
import { MapMarkers } from './MapMarkers.tsx';
import { markerIcon } from './markerIcons.ts';
import { hasTiles } from './tiles.ts';
import { useMapCamera } from './useMapCamera.ts';
import { useMapDrawing } from './useMapDrawing.ts';

interface BranchMapViewProps {
  tab: LocatorTab;
  /** Null until they are known; the map then stays where it is. */
  branches: readonly BranchModel[] | null;
  selectedBranch: BranchModel | null;
  /** Of the user, while the app may know it. */
  ownPosition: Coordinates | null;
  /** How near a chosen branch is looked at. */
  selectionZoom: number;
  /** A view that lies over the map. What matters on the map keeps clear of it. */
  coveredBy: RefObject<HTMLElement | null>;
  onMarkerTap: (branch: BranchModel) => void;
  /** The device can't draw maps. */
  onUnavailable: () => void;
}

/** Branches or stations on a map. Those without a position are left out. */
export function BranchMapView(props: BranchMapViewProps) {
  const { tab, selectedBranch, ownPosition, selectionZoom, coveredBy, onMarkerTap, onUnavailable } = props;
  const { spoken, locale } = useTexts();
  const look = useHolder(get(AppThemeCubit));
  const frame = useRef<HTMLDivElement>(null);
  const drawing = useMapDrawing(frame, onUnavailable);
  // Keeps the old array while the content is equal. Otherwise each reply would give a new list
  // below and set off the effect that draws the marks.
  const branches = useSame(props.branches);
  const placed = useMemo(() => (branches ?? []).filter(isPlaced), [branches]);
  // The selected branch may be another object than its twin in the list, so the one from the list
  // is taken. The marks and MapMarkers compare with === and indexOf and would miss any other. A
  // selected branch without a position gives null.
  const selected = placed.find(branch => isSameBranch(branch, selectedBranch)) ?? null;
  // A function, not a value, so that the covering view is measured at the moment of a move and not
  // at the last render.
  const insets = () => insetsOf(frame.current, coveredBy.current, isRightToLeft(locale));
  // Null and an empty list mean different things to the camera: not known yet, or known and
  // without a place on the map.
  useMapCamera(drawing, { branches: branches && placed, selected, ownPosition, selectionZoom, insets });

  // A null position is passed on as well, since it removes the user's dot.
  useEffect(() => drawing?.showUser(ownPosition), [drawing, ownPosition]);
  useEffect(() => {
    const marks = placed.map(branch => {
      const isSelected = branch === selected;
      return { at: branch.location, icon: markerIcon(tab, look, isSelected), isSelected };
    });
    drawing?.showMarks(marks);
  }, [drawing, placed, selected, tab, look]);

  // The drawing itself notices only moves that come from an input event on the map. Moves started
  // by these buttons carry none, so the flag is set here, before the move begins.
  const byUser = (move: () => void) => () => {
    if (drawing) drawing.isMovedByUser = true;
    move();
  };
  return (
    <div className={css.view}>
      <div ref={frame} className={css.map} dir="ltr" />
      {drawing ? (
        <>
          {createPortal(
            <MapMarkers drawing={drawing} branches={placed} selected={selected} onTap={onMarkerTap} />,
            drawing.surface,
          )}
          <div className={css.controls}>
            <IconButton icon="assets/images/ic_plus.svg" label={spoken('zoomIn')} onTap={byUser(drawing.zoomIn)} />
            <IconButton icon="assets/images/ic_minus.svg" label={spoken('zoomOut')} onTap={byUser(drawing.zoomOut)} />
            {ownPosition && (
              <IconButton
                icon="assets/images/icons/map/my_position.svg"
                label={spoken('myPosition')}
                onTap={byUser(() => drawing.moveTo(ownPosition, insets(), 14))}
              />
            )}
          </div>
          {hasTiles() && <HtmlTextView html={appConfig.mapTilesAttribution} className={css.attribution} />}
        </>
      ) : (
        <div className={css.loader}>
          <Spinner />
        </div>
      )}
    </div>
  );
}

const isPlaced = (branch: BranchModel): branch is PlacedBranch => branch.location !== null;

/** Each reply brings new records; what counts is whether they say anything new. */
function useSame<Value>(value: Value): Value {
  // Returns the earlier value while the new one is deeply equal, so that it can stand in
  // dependency lists.
  const last = useRef(value);
  if (!dequal(last.current, value)) last.current = value;
  return last.current;
}
