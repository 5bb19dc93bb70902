import { useContext } from 'react';
import { useHolder, ViewLife } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** Whether the user sees the page in which it is used. */
export const useIsInSight = (): boolean => useHolder(get(NavigationService), useContext(ViewLife).isInSight);
