import { Cubit } from '#core/Cubit.ts';
import type { CarFamilyModel } from '#data/models/carFamily.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';

export interface CarFamilyState {
  readonly families: readonly CarFamilyModel[];
  readonly status: RequestStatus;
  /** Why they can't be loaded. */
  readonly message: string | null;
}

/** The families in which the second brand sells its models. */
export class CarFamilyCubit extends Cubit<CarFamilyState> {
  readonly #auth: AuthRepository;

  constructor(auth: AuthRepository) {
    super({ families: [], status: RequestStatus.notRequested, message: null });
    this.#auth = auth;
  }

  loadCarFamilies = async (): Promise<void> => {
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#auth.fetchCarFamilies();
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, families: result.value })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  };
}
