import { success } from '#core/Result.ts';
import { drivingExperienceInterestsFromJson, generalInterestsFromJson } from '#data/models/interest.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { type ApiClient, type ApiRequest, requestLanguageCode } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What a user can be interested in. */
export class InterestsRepository {
  readonly #api: ApiClient;
  readonly #appData: AppDataCubit;

  constructor(api: ApiClient, appData: AppDataCubit) {
    this.#api = api;
    this.#appData = appData;
  }

  fetchGeneralInterests() {
    const { state, setGeneralInterests } = this.#appData;
    const request = withQuery('GET', '/general_interests', {}, generalInterestsFromJson);
    return this.#fetchOnce(request, state.generalInterests, setGeneralInterests);
  }

  fetchDrivingExperienceInterests() {
    const { state, setDrivingInterests } = this.#appData;
    const request = withQuery('GET', '/driving_experience_interests', {}, drivingExperienceInterestsFromJson);
    return this.#fetchOnce(request, state.drivingInterests, setDrivingInterests);
  }

  /** The app keeps the lists until its language changes or another user signs in. */
  async #fetchOnce<Items extends readonly unknown[]>(
    request: ApiRequest<Items>,
    known: Items | null,
    keep: (items: Items) => void,
  ) {
    if (known?.length) return success(known);
    const language = requestLanguageCode();
    const result = await this.#api.ask(request);
    if (result.ok && language === requestLanguageCode()) keep(result.value);
    return result;
  }
}
