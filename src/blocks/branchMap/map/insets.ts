/** What other views hide of a map, in pixels. */
export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** Room for the markers, for the buttons at the end, and for what lies over the map at one of its edges. */
export function insetsOf(map: HTMLElement | null, cover: HTMLElement | null, isMirrored: boolean): Insets {
  const [left, right] = isMirrored ? [85, 50] : [50, 85];
  const insets = { top: 70, bottom: 40, left, right };
  if (!map || !cover) return insets;
  const [whole, covered] = [map.getBoundingClientRect(), cover.getBoundingClientRect()];
  if (covered.width > whole.width / 2) return { ...insets, bottom: whole.bottom - covered.top + 16 };
  return isMirrored
    ? { ...insets, right: whole.right - covered.left + right }
    : { ...insets, left: covered.right - whole.left + left };
}
