import type { UserAddress } from '#data/models/address.ts';
import { Mirror } from '#frame/network/Mirror.ts';
import type { AddressRepository } from './AddressRepository.ts';

/** The address book for whoever changes it without showing it. */
export const unseenAddresses = (addresses: AddressRepository) =>
  new Mirror<readonly UserAddress[]>({
    known: () => [],
    ask: () => addresses.getAddresses(null),
    show: () => undefined,
  });
