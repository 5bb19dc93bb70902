import { success } from '#core/Result.ts';
import { userProfileFromJson } from '#data/models/user.ts';
import { type ApiClient, requestLanguageCode } from '#frame/network/ApiClient.ts';
import { isAnswered, mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { valuesInOne } from '#frame/network/requests.ts';
import { loggedInIdKey } from '#frame/network/SessionTokenStore.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { secureStore } from '#platform/secureStore.ts';

/** What the user may tell anew about himself. The rest stays as it is. */
export interface ProfileChanges {
  readonly first_name?: string;
  readonly last_name?: string;
  readonly country_id?: number;
  readonly general_interest_ids?: readonly number[];
  readonly driving_experience_interest_ids?: readonly number[];
}

/** The signed-in user, at the backend and on the device. */
export class UserRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchUserRequest = (userId: number | string, countryId: number | null) =>
    this.#api.ask({
      method: 'GET',
      path: `/users/${userId}`,
      query: { country_id: countryId },
      read: userProfileFromJson,
    });

  updateTermsVersion = (userId: number, termsVersion: number) =>
    this.#api.ask({
      method: 'PATCH',
      path: `/users/${userId}`,
      query: { terms_version: termsVersion },
      read: userProfileFromJson,
    });

  updateUserProfile(userId: number, changes: ProfileChanges) {
    const sent = Object.entries(changes).map(([key, value]) => [
      key,
      Array.isArray(value) ? valuesInOne(value) : value,
    ]);
    return this.#api.ask({
      method: 'PATCH',
      path: `/users/${userId}`,
      query: Object.fromEntries(sent),
      read: userProfileFromJson,
    });
  }

  uploadProfileImage(photo: File) {
    const body = new FormData();
    body.append('profile_image', photo);
    return this.#api.ask(
      { method: 'PATCH', path: '/users/upload', query: { locale: null }, body, read: userProfileFromJson },
      { onlyStatus200: true },
    );
  }

  /** The model whose home somebody without a vehicle sees. */
  setDemoModel = (userId: number, modelId: number) =>
    this.#api.ask({
      method: 'PATCH',
      path: `/users/${userId}`,
      query: { demo_model_id: modelId },
      read: userProfileFromJson,
    });

  /** Tells the backend where to send push messages for this user. */
  updateCurrentDevice = (token: string) =>
    this.#api.ask({
      method: 'PUT',
      path: '/users/devices/current',
      query: { locale: null },
      body: { token, locale: requestLanguageCode() },
      read: () => undefined,
    });

  /** Whoever is refused has nothing to log out from: his session is over, or his account blocked. */
  async logout(): Promise<ApiResult<undefined>> {
    const end = async () => {
      const result = await this.#api.ask(
        { method: 'POST', path: '/logout', read: () => undefined },
        { keepsSession: true },
      );
      return !result.ok && isAnswered(result.failure) ? success(undefined) : result;
    };
    const result = await end();
    // Only the answer may have been lost.
    return !result.ok && mayHaveBeenDone(result.failure) ? end() : result;
  }

  storedLoggedInId = () => secureStore.read(loggedInIdKey);
  storeLoggedInId = (id: number | string) => secureStore.write(loggedInIdKey, String(id));
  deleteStoredLoggedInId = () => secureStore.remove(loggedInIdKey);
  /** Tells when somebody signs in or out in another tab of the browser. */
  onChangedInOtherTab = (listener: () => void) => secureStore.onChangedElsewhere(loggedInIdKey, listener);

  async clearUserLocalData(): Promise<void> {
    const keys = ['selected_car', 'selected_theme_type', 'should_show_enhance_vehicle_dialog'];
    await Promise.all(keys.map(preferences.remove));
  }
}
