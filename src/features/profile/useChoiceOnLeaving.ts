import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ViewLife } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** What has become of a choice: the app has to start over with it, nothing else is to be done, or it can't be had. */
export type ChoiceOutcome = 'startsOver' | 'settled' | 'refused';

/**
 * Has the choice on a page take effect once the user leaves it, by its back button, for another tab or in any other
 * way.
 */
export function useChoiceOnLeaving(apply: () => Promise<ChoiceOutcome>) {
  const navigation = get(NavigationService);
  const life = useContext(ViewLife);
  const [isLeaving, setLeaving] = useState(false);
  const isApplying = useRef(false);

  const applyOnce = async (): Promise<ChoiceOutcome> => {
    if (isApplying.current) return 'refused';
    isApplying.current = true;
    setLeaving(true);
    const outcome = await apply();
    isApplying.current = false;
    setLeaving(false);
    return outcome;
  };

  const leave = async () => {
    const outcome = await applyOnce();
    if (outcome === 'startsOver') navigation.goToRoute('/');
    if (outcome === 'settled') life.end();
  };

  const turnAway = async () => {
    const outcome = await applyOnce();
    const { pages, tab } = navigation.state;
    // Above the tabs, and without them, everything is made anew anyway.
    if (outcome === 'startsOver' && pages.at(-1)?.path === 'tabs') navigation.goToRoute('/', { tab });
  };
  const latest = useRef(turnAway);
  useLayoutEffect(() => {
    latest.current = turnAway;
  });
  useEffect(() => {
    const { tab } = navigation.state;
    let isHere = true;
    return navigation.subscribe(state => {
      const wasHere = isHere;
      isHere = !life.isOver() && state.tab === tab;
      if (wasHere && !isHere) void latest.current();
    });
  }, [navigation, life]);

  return { isLeaving, leave };
}
