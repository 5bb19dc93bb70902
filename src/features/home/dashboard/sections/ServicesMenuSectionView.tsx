/*
 * Shows the services either as a grid that the user can rearrange or as a single scrolling row,
 * with a switch between the two. The view and its switch are separate components that agree
 * because both ask useServicesMenu, which reads the shared cubit. A move in the grid goes from
 * arrangeList to the cubit, whose new order then renders here.
 */
import { useId } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { arrangeList } from './arrangeList.ts';
import { MenuTile } from './MenuTile.tsx';
import type { SectionProps } from './SectionProps.ts';
import css from './ServicesMenu.module.css';

/** The services in the order that the user gave them: all of them, to be arranged, or one row that scrolls. */
export function ServicesMenuSectionView({ section }: SectionProps) {
  const { spoken } = useTexts();
  // Ties the tiles to the hidden hint about moving by keyboard; aria-describedby may point at a
  // hidden element.
  const hintId = useId();
  const { items, isFullView } = useServicesMenu(section);
  // Keyed by id, so that a new order moves the same elements, which arrangeList measures before
  // and after.
  const tiles = items.map(item => (
    <li key={item.id}>
      <MenuTile item={item} hintId={isFullView ? hintId : undefined} />
    </li>
  ));
  if (!isFullView) return <ul className={css.row}>{tiles}</ul>;
  return (
    <>
      <ul ref={arrangeable} className={css.grid}>
        {tiles}
      </ul>
      <p id={hintId} hidden>
        {spoken('moveWithShift')}
      </p>
    </>
  );
}

/**
 * Kept outside the component so that the ref stays the same function. A new one at each render
 * would make React attach the list again and lose an item that is being held. What arrangeList
 * answers is passed on as the ref's cleanup.
 */
const arrangeable = (list: HTMLUListElement) =>
  arrangeList(list, (from, to) => get(ServicesMenuCubit).reorderMenuItems(from, to));

/** Chooses between the two, where one row is not enough. */
export function ServicesMenuViewSwitch({ section }: SectionProps) {
  const { text } = useTexts();
  const { fitsRow, isFullView } = useServicesMenu(section);
  if (fitsRow) return null;
  return (
    <PlainButton
      className={css.viewSwitch}
      aria-label={text('viewAll')}
      aria-pressed={isFullView}
      onTap={() => get(ServicesMenuCubit).setServicesMenuFullView(!isFullView)}
    >
      <Icon
        path={isFullView ? 'assets/images/icons/ic_horizontal_view.svg' : 'assets/images/icons/ic_full_view.svg'}
        size={20}
      />
    </PlainButton>
  );
}

/** So many stand beside each other on a phone. */
const columns = 4;

/**
 * Puts the user's own order first and falls back to the section's entries while there is none.
 */
function useServicesMenu({ menu_items }: SectionProps['section']) {
  const { isCompactLayout } = useLayout();
  const { menuItems, isMenuServicesFullView } = useHolder(get(ServicesMenuCubit));
  const items = menuItems.length ? menuItems : (menu_items ?? []);
  // On a compact layout, 4 entries fit and 5 do not; on a wider one any number counts as fitting.
  const fitsRow = !isCompactLayout || items.length <= columns;
  // What fits is shown in full whatever was chosen, so it can be arranged without a switch. With 5
  // entries on a compact layout the stored choice decides.
  return { items, fitsRow, isFullView: fitsRow || isMenuServicesFullView };
}
