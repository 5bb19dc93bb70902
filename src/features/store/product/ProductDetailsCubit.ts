/*
 * Keeps the state behind a product page: the sizes, the selected one, the quantity, and how
 * loading and requests are going. load fills it from the repository, unless the route brought an
 * accessory, which is selected from the start. Adding to the basket and asking for information
 * both go through #do, which marks the state busy, waits for the result, counts an answer, and
 * then tells of the failure or reports and tells of the success.
 */
import { commerceItemOf } from '#blocks/basket/commerceItems.ts';
import { numberOf } from '#blocks/basket/prices.ts';
import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { type ModelAccessory, productFromJson, type StoreProduct } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import { storeListName } from '#features/store/storeListName.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { CartCubit } from '#frame/cart/CartCubit.ts';
import type { CatalogueRouteArgs } from '#frame/navigation/routeArgs.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { text } from '#l10n/texts.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

export interface ProductDetailsState {
  /** The same product, each time in another size. */
  readonly sizes: readonly StoreProduct[];
  /**
   * Null before a product is there, and also after a successful load that brought an empty list.
   */
  readonly selected: StoreProduct | null;
  readonly quantity: number;
  readonly status: RequestStatus;
  readonly message: string;
  /** While what the user has asked for is being done. */
  readonly isBusy: boolean;
  /** How often that has come to an end. */
  readonly answers: number;
}

interface Surroundings {
  store: StoreRepository;
  cart: CartCubit;
  analytics: AnalyticsService;
}

/** One product, to be bought, or to be called back about. */
export class ProductDetailsCubit extends Cubit<ProductDetailsState> {
  readonly #args: CatalogueRouteArgs;
  readonly #with: Surroundings;

  constructor(args: CatalogueRouteArgs, surroundings: Surroundings) {
    // An accessory from the route counts as loaded, so the page can show it without a request. Its
    // sizes stay empty.
    const selected = args.accessory ? productOf(args.accessory) : null;
    const status = selected ? RequestStatus.completedWithSuccess : RequestStatus.notRequested;
    super({ sizes: [], selected, quantity: 1, status, message: '', isBusy: false, answers: 0 });
    this.#args = args;
    this.#with = surroundings;
  }

  /**
   * Being an arrow property, it keeps its this when the page passes it on as a bare handler, as it
   * does with chooseQuantity.
   */
  load = async (): Promise<void> => {
    const { id, type } = this.#args;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#with.store.loadProductDetails(id, type);
    // A failure touches just status and message; sizes and selection stay as they were.
    if (!result.ok) {
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
      return;
    }
    // The first of the sizes is selected. For an empty list the default gives null, and no view is
    // reported.
    const [selected = null] = result.value;
    if (selected) this.#reportView(selected);
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, sizes: result.value, selected }));
  };

  /**
   * Compares by reference, so it expects one of the objects in sizes. Tapping the size already
   * selected keeps the quantity.
   */
  selectSize = (selected: StoreProduct): void => {
    // Of another one there may be fewer.
    if (selected !== this.state.selected) this.emit(this.copy({ selected, quantity: 1 }));
  };

  chooseQuantity = (quantity: number): void => this.emit(this.copy({ quantity }));

  addToBasket = async (): Promise<void> => {
    // Read before the wait, so the event names the size and quantity that were asked for, even if
    // the user has chosen others meanwhile.
    const { selected, quantity } = this.state;
    if (!selected) return;
    const { cart, analytics } = this.#with;
    // The items written after the spread replace those from saleOf, which know nothing of the
    // chosen quantity.
    await this.#do(cart.add(selected, this.#args.type, quantity), 'addedToBasketSuccessMessage', () =>
      analytics.logAddToCartEvent({ ...saleOf(selected), items: [commerceItemOf(selected, { quantity })] }),
    );
  };

  requestMoreInfo = async (): Promise<void> => {
    const { selected } = this.state;
    if (!selected) return;
    const { store, analytics } = this.#with;
    // Only a function so far; #do calls it once the request has succeeded.
    const report = () =>
      analytics.executeEvent('exploreAccessoriesRequestedMoreInfo', {
        browse_accessories_product_name: selected.product_title,
        browse_accessories_product_code: selected.product_id ?? '',
      });
    // Takes two ids: that of the selected product, which for an accessory is the accessory's own,
    // and the one the page was opened with.
    const request = store.requestCallback(selected.id, this.#args.id);
    await this.#do(request, 'requestInfoSuccessMessage', report, tellSendFailure);
  };

  /** What came of it is told on whatever page the user is by then. */
  async #do(
    request: Promise<ApiResult<unknown>>,
    successMessage: 'addedToBasketSuccessMessage' | 'requestInfoSuccessMessage',
    report: () => void,
    tellFailure = ({ message }: ApiFailure) => showToastMessage(message),
  ): Promise<void> {
    // The request is already under way, since the caller made the promise.
    this.emit(this.copy({ isBusy: true }));
    // Failures have to arrive as a result. A rejected promise would leave this method here, with
    // isBusy still true.
    const result = await request;
    // Failures count as answers too. The state is read after the wait, so the count goes on from
    // its latest value, from 0 to 1 for the first request.
    this.emit(this.copy({ isBusy: false, answers: this.state.answers + 1 }));
    if (!result.ok) return tellFailure(result.failure);
    report();
    showToastMessage(text(successMessage));
  }

  /**
   * Runs for the product a load has selected; choosing another size later reports nothing.
   */
  #reportView(product: StoreProduct): void {
    const { id, type, listName } = this.#args;
    const sale = saleOf(product);
    this.#with.analytics.logSelectItemEvent({
      item_list_id: String(id),
      item_list_name: storeListName(type, listName),
      items: sale.items,
    });
    this.#with.analytics.logViewItemEvent(sale);
  }
}

/**
 * A price that gives no number, such as NaN, counts as 0.
 */
const saleOf = (product: StoreProduct) => ({
  currency: product.currency ?? '',
  value: numberOf(product.price) || 0,
  items: [commerceItemOf(product)],
});

/**
 * An accessory brings neither price nor stock nor sizes, just enough to be shown and asked about.
 * Its number serves as the product code.
 */
const productOf = ({ id, name, image_url, number, description }: ModelAccessory): StoreProduct =>
  productFromJson({ id, product_title: name, image_link: image_url, product_id: number, description });
