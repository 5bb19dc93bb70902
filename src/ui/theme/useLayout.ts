import { useHolder } from '#core/useHolder.ts';
import { type Layout, layoutOf } from './layout.ts';
import { screenSize } from './screen.ts';

/** The layout questions of a screen; it redraws when one of the answers changes, not with each pixel. */
export const useLayout = (): Layout => useHolder(screenSize, layoutOf);
