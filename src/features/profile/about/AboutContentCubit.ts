import { Cubit } from '#core/Cubit.ts';
import { type AboutContent, aboutContentFromJson } from '#data/models/appContent.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

export interface AboutContentState {
  readonly content: AboutContent | null;
  readonly status: RequestStatus;
  readonly message: string;
}

/** What the backend tells about the app, in the second brand for the family that the user drives or likes. */
export class AboutContentCubit extends Cubit<AboutContentState> {
  readonly #api: ApiClient;
  readonly #user: UserDataCubit;

  constructor(api: ApiClient, user: UserDataCubit) {
    super({ content: null, status: RequestStatus.notRequested, message: '' });
    this.#api = api;
    this.#user = user;
  }

  load = async (): Promise<void> => {
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const { currentCar, model } = this.#user.state.user;
    const familyId = isVesmarBrand ? null : (currentCar?.model?.family_id ?? model?.family_id ?? null);
    const result = await this.#api.ask({
      method: 'GET',
      path: '/About/',
      // The backend knows one text for all phones.
      query: { family_id: familyId, platform: 'android' },
      read: aboutContentFromJson,
    });
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, content: result.value })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  };
}
