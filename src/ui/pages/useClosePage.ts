import { useContext } from 'react';
import { ViewLife } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** Closes the page in which it is used with a result, and no other page if the user has left this one meanwhile. */
export function useClosePage(): (result?: unknown) => void {
  const life = useContext(ViewLife);
  return result => {
    if (!life.isOver()) get(NavigationService).popIfPossible(result);
  };
}
