import { addressFault, isAddressComplete } from '#blocks/addresses/addressTexts.ts';
import type { confirmAddressPhone } from '#blocks/addresses/confirmAddressPhone.ts';
import { Cubit } from '#core/Cubit.ts';
import { Latest } from '#core/Latest.ts';
import type { Result } from '#core/Result.ts';
import type { UserAddress } from '#data/models/address.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { DeliveryMethodMode } from '#data/models/enumerations.ts';
import type { Cart } from '#data/models/store.ts';
import type { CartCubit } from '#frame/cart/CartCubit.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { OrderRecorder } from './OrderRecorder.ts';
import type { openPaymentPage } from './openPaymentPage.ts';

export interface CheckoutState {
  /** As the backend last answered it, which knows what the chosen delivery costs. */
  readonly cart: Cart;
  readonly billingAddress: UserAddress | null;
  readonly deliveryMethod: DeliveryMethodMode;
  readonly deliveryAddress: UserAddress | null;
  /** Where the order is picked up. */
  readonly showroom: BranchModel | null;
  /** What the basket's costs are for, since the backend has been told so. */
  readonly pricedMethod: DeliveryMethodMode;
  readonly isLoading: boolean;
}

type Choice = Partial<Pick<CheckoutState, 'billingAddress' | 'deliveryMethod' | 'deliveryAddress' | 'showroom'>>;

interface Collaborators {
  cart: CartCubit;
  recorder: OrderRecorder;
  navigation: NavigationService;
  confirmPhone: typeof confirmAddressPhone;
  openPayment: typeof openPaymentPage;
}

/** Leads from a basket to its order. */
export class CheckoutCubit extends Cubit<CheckoutState> {
  readonly #with: Collaborators;
  readonly #stopFollowing: () => void;
  /** Of what the order costs. */
  readonly #checks = new Latest();

  constructor(collaborators: Collaborators, cart: Cart) {
    const address = cart.addresses?.find(address => address.default) ?? null;
    const deliveryMethod = cart.showroom ? DeliveryMethodMode.pickup : DeliveryMethodMode.delivery;
    super({
      cart,
      billingAddress: address,
      deliveryMethod,
      deliveryAddress: address,
      showroom: cart.showroom,
      pricedMethod: deliveryMethod,
      isLoading: false,
    });
    this.#with = collaborators;
    // Whatever changes the basket, this is what will be paid.
    this.#stopFollowing = collaborators.cart.subscribe(({ cart }) => cart?.line_items?.length && this.#follow(cart));
  }

  override close(): void {
    this.#stopFollowing();
    super.close();
  }

  /** The backend looks whether the order can be carried out like this, and what it costs then. */
  choose = async (choice: Choice): Promise<void> => {
    const { billingAddress, deliveryAddress } = this.state;
    const isSame = billingAddress?.id === deliveryAddress?.id;
    // In whichever list it was deleted, the address is gone for both.
    const isDeleted = choice.billingAddress === null || choice.deliveryAddress === null;
    this.emit(this.copy({ ...(isSame && isDeleted && noAddress), ...choice }));
    this.#renewAddresses([choice.billingAddress, choice.deliveryAddress]);
    if (!this.#target) return;
    if (!this.state.billingAddress) {
      if (choice.deliveryAddress) showToastMessage(text('validBillingAddressError'));
      return;
    }
    const checked = await this.#checkOut({ isCheck: true });
    if (checked.ok && choice.deliveryAddress) this.#dropUnknown(checked.value, ['billingAddress']);
  };

  /** Answers whether all that the order needs is there, and says what is missing. */
  check = (): boolean => {
    const fault = this.#fault;
    if (fault) showToastMessage(text(fault));
    return !fault;
  };

  /** Has the user pay, unless he has done so already: then his order is what comes next. */
  placeOrder = async (): Promise<void> => {
    if (this.state.isLoading) return;
    const isStillHere = this.#with.navigation.watchPlace();
    const earlier = await this.#during(this.#with.recorder.settle());
    if (!earlier.ok || earlier.value || !(await this.#isDeliverable())) return;
    const sent = await this.#checkOut({ isCheck: false });
    if (sent.ok) await this.#pay(sent.value, isStillHere);
  };

  /** A phone number that is yet to be confirmed is none. */
  get #fault(): TextKey | null {
    const { billingAddress, deliveryMethod, deliveryAddress, showroom } = this.state;
    if (!billingAddress || !isAddressComplete(billingAddress)) return 'validBillingAddressError';
    if (deliveryMethod === DeliveryMethodMode.pickup) return showroom ? null : 'selectShowRoomMessage';
    const fault = addressFault(deliveryAddress);
    return fault === 'verifyPhoneErrorMessage' ? null : fault;
  }

  /** The carrier must be able to call: a number that nobody has confirmed yet is confirmed first. */
  async #isDeliverable(): Promise<boolean> {
    const { deliveryMethod, deliveryAddress } = this.state;
    if (deliveryMethod === DeliveryMethodMode.pickup || !deliveryAddress || deliveryAddress.verified) return true;
    const setLoading = (isLoading: boolean) => this.emit(this.copy({ isLoading }));
    if (!(await this.#with.confirmPhone(deliveryAddress, setLoading))) return false;
    this.emit(this.copy({ deliveryAddress: { ...deliveryAddress, verified: true } }));
    return true;
  }

  async #pay({ line_items, additional_information }: Cart, isStillHere: () => boolean): Promise<void> {
    const { redirect_url: url, cart_id: cartId = null } = additional_information ?? {};
    if (!url) return showToastMessage(text('somethingWentWrong'));
    const { cart, recorder, openPayment } = this.#with;
    const basket = { countryId: cart.state.countryId, lines: line_items ?? [] };
    await this.#during(recorder.follow(basket, async () => (isStillHere() ? openPayment(url, cartId) : 'left')));
  }

  async #checkOut({ isCheck }: { isCheck: boolean }): Promise<ApiResult<Cart>> {
    const isLatest = this.#checks.begin();
    const { cart } = this.#with;
    const { deliveryMethod } = this.state;
    const request = {
      billing_address_id: this.state.billingAddress?.id ?? -1,
      delivery_address_id: null,
      showroom_cxp_id: null,
      ...this.#target,
      check_stock_availability: isCheck,
    };
    const result = await this.#during(cart.checkOut(request));
    if (result.ok) {
      if (isLatest()) this.emit(this.copy({ pricedMethod: deliveryMethod }));
    } else {
      // An address may be gone.
      const now = await this.#during(cart.review(), { isQuiet: true });
      if (now.ok) this.#dropUnknown(now.value, ['billingAddress', 'deliveryAddress']);
    }
    return result;
  }

  /** What was chosen has to be among the addresses that the basket names, if it names any. */
  #dropUnknown({ addresses }: Cart, choices: readonly ('billingAddress' | 'deliveryAddress')[]): void {
    if (!addresses?.length) return;
    for (const choice of choices) {
      const isKnown = addresses.some(({ id }) => id === this.state[choice]?.id);
      if (!isKnown) this.emit(this.copy({ [choice]: null }));
    }
  }

  /** To where the goods go; null while that is open. */
  get #target() {
    const { deliveryMethod, deliveryAddress, showroom } = this.state;
    if (deliveryMethod === DeliveryMethodMode.pickup) return showroom && { showroom_cxp_id: showroom.cxp_id };
    return deliveryAddress && { delivery_address_id: deliveryAddress.id };
  }

  #follow(cart: Cart): void {
    this.emit(this.copy({ cart }));
    this.#renewAddresses(cart.addresses ?? []);
  }

  /** The chosen addresses, which may be the same one, follow their changes. */
  #renewAddresses(known: readonly (UserAddress | null | undefined)[]): void {
    const { billingAddress, deliveryAddress } = this.state;
    const now = (chosen: UserAddress | null) => known.find(address => address?.id === chosen?.id) ?? chosen;
    this.emit(this.copy({ billingAddress: now(billingAddress), deliveryAddress: now(deliveryAddress) }));
  }

  async #during<Value, Failure extends { message: string }>(
    request: Promise<Result<Value, Failure>>,
    { isQuiet = false } = {},
  ): Promise<Result<Value, Failure>> {
    this.emit(this.copy({ isLoading: true }));
    const result = await request;
    this.emit(this.copy({ isLoading: false }));
    if (!result.ok && !isQuiet) showToastMessage(result.failure.message);
    return result;
  }
}

const noAddress = { billingAddress: null, deliveryAddress: null };
