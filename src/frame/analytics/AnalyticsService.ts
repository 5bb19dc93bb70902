import { whenIdle } from '#core/whenIdle.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import type { ItemList, Purchase, Sale } from './commerceEvents.ts';
import type { EventParameters, FireBaseEventName } from './events.ts';

export const sectionOpenedParams = (section: string): EventParameters => ({ section_opened: section });

/** What every event tells of the user, asked for at each event. */
interface Sources {
  user: () => { readonly loggedInID: number; readonly user: { readonly id: number } };
  appData: () => { readonly appTrackingStatus: string | null };
  appCountry: () => { readonly code: string } | null;
}

/** Reports what happens in the app. It never throws, and nobody waits for it. */
export class AnalyticsService {
  readonly #sources: Sources;
  #sender: Promise<Sender> | undefined;

  constructor(sources: Sources) {
    this.#sources = sources;
  }

  /** Every event names its screen, except the opening of the app. */
  executeEvent(kind: FireBaseEventName, parameters: EventParameters = {}, { includeScreen = true } = {}): void {
    this.#send(() => {
      const event = { kind, includeScreen, parameters: { ...parameters }, userProperties: this.#userPropertiesMap() };
      return sender => sender.sendEvent(event);
    });
  }

  setFireBaseUserId(country: string, language: string, userId: string): void {
    this.#send(() => {
      const isAllowed = this.#mayTrackUser();
      return sender => isAllowed && sender.identifyUser(country, language, userId);
    });
  }

  forgetUser = () => this.#send(() => sender => sender.forgetUser());

  logeCommercePurchaseEvent = (order: Purchase) => this.#sendCommerce('purchase', 'cartPaymentSuccess', order);
  logBeginCheckoutEvent = (cart: Sale) => this.#sendCommerce('begin_checkout', 'checkoutInitiated', cart);
  logViewCartEvent = (cart: Sale) => this.#sendCommerce('view_cart', 'viewCart', cart);
  logViewItemEvent = (product: Sale) => this.#sendCommerce('view_item', 'ecommerceViewItem', product);
  logAddToCartEvent = (product: Sale) => this.#sendCommerce('add_to_cart', 'addToCart', product);
  logSelectItemEvent = (choice: ItemList) => this.#sendCommerce('select_item', 'ecommerceSelectItemList', choice);
  logViewItemListEvent = (list: ItemList) => this.#sendCommerce('view_item_list', 'ecommerceViewItemList', list);
  /** The analytics service has no event of its own for this: the line goes as one chosen from a list. */
  logDeleteEvent = (line: Omit<ItemList, 'item_list_name'>) =>
    this.#sendCommerce('select_item', 'deleteCartItem', { ...line, item_list_name: 'cart_product_delete' });

  #sendCommerce(name: string, kind: FireBaseEventName, details: Sale | ItemList): void {
    this.#send(() => sender => sender.sendCommerceEvent(name, kind, details));
  }

  /** What an event tells is gathered at once; it leaves when the sender is there, in the order of the events. */
  #send(prepare: () => (sender: Sender) => unknown): void {
    try {
      const send = prepare();
      this.#sender ??= loadSender();
      void this.#sender.then(send);
    } catch (error) {
      if (import.meta.env?.DEV) console.warn('An analytics event is lost:', error);
    }
  }

  #userPropertiesMap(): EventParameters {
    const { loggedInID, user } = this.#sources.user();
    const isSignedIn = loggedInID >= 1;
    return {
      userLoggedIn: isSignedIn ? 'True' : 'False',
      languageSelected: requestLanguageCode().toUpperCase(),
      countrySelected: this.#sources.appCountry()?.code || 'UAE',
      ...(isSignedIn && this.#mayTrackUser() && { userId: user.id }),
    };
  }

  #mayTrackUser(): boolean {
    const status = this.#sources.appData().appTrackingStatus;
    return status === 'authorized' || status === 'notSupported';
  }
}

type Sender = typeof import('./eventSender.ts');

/** The sender and its tables are no part of the first screen. */
const loadSender = async (): Promise<Sender> => {
  await whenIdle();
  return import('./eventSender.ts').catch(async () => {
    await new Promise(resolve => setTimeout(resolve, 10_000));
    return loadSender();
  });
};
