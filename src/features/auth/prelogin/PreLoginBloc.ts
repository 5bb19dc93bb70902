import { Bloc, type Handlers } from '#core/Bloc.ts';
import type { HomeItem } from '#data/models/banner.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { RegistrationType } from '#data/models/signIn.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { text } from '#l10n/texts.ts';

type PreLoginEvent =
  { type: 'LoadPreLoginBannersEvent' } | { type: 'LoadRegistrationTypesEvent' } | { type: 'RegistrationRequested' };

export interface PreLoginState {
  readonly banners: readonly HomeItem[];
  readonly areBannersOnTheirWay: boolean;
  readonly registrationTypes: readonly RegistrationType[];
  /** Of a registration that waits for its types. */
  readonly requestStatus: RequestStatus;
  /** These two are for one emission only: the ways to register, or why there are none. */
  readonly choice: readonly RegistrationType[] | null;
  readonly message: string | null;
}

/** What the welcome page shows to somebody who is not signed in. */
export class PreLoginBloc extends Bloc<PreLoginEvent, PreLoginState> {
  protected override readonly oneShot = { choice: null, message: null };
  readonly #appData: AppDataCubit;
  readonly #auth: AuthRepository;

  constructor(appData: AppDataCubit, auth: AuthRepository) {
    super({
      banners: appData.state.preLoginItems,
      areBannersOnTheirWay: true,
      registrationTypes: [],
      requestStatus: RequestStatus.notRequested,
      choice: null,
      message: null,
    });
    this.#appData = appData;
    this.#auth = auth;
  }

  protected readonly on: Handlers<PreLoginEvent> = {
    LoadPreLoginBannersEvent: async () => {
      const result = await this.#appData.loadPreLoginItems();
      const banners = result.ok ? result.value : this.state.banners;
      this.emit(this.copy({ banners, areBannersOnTheirWay: false }));
    },

    LoadRegistrationTypesEvent: async () => {
      await this.#loadRegistrationTypes();
    },

    RegistrationRequested: async () => {
      if (this.state.requestStatus === RequestStatus.requesting) return;
      // Also when nothing has to be loaded: the same choice as last time would be no news.
      this.emit(this.copy({ requestStatus: RequestStatus.requesting }));
      const message = this.state.registrationTypes.length ? null : await this.#loadRegistrationTypes();
      const { registrationTypes } = this.state;
      this.emit(
        registrationTypes.length
          ? this.copy({ requestStatus: RequestStatus.completedWithSuccess, choice: registrationTypes })
          : this.copy({
              requestStatus: RequestStatus.completedWithFailure,
              message: message ?? text('somethingWentWrong'),
            }),
      );
    },
  };

  /** Answers why it failed, if it did. */
  async #loadRegistrationTypes(): Promise<string | null> {
    const result = await this.#auth.fetchRegistrationTypes();
    if (!result.ok) return result.failure.message;
    this.emit(this.copy({ registrationTypes: result.value }));
    return null;
  }
}
