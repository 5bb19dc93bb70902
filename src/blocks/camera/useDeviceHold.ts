import { useEffect, useState } from 'react';
import type { Turn } from '#core/geometry.ts';
import { followDeviceHold } from '#platform/deviceHold.ts';
import { useLayout } from '#ui/theme/useLayout.ts';

/** By how much to turn what the camera sees so that it stands upright. On a wide screen the app has turned itself. */
export function useDeviceHold(): Turn {
  const { isCompactLayout } = useLayout();
  const [turn, setTurn] = useState<Turn>(0);
  useEffect(() => followDeviceHold(setTurn), []);
  return isCompactLayout ? turn : 0;
}
