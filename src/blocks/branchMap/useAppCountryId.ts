import { useEffect } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';

/** Whose branches are shown. The country is found anew when it is not known yet. */
export function useAppCountryId(): number | undefined {
  const location = get(LocationDataCubit);
  const countryId = useHolder(location, () => location.effectiveAppCountry?.id);
  useEffect(() => {
    if (countryId === undefined) void location.settleAppCountry();
  }, [location, countryId]);
  return countryId;
}
