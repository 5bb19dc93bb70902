import { dequal } from 'dequal';
import { Cubit } from '#core/Cubit.ts';
import { Latest } from '#core/Latest.ts';
import { RequestStatus, UserType, type VehicleStatus } from '#data/models/enumerations.ts';
import type { MenuSectionModel } from '#data/models/menu.ts';
import type { UserProfile } from '#data/models/user.ts';
import { Freshness } from '#frame/network/Freshness.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { HomeRepository, UserContextParams } from './HomeRepository.ts';
import type { ServicesMenuCubit } from './ServicesMenuCubit.ts';

export interface HomeSectionsState {
  readonly status: RequestStatus;
  readonly sections: readonly MenuSectionModel[];
  readonly message: string | null;
}

/** What the sections depend on: a vehicle that is verified opens more of them, be it the current one or another. */
export interface HomeContext {
  readonly query: UserContextParams;
  readonly vehicles: readonly { id: number; status: VehicleStatus | null }[];
}

const initial: HomeSectionsState = { status: RequestStatus.notRequested, sections: [], message: null };

/** What the backend puts on the home screen of the signed-in user. */
export class HomeSectionsCubit extends Cubit<HomeSectionsState> {
  readonly #repository: HomeRepository;
  readonly #servicesMenu: ServicesMenuCubit;
  readonly #context: () => HomeContext;
  readonly #loads = new Latest();
  readonly #freshness = new Freshness();
  #loadedFor: HomeContext | null = null;
  /** Whose sections are there. */
  #shownFor: HomeContext | null = null;

  constructor(repository: HomeRepository, servicesMenu: ServicesMenuCubit, context: () => HomeContext) {
    super(initial);
    this.#repository = repository;
    this.#servicesMenu = servicesMenu;
    this.#context = context;
  }

  /** Loads for the user, vehicle and country as they are now. What was asked for earlier no longer counts. */
  async load(): Promise<ApiResult<readonly MenuSectionModel[]>> {
    const isLatest = this.#loads.begin();
    const context = this.#context();
    this.#loadedFor = context;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#repository.fetchHomeSections(context.query);
    if (!isLatest()) return result;
    this.#freshness.note(result.ok);
    if (result.ok) {
      const services = result.value.find(({ key }) => key === 'services');
      this.#servicesMenu.setMenuItems(services?.menu_items ?? []);
      this.#shownFor = context;
      this.emit({ status: RequestStatus.completedWithSuccess, sections: result.value, message: null });
    } else if (dequal(context, this.#shownFor)) {
      // Nobody misses newer ones, which are asked for again when the user comes back.
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, message: null }));
    } else {
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
    }
    return result;
  }

  /** Loads again what is old, or was for other vehicles or another country. What is there stays until then. */
  async follow(): Promise<void> {
    if (!dequal(this.#context(), this.#loadedFor)) await this.load();
    else if (this.state.status !== RequestStatus.requesting) await this.#freshness.renew(() => this.load());
  }

  reset(): void {
    this.#loads.begin();
    this.#loadedFor = null;
    this.#shownFor = null;
    this.#freshness.note(false);
    this.emit(initial);
  }
}

export const homeContextOf = (user: UserProfile, countryId: number | null): HomeContext => ({
  query: buildUserContextParams(user, countryId),
  vehicles: user.cars.map(({ id, status }) => ({ id, status })),
});

/** Somebody without a vehicle sees the home screen of the model that interests him. */
export function buildUserContextParams(user: UserProfile, countryId: number | null): UserContextParams {
  const isDemoUser = user.kind === UserType.demo;
  return {
    country_id: countryId,
    user_id: user.id,
    car_id: isDemoUser ? null : ((user.currentCar ?? user.cars[0])?.id ?? null),
    model_id: isDemoUser ? (user.model?.id ?? null) : null,
  };
}
