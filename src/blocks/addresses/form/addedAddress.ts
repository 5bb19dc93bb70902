import type { UserAddress } from '#data/models/address.ts';

/** The new address in the reply to its being added. */
export function addedAddress(
  addresses: readonly UserAddress[],
  known: readonly UserAddress[],
  isDefault: boolean,
): UserAddress | null {
  const unknown = addresses.filter(({ id }) => !known.some(other => other.id === id));
  // When the known ones are not all, its place tells: the default address comes first, then the newest.
  const place = isDefault || addresses.length < 2 ? 0 : 1;
  return (unknown.length === 1 ? unknown[0] : addresses[place]) ?? null;
}
