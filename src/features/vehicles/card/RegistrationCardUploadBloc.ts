/*
 * Holds the two photos of a registration card and uploads them for one vehicle. Choosing photos
 * replaces the card and clears its error; uploading first checks that the card is complete, then
 * moves the status from requesting to success or failure. The request goes through the user's
 * cubit, which is given a way to tell from the profile whether the upload arrived.
 */
import { registrationCardOf } from '#blocks/chassisCheck/registrationCard.ts';
import type { CardPhotos } from '#blocks/photos/CardPhotoTiles.tsx';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type RegistrationCardUploadEvent =
  { type: 'CardSelectedEvent'; card: CardPhotos } | { type: 'UploadRegistrationCardEvent'; vehicleId: number };

interface RegistrationCardUploadState {
  readonly card: CardPhotos;
  /**
   * Set when an upload is tried with an incomplete card, and cleared by the next choice of photos.
   */
  readonly cardError: string | null;
  readonly status: RequestStatus;
}

interface Collaborators {
  vehicles: MyVehiclesRepository;
  user: UserDataCubit;
}

/** Sends the registration card of a vehicle that the user has, but whose ownership is still to be proved. */
export class RegistrationCardUploadBloc extends Bloc<RegistrationCardUploadEvent, RegistrationCardUploadState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({ card: { front: null, back: null }, cardError: null, status: RequestStatus.notRequested });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<RegistrationCardUploadEvent> = {
    CardSelectedEvent: ({ card }) => this.emit(this.copy({ card, cardError: null })),

    UploadRegistrationCardEvent: async ({ vehicleId }) => {
      const { vehicles, user } = this.#with;
      // Drops a second tap during an upload. No await lies between this check and the emission of
      // requesting, so two events cannot both pass.
      if (this.state.status === RequestStatus.requesting) return;
      const card = registrationCardOf(this.state.card);
      if (!card) {
        this.emit(this.copy({ cardError: text('pleaseAttachRegistrationCardFrontAndBack') }));
        return;
      }
      this.emit(this.copy({ status: RequestStatus.requesting }));
      // The upload time stored for this vehicle, or undefined if the profile lacks the vehicle or
      // it has no card yet.
      const sentAt = ({ cars }: UserProfile) =>
        cars.find(({ id }) => id === vehicleId)?.uploaded_at_details?.uploaded_at;
      // The second function compares the time before and now. A mere presence would prove nothing
      // for a vehicle that already had a card, whereas a first card turns undefined into a time.
      const result = await user.confirm(
        () => vehicles.updateRegistrationCard(vehicleId, card),
        (now, before) => sentAt(now) !== sentAt(before),
        { takeOver: user.takeOverVehicle },
      );
      showToastMessage(result.ok ? text('vehicleUploadSuccessMessage') : result.failure.message);
      // The chosen photos stay in the state, so the user can submit them again.
      if (!result.ok) return this.emit(this.copy({ status: RequestStatus.completedWithFailure }));
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess }));
    },
  };
}
