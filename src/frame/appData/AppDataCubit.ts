import type * as v from 'valibot';
import { success } from '#core/Result.ts';
import { type HomeItem, homeItem, homeItemFromBanner, preLoginBannersFromJson } from '#data/models/banner.ts';
import { drivingExperienceInterest, generalInterest, type InterestItem } from '#data/models/interest.ts';
import { flag, list, oneOf, optional, reader, record, text, withDefault } from '#data/models/json.ts';
import { type ApiClient, requestLanguageCode } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { storageTokens } from '#frame/storage/tokens.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

const AppTrackingStatus = {
  notDetermined: 'notDetermined',
  restricted: 'restricted',
  denied: 'denied',
  authorized: 'authorized',
  notSupported: 'notSupported',
} as const;

const appDataState = record('AppDataState', {
  preLoginItems: list(homeItem),
  /** Null until the lists to choose from have arrived. */
  generalInterests: optional(list(generalInterest)),
  drivingInterests: optional(list(drivingExperienceInterest)),
  firebaseToken: optional(text),
  /** Nothing sets it yet, since the app doesn't ask for this permission: so far nobody can refuse it. */
  appTrackingStatus: withDefault(oneOf(AppTrackingStatus), AppTrackingStatus.notSupported),
  /** The backend does not know this device's push token yet. */
  shouldUpdateToken: withDefault(flag, true),
});
export type AppDataState = v.InferOutput<typeof appDataState>;

const appDataFromJson = reader(appDataState);
const initial = appDataFromJson({});

/** What several features share without being any feature's own. */
export class AppDataCubit extends PersistedCubit<AppDataState> {
  readonly #repository: UserRepository;
  readonly #api: ApiClient;
  #preLoginItems: { language: string; answer: Promise<ApiResult<readonly HomeItem[]>> } | null = null;
  #registering: Promise<void> = Promise.resolve();

  constructor(repository: UserRepository, api: ApiClient) {
    super({ token: storageTokens.app, initial, read: appDataFromJson });
    this.#repository = repository;
    this.#api = api;
  }

  /** The pages of the welcome story: the new ones if they are on their way, else those of before. */
  async loadPreLoginItems(): Promise<ApiResult<readonly HomeItem[]>> {
    const { preLoginItems } = this.state;
    if (!this.#preLoginItems && preLoginItems.length) return success(preLoginItems);
    const result = await this.refreshPreLoginItems();
    return !result.ok && preLoginItems.length ? success(preLoginItems) : result;
  }

  /** Who asks while an answer in his language is on its way gets the same one. */
  refreshPreLoginItems(): Promise<ApiResult<readonly HomeItem[]>> {
    const language = requestLanguageCode();
    if (this.#preLoginItems?.language === language) return this.#preLoginItems.answer;
    const answer = this.#fetchPreLoginItems(language).finally(() => {
      if (this.#preLoginItems?.answer === answer) this.#preLoginItems = null;
    });
    this.#preLoginItems = { language, answer };
    return answer;
  }

  setPreLoginItems = (preLoginItems: readonly HomeItem[]): void => this.emit(this.copy({ preLoginItems }));
  setGeneralInterests = (generalInterests: readonly InterestItem[]): void => this.emit(this.copy({ generalInterests }));
  setDrivingInterests = (drivingInterests: readonly InterestItem[]): void => this.emit(this.copy({ drivingInterests }));
  clearInterests = (): void => this.emit(this.copy({ generalInterests: null, drivingInterests: null }));
  setFirebaseToken = (firebaseToken: string): void => this.emit(this.copy({ firebaseToken }));
  setShouldUpdateToken = (shouldUpdateToken: boolean): void => this.emit(this.copy({ shouldUpdateToken }));

  /** Tells the backend how it reaches this device, unless it knows. One upload at a time. */
  uploadPushToken(): Promise<void> {
    this.#registering = this.#registering.then(async () => {
      const { firebaseToken, shouldUpdateToken } = this.state;
      if (!firebaseToken || !shouldUpdateToken) return;
      // Another token, language or user that comes meanwhile raises it again.
      this.setShouldUpdateToken(false);
      const result = await this.#repository.updateCurrentDevice(firebaseToken);
      if (!result.ok) this.setShouldUpdateToken(true);
    });
    return this.#registering;
  }

  resetAppData = (): void => this.emit(initial);

  async #fetchPreLoginItems(language: string): Promise<ApiResult<readonly HomeItem[]>> {
    const result = await this.#api.ask({
      method: 'GET',
      path: '/pre_login_banners/',
      read: preLoginBannersFromJson,
      isForEverybody: true,
    });
    if (!result.ok) return result;
    const items = [...result.value].sort((one, other) => one.order - other.order).map(homeItemFromBanner);
    if (language === requestLanguageCode()) this.setPreLoginItems(items);
    return success(items);
  }
}
