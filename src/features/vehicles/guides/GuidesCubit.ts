/*
 * Loads the categories of guides and keeps which of them are open. Events come in through the
 * handlers, and each handler answers by emitting a changed copy of the state, which the page
 * draws. A load replaces the list, while opening or closing a category swaps a single item in it.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { GuideCategoryItem } from '#data/models/guide.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { GuidesRepository } from '#features/vehicles/GuidesRepository.ts';
import { type AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';

type GuidesEvent =
  | { type: 'LoadGuidesEvent'; vehicle: UserVehicle | null; countryId: number | null }
  | { type: 'GuideExpansionEvent'; category: GuideCategoryItem; isExpanded: boolean };

export interface GuidesState {
  readonly categories: readonly GuideCategoryItem[];
  readonly status: RequestStatus;
  readonly message: string;
}

/** The guides for a vehicle, and which of them are open. */
export class GuidesCubit extends Bloc<GuidesEvent, GuidesState> {
  readonly #guides: GuidesRepository;
  readonly #analytics: AnalyticsService;

  constructor(guides: GuidesRepository, analytics: AnalyticsService) {
    super({ categories: [], status: RequestStatus.notRequested, message: '' });
    this.#guides = guides;
    this.#analytics = analytics;
  }

  protected readonly on: Handlers<GuidesEvent> = {
    LoadGuidesEvent: async ({ vehicle, countryId }) => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#guides.fetchGuides(vehicle, countryId);
      if (result.ok) {
        this.#analytics.executeEvent('guidesScreenViewed');
        this.emit(this.copy({ status: RequestStatus.completedWithSuccess, categories: result.value }));
      } else {
        this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
      }
    },

    GuideExpansionEvent: ({ category, isExpanded }) => {
      // Only opening is logged, closing is not.
      if (isExpanded) this.#analytics.executeEvent('guideClick', sectionOpenedParams(category.name ?? ''));
      // Matches by id and not by reference, so a category object from an earlier render still
      // finds its item. Of the ids 1, 2 and 3, toggling 2 makes a new array with a new second
      // item, while the first and third stay the same objects.
      const categories = this.state.categories.map(item => (item.id === category.id ? { ...item, isExpanded } : item));
      this.emit(this.copy({ categories }));
    },
  };
}
