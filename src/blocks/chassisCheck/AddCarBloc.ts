import type { CardPhotos } from '#blocks/photos/CardPhotoTiles.tsx';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { validateChassisNumber } from '#frame/forms/validators.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import type { ApiFailure, VinLookupFailure } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { isHalfCard, registrationCardOf } from './registrationCard.ts';

type AddCarEvent =
  | { type: 'ChassisNumberChangedEvent'; vin: string }
  | { type: 'CardSelectedEvent'; card: CardPhotos }
  /** Asks the backend about the number. Unless the card is needed, it may follow later, but not by halves. */
  | { type: 'CheckVehicleEvent'; isCardNeeded: boolean }
  /** Makes the vehicle that of the signed-in user. */
  | { type: 'AddVehicleEvent' };

/** How a check, or adding the vehicle, has ended. */
export type AddCarOutcome =
  | { readonly type: 'accepted' }
  /** Then `vinError` says why. */
  | { readonly type: 'unreadable' }
  /** For the user to decide: see `askAboutChassisNumber`. */
  | { readonly type: 'questioned'; readonly refusal: VinLookupFailure }
  | { readonly type: 'added'; readonly vehicle: UserVehicle }
  | { readonly type: 'failed'; readonly message: string };

export interface AddCarState {
  /** As typed or scanned. */
  readonly vin: string;
  readonly card: CardPhotos;
  /** What is wrong with them, in words. */
  readonly vinError: string | null;
  readonly cardError: string | null;
  readonly status: RequestStatus;
  /** For one emission only. */
  readonly outcome: AddCarOutcome | null;
}

interface Collaborators {
  vehicles: MyVehiclesRepository;
  user: UserDataCubit;
  homeSections: HomeSectionsCubit;
}

export const newAddCar = (): AddCarBloc =>
  new AddCarBloc({
    vehicles: get(MyVehiclesRepository),
    user: get(UserDataCubit),
    homeSections: get(HomeSectionsCubit),
  });

/** How a vehicle comes to its user: by its chassis number and photos of its registration card. */
export class AddCarBloc extends Bloc<AddCarEvent, AddCarState> {
  protected override readonly oneShot = { outcome: null };
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({
      vin: '',
      card: { front: null, back: null },
      vinError: null,
      cardError: null,
      status: RequestStatus.notRequested,
      outcome: null,
    });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<AddCarEvent> = {
    // Nobody is told of a fault before he has typed it all, but at once that it is mended.
    ChassisNumberChangedEvent: ({ vin }) =>
      this.emit(this.copy({ vin, vinError: this.state.vinError && formatError(vin) })),

    CardSelectedEvent: ({ card }) => this.emit(this.copy({ card, cardError: null })),

    CheckVehicleEvent: async ({ isCardNeeded }) => {
      const { vin, card, status } = this.state;
      if (status === RequestStatus.requesting) return;
      const vinError = formatError(vin);
      const isCardMissing = isCardNeeded ? !registrationCardOf(card) : isHalfCard(card);
      const cardError = !vinError && isCardMissing ? text('pleaseAttachRegistrationCardFrontAndBack') : null;
      this.emit(this.copy({ vinError, cardError }));
      if (vinError || cardError) return;

      if (this.#with.user.state.user.cars.some(car => car.vin === vin)) {
        this.#fail(text('msgVinAlreadyRegistered'));
        return;
      }
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#confirm(() => this.#with.vehicles.checkVin(vin));
      if (!result.ok) this.#refuse(result.failure);
      else if (result.value) this.#takeOver(result.value);
      else this.#succeed({ type: 'accepted' });
    },

    AddVehicleEvent: async () => {
      const { vehicles } = this.#with;
      const { vin, card } = this.state;
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#confirm(() => vehicles.registerVehicleWithCard(vin, registrationCardOf(card)));
      if (!result.ok) this.#fail(result.failure.message);
      else this.#takeOver(result.value);
    },
  };

  /** The vehicle may be the user's already, by a try whose answer was lost. */
  #confirm<Value>(send: () => Promise<ApiResult<Value>>): Promise<ApiResult<Value | UserVehicle>> {
    const { vin } = this.state;
    return this.#with.user.confirm(send, ({ cars }) => cars.find(car => car.vin === vin));
  }

  #refuse(failure: ApiFailure): void {
    if (failure.kind !== 'vinLookup') this.#fail(failure.message);
    else if (failure.code === 'Unprocessable vin') {
      const outcome = { type: 'unreadable' } as const;
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, vinError: reasonOf(failure), outcome }));
    } else {
      const outcome = { type: 'questioned', refusal: { ...failure, message: reasonOf(failure) } } as const;
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, outcome }));
    }
  }

  #succeed(outcome: AddCarOutcome): void {
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, outcome }));
  }

  #fail(message: string): void {
    // Whoever has left the page hears of it all the same.
    if (this.isClosed) showToastMessage(message);
    this.emit(this.copy({ status: RequestStatus.completedWithFailure, outcome: { type: 'failed', message } }));
  }

  #takeOver(vehicle: UserVehicle): void {
    const { user, homeSections } = this.#with;
    user.addUserVehicle(vehicle);
    if (user.state.user.cars.length === 1) user.selectCurrentVehicle(vehicle);
    void homeSections.follow();
    this.#succeed({ type: 'added', vehicle });
  }
}

/** The code of a refusal may be all that the backend says. */
function reasonOf({ code, message }: VinLookupFailure): string {
  const reason = reasons[code];
  return reason && message === text('requestFailed') ? text(reason) : message;
}

const reasons: Readonly<Record<string, TextKey>> = {
  'Unprocessable vin': 'chassisNumberInvalidError',
  'Not Found': 'vinNotFound',
  invalid_vin: 'msgVinAlreadyRegistered',
};

function formatError(vin: string): string | null {
  const fault = validateChassisNumber(vin);
  return fault && text(fault);
}
