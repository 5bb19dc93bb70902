import { useHolder } from '#core/useHolder.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { useIsInSight } from './useIsInSight.ts';

/** Whether neither another page nor a dialog lies above the page in which it is used. */
export function useIsOnTop(): boolean {
  const hasModal = useHolder(modals, all => all.length > 0);
  return useIsInSight() && !hasModal;
}
