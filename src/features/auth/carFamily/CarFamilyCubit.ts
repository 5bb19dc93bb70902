import type { CarFamilyModel } from '#data/models/carFamily.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';

/** The families in which the second brand sells its models. */
export class CarFamilyCubit extends LoadingCubit<readonly CarFamilyModel[]> {
  constructor(auth: AuthRepository) {
    super(() => auth.fetchCarFamilies());
  }
}
