import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { createPortal } from 'react-dom';
import { isSameBranch } from '#blocks/branchMap/branches.ts';
import { useHolder } from '#core/useHolder.ts';
import type { BranchModel, Coordinates } from '#data/models/branch.ts';
import type { LocatorTab } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { isRightToLeft } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import css from './BranchMapView.module.css';
import type { Insets } from './MapDrawing.ts';
import { MapMarkers } from './MapMarkers.tsx';
import { markerIcon } from './markerIcons.ts';
import { countryPosition, useMapDrawing } from './useMapDrawing.ts';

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

export type PlacedBranch = BranchModel & { location: Coordinates };

/** Branches or stations on a map. Those without a position are left out. */
export function BranchMapView(props: BranchMapViewProps) {
  const { tab, branches, selectedBranch, ownPosition, selectionZoom, coveredBy, onMarkerTap, onUnavailable } = props;
  const { spoken, locale } = useTexts();
  const look = useHolder(get(AppThemeCubit));
  const frame = useRef<HTMLDivElement>(null);
  const drawing = useMapDrawing(frame, onUnavailable);
  const placed = (branches ?? []).filter((branch): branch is PlacedBranch => branch.location !== null);
  const selected = placed.find(branch => isSameBranch(branch, selectedBranch)) ?? null;

  const insets = () => insetsOf(frame.current, coveredBy.current, isRightToLeft(locale));
  const drawMarks = useEffectEvent(() => {
    const marks = placed.map(branch => {
      const isSelected = branch === selected;
      return { at: branch.location, icon: markerIcon(tab, look, isSelected), isSelected };
    });
    drawing?.showMarks(marks);
  });
  const showSelected = useEffectEvent(() => {
    if (selected) drawing?.moveTo(selected.location, insets(), selectionZoom);
  });
  const showBranches = useEffectEvent(() => {
    if (!branches) return;
    const places = placed.map(({ location }) => location);
    if (selected) showSelected();
    else if (!places.length) drawing?.moveTo(ownPosition ?? countryPosition(), insets(), 5);
    else drawing?.fit(ownPosition ? [ownPosition, nearestTo(ownPosition, places)] : places, insets());
  });
  // A device may take seconds to find out where it is.
  const showAroundUser = useEffectEvent(() => drawing?.isMovedByUser || showBranches());

  const branchesKey = branches && placed.map(keyOf).join();
  const selectedKey = selected && keyOf(selected);
  // Each reply brings new records; what counts is whether they stand for other branches.
  // biome-ignore-start lint/correctness/useExhaustiveDependencies: the effects read the records themselves
  useEffect(drawMarks, [drawing, tab, look, branchesKey, selectedKey]);
  useEffect(showBranches, [drawing, branchesKey]);
  useEffect(() => void showAroundUser(), [ownPosition !== null]);
  useEffect(showSelected, [selectedKey]);
  // biome-ignore-end lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => drawing?.showUser(ownPosition), [drawing, ownPosition]);

  return (
    <div className={css.view}>
      <div ref={frame} className={css.map} dir="ltr" />
      <div className={css.loader}>
        <Spinner />
      </div>
      {drawing && (
        <>
          {createPortal(
            <MapMarkers drawing={drawing} branches={placed} selected={selected} onTap={onMarkerTap} />,
            drawing.surface,
          )}
          <div className={css.controls}>
            <IconButton icon="assets/images/ic_plus.svg" label={spoken('zoomIn')} onTap={drawing.zoomIn} />
            <IconButton icon="assets/images/ic_minus.svg" label={spoken('zoomOut')} onTap={drawing.zoomOut} />
            {ownPosition && (
              <IconButton
                icon="assets/images/icons/map/my_position.svg"
                label={spoken('myPosition')}
                onTap={() => drawing.moveTo(ownPosition, insets(), 14)}
              />
            )}
          </div>
        </>
      )}
    </div>
  );
}

/** As the crow flies. The backend's order may start from where the user was before. */
function nearestTo(user: Coordinates, places: readonly Coordinates[]): Coordinates {
  const width = Math.cos((user.latitude * Math.PI) / 180);
  const distance = ({ latitude, longitude }: Coordinates) =>
    Math.hypot(latitude - user.latitude, (longitude - user.longitude) * width);
  return places.reduce((nearest, place) => (distance(place) < distance(nearest) ? place : nearest));
}

const keyOf = ({ id, location }: PlacedBranch) => id ?? `${location.latitude} ${location.longitude}`;

/** Room for the markers, for the buttons at the end, and for what lies over the map at one of its edges. */
function insetsOf(map: HTMLElement | null, cover: HTMLElement | null, isMirrored: boolean): Insets {
  const [left, right] = isMirrored ? [85, 50] : [50, 85];
  const insets = { top: 70, bottom: 40, left, right };
  if (!map || !cover) return insets;
  const [whole, covered] = [map.getBoundingClientRect(), cover.getBoundingClientRect()];
  if (covered.width > whole.width / 2) return { ...insets, bottom: whole.bottom - covered.top + 16 };
  return isMirrored
    ? { ...insets, right: whole.right - covered.left + right }
    : { ...insets, left: covered.right - whole.left + left };
}
