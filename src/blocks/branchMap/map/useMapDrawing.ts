/*
 * Loads the map code on demand, draws one map into the given element and hands it to the component
 * through state, which is null until the map stands. When the frame, the language, the served
 * countries or the texts change, the effect removes the old map and makes a new one. Colours come
 * from the element's CSS properties. The centre is the country's position, which the camera hook
 * also uses when there are no branches and no position of the user.
 */
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { Coordinates } from '#data/models/branch.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { MapDrawing } from './MapDrawing.ts';

/** Draws a map into an element, in the app's language. The code for it comes with the first map. */
export function useMapDrawing(frame: RefObject<HTMLElement | null>, onUnavailable: () => void): MapDrawing | null {
  const { locale, text } = useTexts();
  const served = useHolder(get(CountryDataCubit), ({ countries }) => countries ?? []);
  const [drawing, setDrawing] = useState<MapDrawing | null>(null);
  // Callers may pass a new function at each render without the map being drawn again.
  const giveUp = useEffectEvent(onUnavailable);

  useEffect(() => {
    const container = frame.current;
    if (!container) return;
    // Cleanup can come during either wait below. Before the map exists there is nothing to remove,
    // so `draw` checks this flag after each wait and removes a late map itself.
    let isGone = false;
    let made: MapDrawing | undefined;
    const draw = async () => {
      const { MapDrawing } = await import('./MapDrawing.ts');
      if (isGone) return;
      made = await MapDrawing.on(container, {
        language: { locale, served },
        colors: colorsOf(container),
        centre: countryPosition(),
        label: text('map'),
      });
      if (isGone) made.remove();
      else setDrawing(made);
    };
    // A failed import and a failed drawing both end here, but an element already left reports
    // nothing.
    draw().catch(() => isGone || giveUp());
    return () => {
      isGone = true;
      // Taken from the state too, so that nobody goes on using a removed map.
      setDrawing(null);
      made?.remove();
    };
  }, [frame, locale, served, text]);
  return drawing;
}

/** Of the app country, for a map that has nothing else to show. */
export const countryPosition = (): Coordinates =>
  get(LocationDataCubit).state.lastKnownLocation ?? { latitude: 25.2, longitude: 55.27 };

function colorsOf(element: HTMLElement) {
  const styles = getComputedStyle(element);
  // The value of a custom property may keep the spaces around it.
  const color = (name: string) => styles.getPropertyValue(`--map-${name}`).trim();
  return {
    land: color('land'),
    water: color('water'),
    border: color('border'),
    street: color('street'),
    highway: color('highway'),
    text: color('text'),
    user: color('user'),
  };
}
