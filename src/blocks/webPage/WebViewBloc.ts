import { Cubit } from '#core/Cubit.ts';
import { appConfig } from '#frame/configuration.ts';
import type { PaymentStatus, WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { openWebFrame } from '#platform/openWebFrame.ts';
import { type WebFrame, type WebFrameEvents, webAddress } from '#platform/webFrame.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

export interface WebViewState {
  canGoBack: boolean;
  canGoForward: boolean;
  /** Whether a window that the content has opened lies above it. */
  isWindowOpen: boolean;
  isLoading: boolean;
  /** Not while a first page readies the site. */
  isPageVisible: boolean;
  hasFailed: boolean;
}

type ClosePage = (outcome?: PaymentStatus, wait?: Promise<unknown>) => void;

/** For a page that is on its way, in milliseconds. */
const longestWait = 5000;

const loading = { canGoBack: false, canGoForward: false, isWindowOpen: false, isLoading: true, hasFailed: false };

/** Loads outside web content and follows where it goes. */
export class WebViewBloc extends Cubit<WebViewState> {
  readonly #args: WebPageArgs;
  #frame: WebFrame | null = null;
  #closePage: ClosePage = () => undefined;
  /** Whether the site is still to be readied by its first page. */
  #isUnready = false;
  /** Ends with the page that tells of a payment's outcome: some sites book it only when they are asked for that page. */
  #lastPage: Promise<void> | null = null;

  constructor(args: WebPageArgs) {
    super({ ...loading, isPageVisible: !args.initialUrl });
    this.#args = args;
  }

  /** Shows the content over an element of a page, until the function that it answers is called. */
  showIn(place: HTMLElement, closePage: ClosePage, open = openWebFrame): () => void {
    this.#closePage = closePage;
    const frame = open(place, this.#events);
    this.#frame = frame;
    this.load();
    return () => {
      if (this.#lastPage) void this.#lastPage.then(() => frame.close());
      else frame.close();
    };
  }

  load = (): void => {
    const { url, initialUrl } = this.#args;
    this.#isUnready = Boolean(initialUrl);
    const address = webAddress(initialUrl || url);
    this.emit({ ...loading, isPageVisible: !initialUrl });
    if (address) this.#frame?.load(address);
    else this.#events.onFailed();
  };

  setAside = (isAside: boolean): void => this.#frame?.setAside(isAside);
  goBack = (): void => this.#frame?.go(-1);
  closeWindow = (): void => this.#frame?.closeWindow();
  goForward = (): void => this.#frame?.go(1);

  readonly #events: WebFrameEvents = {
    onFinished: address => {
      const target = this.#isUnready && isHomeOfServiceHistory(address) ? webAddress(this.#args.url) : null;
      if (target) {
        this.#isUnready = false;
        this.#frame?.load(target);
      }
      this.emit(this.copy({ isPageVisible: true, isLoading: target !== null }));
    },
    onFailed: () => this.emit(this.copy({ isLoading: false, hasFailed: true })),
    onClosed: () => this.#closePage(),
    onHistory: history => this.emit(this.copy(history)),
    onMessage: showToastMessage,
    onAddress: (address, arrival) => {
      const outcome = this.#args.isPaymentPage ? outcomeOf(address) : undefined;
      if (this.isClosed || !(outcome || this.#args.isLastAddress?.(address))) return;
      if (outcome && arrival) {
        // What the user has paid in must not take another payment.
        this.emit(this.copy({ isPageVisible: false, isLoading: true, hasFailed: false }));
        this.#lastPage = Promise.race([arrival(), new Promise<void>(resolve => setTimeout(resolve, longestWait))]);
      }
      this.close();
      if (this.#lastPage) this.#closePage(outcome, this.#lastPage);
      else this.#closePage(outcome);
    },
  };
}

/** The payment site ends at one of these pages. */
function outcomeOf(address: string): PaymentStatus | undefined {
  // Behind the question mark others may be named: where to go on after paying.
  const [place = ''] = address.split('?');
  if (place.includes('/thank_you')) return 'success';
  return place.includes('/checkout/error') ? 'failure' : undefined;
}

/** There the site knows the vehicle that its first page was given. A browser may not tell where it is. */
const isHomeOfServiceHistory = (address: string | null): boolean =>
  address === null || address.includes(`${appConfig.serviceHistoryUrl}/home?brand=`);
