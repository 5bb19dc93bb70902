import type { CountryConfig } from '#data/models/country.ts';
import type { AppDataState } from '#frame/appData/AppDataCubit.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import type { UserDataState } from '#frame/user/UserDataCubit.ts';
import type { FireBaseEventName } from './events.ts';

export type EventParameters = Readonly<Record<string, string | number>>;

interface Sources {
  user: () => UserDataState;
  appData: () => AppDataState;
  appCountry: () => CountryConfig | null;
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

  /** What an event tells is gathered at once; it leaves when the sender is there, in the order of the events. */
  #send(prepare: () => (sender: Sender) => unknown): void {
    try {
      const send = prepare();
      this.#sender ??= loadSender();
      void this.#sender.then(send);
    } catch (error) {
      if (import.meta.env.DEV) console.warn('An analytics event is lost:', error);
    }
  }

  #userPropertiesMap(): EventParameters {
    const { loggedInID, user } = this.#sources.user();
    const isSignedIn = loggedInID >= 1;
    return {
      userLoggedIn: isSignedIn ? 'True' : 'False',
      languageSelected: requestLanguageCode().toUpperCase(),
      countrySelected: this.#sources.appCountry()?.code ?? 'UAE',
      ...(isSignedIn && this.#mayTrackUser() && { userId: user.id }),
    };
  }

  #mayTrackUser(): boolean {
    const status = this.#sources.appData().appTrackingStatus;
    return status === 'authorized' || status === 'notSupported';
  }
}

export const sectionOpenedParams = (section: string): EventParameters => ({ section_opened: section });

type Sender = typeof import('./eventSender.ts');

/** The sender and its table are no part of the first screen. */
const loadSender = (): Promise<Sender> =>
  import('./eventSender.ts').catch(async () => {
    await new Promise(resolve => setTimeout(resolve, 10_000));
    return loadSender();
  });
