import { useContext, useLayoutEffect } from 'react';
import { ViewLife } from '#core/useHolder.ts';
import { confirmDiscardChanges } from '#ui/dialogs/confirmDiscardChanges.ts';

/**
 * Closes a form by its own buttons, once whoever has begun to fill it in agrees. Whatever else would close it asks him
 * too: see `mayLeaveFor`.
 */
export function useLeaveForm(hasEntries: () => boolean): () => Promise<void> {
  const life = useContext(ViewLife);
  useLayoutEffect(() => life.keep(hasEntries));
  return async () => {
    if (!hasEntries() || (await confirmDiscardChanges())) life.end();
  };
}
