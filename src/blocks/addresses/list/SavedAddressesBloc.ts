import { AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { confirmAddressPhone } from '#blocks/addresses/confirmAddressPhone.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import type { SavedAddressesArgs } from '#frame/navigation/routeArgs.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { Mirror } from '#frame/network/Mirror.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type SavedAddressesEvent =
  /** Makes it a list from which one address of a country is chosen. */
  | { type: 'SavedAddressesArgsReceived'; args: SavedAddressesArgs }
  | { type: 'SavedAddressesLoadRequested' }
  /** An address was saved. */
  | { type: 'SavedAddressesReplaced'; message: string }
  /** Without a saved address, as far as the form knows. */
  | { type: 'SavedAddressFormLeft' }
  | { type: 'SavedAddressSelected'; address: UserAddress }
  | { type: 'SavedAddressDeleteRequested'; address: UserAddress }
  | { type: 'SavedAddressOtpRequested'; address: UserAddress };

export interface SavedAddressesState {
  /** Null until they have been loaded. */
  readonly addresses: readonly UserAddress[] | null;
  readonly selected: UserAddress | null;
  /** Null when those of all countries are listed. */
  readonly countryId: number | null;
  readonly isLoading: boolean;
}

export const newSavedAddresses = (): SavedAddressesBloc =>
  new SavedAddressesBloc(get(AddressRepository), confirmAddressPhone);

/** The user's address book, or the part of it from which he chooses one address. */
export class SavedAddressesBloc extends Bloc<SavedAddressesEvent, SavedAddressesState> {
  readonly #repository: AddressRepository;
  readonly #confirmPhone: typeof confirmAddressPhone;
  readonly #mirror: Mirror<readonly UserAddress[]>;

  constructor(repository: AddressRepository, confirmPhone: typeof confirmAddressPhone) {
    super({ addresses: null, selected: null, countryId: null, isLoading: false });
    this.#repository = repository;
    this.#confirmPhone = confirmPhone;
    this.#mirror = new Mirror({
      known: () => this.state.addresses ?? [],
      ask: () => repository.getAddresses(this.state.countryId),
      show: this.#show,
    });
  }

  protected readonly on: Handlers<SavedAddressesEvent> = {
    SavedAddressesArgsReceived: ({ args }) => {
      this.emit(this.copy(args));
      return this.#load();
    },

    SavedAddressesLoadRequested: () => this.#load(),

    SavedAddressesReplaced: async ({ message }) => {
      showToastMessage(message);
      const result = await this.#request(this.#mirror.load());
      // The list as it was would look as if nothing had been saved.
      if (!result.ok) this.emit(this.copy({ addresses: null }));
    },

    SavedAddressFormLeft: () => void this.#mirror.load(),

    SavedAddressSelected: ({ address }) => this.emit(this.copy({ selected: address })),

    SavedAddressDeleteRequested: async ({ address }) => {
      const deletion = this.#mirror.change(
        () => this.#repository.deleteAddress(address.id, this.state.countryId),
        now => now.every(({ id }) => id !== address.id),
        // An empty answer needn't mean that none is left.
        { takeOver: now => (now.length ? this.#show(now) : this.#mirror.load()) },
      );
      const result = await this.#request(deletion);
      // The user may have left the list by now.
      showToastMessage(result.ok ? text('deleteAddressSuccessMessage') : result.failure.message);
    },

    SavedAddressOtpRequested: async ({ address }) => {
      const setLoading = (isLoading: boolean) => this.emit(this.copy({ isLoading }));
      const proof = await this.#confirmPhone({ ...address, country_id: this.state.countryId }, setLoading);
      if (proof === 'typed') showToastMessage(text('phoneVerificationSuccessMessage'));
      if (proof) return this.#load();
    },
  };

  async #load(): Promise<void> {
    const result = await this.#request(this.#mirror.load());
    // It is no matter any more once the user has left.
    if (!result.ok && !this.isClosed) showToastMessage(result.failure.message);
  }

  async #request<Value>(request: Promise<ApiResult<Value>>): Promise<ApiResult<Value>> {
    this.emit(this.copy({ isLoading: true }));
    const result = await request;
    this.emit(this.copy({ isLoading: false }));
    return result;
  }

  /** The chosen address follows its changes, and is no longer chosen once it is deleted. */
  #show = (addresses: readonly UserAddress[]): void => {
    const selected = addresses.find(({ id }) => id === this.state.selected?.id) ?? null;
    this.emit(this.copy({ addresses, selected }));
  };
}
