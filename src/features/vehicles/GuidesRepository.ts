/*
 * Asks the backend for guide categories and tutorial videos, giving each request the function that
 * turns its body into models.
 */
import { FeaturedAppKey } from '#data/models/enumerations.ts';
import {
  featureVideosFromJson,
  GuideCategory,
  type GuideCategoryItem,
  guideCategoriesFromJson,
} from '#data/models/guide.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { withQuery } from '#frame/network/requests.ts';

/** What the importer explains: the guides for a vehicle, and videos. */
export class GuidesRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchGuides(vehicle: UserVehicle | null, countryId: number | null) {
    const model = vehicle?.model;
    // Undefined without a vehicle, a model or a list of apps, which counts below as having no
    // remote app.
    const hasRemoteApp = model?.featured_apps?.some(({ app_key }) => app_key === FeaturedAppKey.remote);
    // Drops the remote category alone, and only when the app is lacking; every other category
    // passes for any vehicle, or for none.
    const isForVehicle = ({ category_key }: GuideCategoryItem) => hasRemoteApp || category_key !== GuideCategory.remote;
    const query = { model_id: model?.id, country_id: countryId };
    return this.#api.ask(
      withQuery('GET', '/guide_categories?', query, body => guideCategoriesFromJson(body).filter(isForVehicle)),
    );
  }

  fetchTutorialVideos = () => this.#api.ask(withQuery('GET', '/tutorial_videos', {}, featureVideosFromJson));
}
