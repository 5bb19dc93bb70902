import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ViewLife } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** What has become of a choice: the app has to start over with it, nothing else is to be done, or it can't be had. */
export type ChoiceOutcome = 'startsOver' | 'settled' | 'refused';

/**
 * Has the choice on a page take effect once the user leaves it: by its back button, for another tab or in any other
 * way. `leave` is for the button.
 */
export function useChoiceOnLeaving(apply: () => Promise<ChoiceOutcome>) {
  const navigation = get(NavigationService);
  const life = useContext(ViewLife);
  const [isStillHere] = useState(() => navigation.watchPlace());
  const [isLeaving, setLeaving] = useState(false);
  const isApplying = useRef(false);

  const applyOnce = async (): Promise<ChoiceOutcome> => {
    if (isApplying.current) return 'refused';
    isApplying.current = true;
    setLeaving(true);
    const outcome = await apply();
    isApplying.current = false;
    setLeaving(false);
    if (outcome === 'startsOver') startOver();
    return outcome;
  };

  /** Who has turned to another tab goes on there. Nobody is called away from a page that he has opened above the tabs. */
  const startOver = () => {
    const { pages, tab } = navigation.state;
    if (isStillHere()) navigation.goToRoute('/');
    else if (pages.at(-1)?.path === 'tabs') navigation.goToRoute('/', { tab });
  };

  const leave = async () => {
    if ((await applyOnce()) === 'settled') life.end();
  };

  const latest = useRef(applyOnce);
  useLayoutEffect(() => {
    latest.current = applyOnce;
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
