import { useEffect, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { Coordinates } from '#data/models/branch.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { getUserLocation, latestUserLocation } from '#platform/geolocation.ts';

/** Where the user is, when the app follows his device and the device tells. */
export function useOwnPosition(): Coordinates | null {
  const { autoDetectLocationEnabled, lastTimeStamp } = useHolder(get(LocationDataCubit));
  const [position, setPosition] = useState<Coordinates | null>(latestUserLocation);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the app has just looked for the device anew
  useEffect(() => {
    if (autoDetectLocationEnabled) void getUserLocation().then(setPosition);
  }, [autoDetectLocationEnabled, lastTimeStamp]);
  return autoDetectLocationEnabled ? position : null;
}
