import { drivingExperienceInterestsFromJson, generalInterestsFromJson } from '#data/models/interest.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What a user can be interested in. The first entry of each list stands for "prefer not to share". */
export class InterestsRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchGeneralInterests = () => this.#api.ask(withQuery('GET', '/general_interests', {}, generalInterestsFromJson));

  fetchDrivingExperienceInterests = () =>
    this.#api.ask(withQuery('GET', '/driving_experience_interests', {}, drivingExperienceInterestsFromJson));
}
