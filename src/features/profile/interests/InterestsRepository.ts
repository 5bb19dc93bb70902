/*
 * Fetches the two lists of interests and keeps each good answer in the shared AppDataCubit, to
 * fall back on when a later request fails. The two public methods differ only in path, parser and
 * place of keeping; the private one does the work. A failure reaches the caller only when no list,
 * or an empty one, is known.
 */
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
    const request = withQuery('GET', '/general_interests', {}, generalInterestsFromJson);
    return this.#fetch(request, () => this.#appData.state.generalInterests, this.#appData.setGeneralInterests);
  }

  fetchDrivingExperienceInterests() {
    const request = withQuery('GET', '/driving_experience_interests', {}, drivingExperienceInterestsFromJson);
    return this.#fetch(request, () => this.#appData.state.drivingInterests, this.#appData.setDrivingInterests);
  }

  /** The last lists serve where no answer comes, until the language changes or another user signs in. */
  async #fetch<Items extends readonly unknown[]>(
    request: ApiRequest<Items>,
    known: () => Items | null,
    keep: (items: Items) => void,
  ) {
    // Noted before the request: if the language changes from en to ar meanwhile, the answer still
    // goes to the caller but is not kept for later.
    const language = requestLanguageCode();
    const result = await this.#api.ask(request);
    if (result.ok && language === requestLanguageCode()) keep(result.value);
    // Read only after the answer, so lists cleared during the request do not come back.
    const last = known();
    return !result.ok && last?.length ? success(last) : result;
  }
}
