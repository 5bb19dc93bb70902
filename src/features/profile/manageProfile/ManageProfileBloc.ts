/*
 * Uploads a profile picture and turns the outcome into a status and a message. The upload runs
 * inside UserDataCubit.confirm, whose result goes on to confirmPicture, and the result of that
 * decides both.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { isSamePicture } from '#core/isSamePicture.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { confirmPicture } from '#frame/user/confirmPicture.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type ManageProfileEvent = { type: 'UploadProfilePhotoEvent'; photo: File };

export interface ManageProfileState {
  readonly status: RequestStatus;
}

/** Gives the user a new picture, and tells him how that ended wherever he is by then. */
export class ManageProfileBloc extends Bloc<ManageProfileEvent, ManageProfileState> {
  readonly #user: UserDataCubit;
  readonly #users: UserRepository;

  constructor(user: UserDataCubit, users: UserRepository) {
    super({ status: RequestStatus.notRequested });
    this.#user = user;
    this.#users = users;
  }

  protected readonly on: Handlers<ManageProfileEvent> = {
    UploadProfilePhotoEvent: async ({ photo }) => {
      this.emit({ status: RequestStatus.requesting });
      // The upload is recognised by the profile: a picture address that differs from the one
      // before counts as the new picture having arrived.
      const taken = await this.#user.confirm(
        () => this.#users.uploadProfileImage(photo),
        (now, before) => !isSamePicture(now.profile_image_url, before.profile_image_url),
        { takeOver: this.#user.takeOverUser },
      );
      // The address is read after confirm has ended, so it is the one the profile has by then.
      const result = await confirmPicture(taken, this.#user.state.user.profile_image_url);
      showToastMessage(result.ok ? text('profilePictureUpdatedSuccessMessage') : result.failure.message);
      // Success and failure both end the requesting status here, after the message.
      this.emit({ status: result.ok ? RequestStatus.completedWithSuccess : RequestStatus.completedWithFailure });
    },
  };
}
