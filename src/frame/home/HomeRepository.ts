import { MenuActionStatus } from '#data/models/enumerations.ts';
import { homeSectionsFromJson, type MenuSectionModel } from '#data/models/menu.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';

/** For whom the home screen is put together. */
export interface UserContextParams {
  readonly country_id: number | null;
  readonly user_id: number;
  readonly car_id: number | null;
  readonly model_id: number | null;
}

export class HomeRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  fetchHomeSections = (context: UserContextParams) =>
    this.#api.ask({
      method: 'GET',
      path: '/sections/home',
      query: { ...context },
      read: body => visibleSections(homeSectionsFromJson(body)),
    });
}

/**
 * Drops hidden entries, and sections in which none is left. As soon as a section has no menu at all, as news have,
 * all sections stay: an empty one is then the home screen's own business.
 */
export function visibleSections(sections: readonly MenuSectionModel[]): readonly MenuSectionModel[] {
  const shown = sections.map(section => ({
    ...section,
    menu_items: section.menu_items?.filter(({ status }) => status !== MenuActionStatus.hide) ?? null,
  }));
  const hasSectionWithoutMenu = shown.some(({ menu_items }) => !menu_items);
  return hasSectionWithoutMenu ? shown : shown.filter(({ menu_items }) => menu_items?.length);
}
