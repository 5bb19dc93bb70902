import { useEffect, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { Coordinates } from '#data/models/branch.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { isLocationUsable } from '#platform/geolocation.ts';

/** Where the user is, when the app follows his device and the device tells. */
export function useOwnPosition(): Coordinates | null {
  const { autoDetectLocationEnabled, lastKnownLocation } = useHolder(get(LocationDataCubit));
  const [isUsable, setUsable] = useState(false);
  useEffect(() => {
    if (autoDetectLocationEnabled) void isLocationUsable().then(setUsable);
  }, [autoDetectLocationEnabled]);
  return autoDetectLocationEnabled && isUsable ? lastKnownLocation : null;
}
