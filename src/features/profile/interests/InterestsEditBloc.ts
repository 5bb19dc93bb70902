/*
 * Loads the interests on offer, marks those the user has, takes new choices and saves them to the
 * profile. The choice has no field of its own: it lives in the isSelected marks of the two lists
 * in the state, which LoadInterests fills, InterestsChosen replaces and SaveInterests reads. The
 * lists are empty until a load succeeds, and an empty list is neither demanded nor sent, so other
 * details can be saved even when the interests did not load.
 */
import { dequal } from 'dequal';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { InterestType, RequestStatus } from '#data/models/enumerations.ts';
import type { InterestItem } from '#data/models/interest.ts';
import type { UserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { type ProfileChanges, UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { chosenOf, withChosen } from './chosenInterests.ts';
import { InterestsRepository } from './InterestsRepository.ts';

type InterestsEditEvent =
  /** What the user has chosen before stays chosen. */
  | { type: 'LoadInterests'; user: UserProfile }
  | { type: 'InterestsChosen'; kind: InterestType; items: readonly InterestItem[] }
  /** With the other details that the user has changed, if the page has any. */
  | { type: 'SaveInterests'; details?: PersonalDetails };

/**
 * Leaves out the interest ids, which the bloc works out from its own lists.
 */
type PersonalDetails = Pick<ProfileChanges, 'first_name' | 'last_name' | 'country_id'>;

export interface InterestsEditState {
  readonly interests: Readonly<Record<InterestType, readonly InterestItem[]>>;
  readonly loadStatus: RequestStatus;
  /**
   * Meaningful only together with a failed loadStatus, as a later load does not clear it.
   */
  readonly loadError: string | null;
  /** The kinds without a choice when the user wanted to save. */
  readonly missing: readonly InterestType[];
  readonly saveStatus: RequestStatus;
  /** For one emission only. */
  readonly isSaved: boolean;
}

interface Collaborators {
  interests: InterestsRepository;
  user: UserDataCubit;
  users: UserRepository;
  analytics: AnalyticsService;
}

export const newInterestsEdit = (): InterestsEditBloc =>
  new InterestsEditBloc({
    interests: get(InterestsRepository),
    user: get(UserDataCubit),
    users: get(UserRepository),
    analytics: get(AnalyticsService),
  });

/** Lets the user choose his interests of both kinds and saves them to his profile. */
export class InterestsEditBloc extends Bloc<InterestsEditEvent, InterestsEditState> {
  /**
   * The value isSaved falls back to, so that a later state does not announce the same save again.
   */
  protected override readonly oneShot = { isSaved: false };
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({
      interests: { general: [], drivingExperience: [] },
      loadStatus: RequestStatus.notRequested,
      loadError: null,
      missing: [],
      saveStatus: RequestStatus.notRequested,
      isSaved: false,
    });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<InterestsEditEvent> = {
    LoadInterests: async ({ user }) => {
      this.emit(this.copy({ loadStatus: RequestStatus.requesting }));
      // Two users meet here: the one in the event is the profile whose choices are marked, while
      // `owner` is the cubit that knows whether anybody is still signed in.
      const { interests, user: owner } = this.#with;
      const [general, driving] = await Promise.all([
        interests.fetchGeneralInterests(),
        interests.fetchDrivingExperienceInterests(),
      ]);
      // Whoever has logged out meanwhile is on his way to the welcome page.
      if (!owner.isSignedIn) return;
      // One failed list fails the whole load and leaves both lists as they were. If both fail,
      // only the message of the general one is told.
      if (!general.ok) return this.#tellFailedLoad(general.failure);
      if (!driving.ok) return this.#tellFailedLoad(driving.failure);
      // The marks come from the profile by id, whatever the fetched items say: with 1 and 2 on
      // offer and 2 in the profile, only 2 is selected.
      this.emit(
        this.copy({
          loadStatus: RequestStatus.completedWithSuccess,
          interests: {
            general: withChosen(general.value, user.general_interests),
            drivingExperience: withChosen(driving.value, user.driving_experience_interests),
          },
        }),
      );
    },

    // `items` has to be the whole list of its kind with its marks, not just the chosen ones,
    // because it replaces the one in the state. The notice of a missing choice goes for this kind
    // and stays for the other.
    InterestsChosen: ({ kind, items }) => {
      const missing = this.state.missing.filter(one => one !== kind);
      this.emit(this.copy({ interests: { ...this.state.interests, [kind]: items }, missing }));
    },

    SaveInterests: async ({ details }) => {
      const { interests, saveStatus } = this.state;
      // A second tap while a save is under way is dropped, so the same changes are not sent twice.
      if (saveStatus === RequestStatus.requesting) return;
      // Where nothing can be chosen, what the user has chosen before stays.
      const { general, drivingExperience } = interests;
      // A kind with three items and none selected is missing; a kind with no items is not.
      const missing = Object.values(InterestType).filter(
        kind => interests[kind].length && !chosenOf(interests[kind]).length,
      );
      // Emitted even when nothing is missing, which takes away the notices of an earlier attempt.
      this.emit(this.copy({ missing }));
      if (missing.length) return;

      this.emit(this.copy({ saveStatus: RequestStatus.requesting }));
      const { user, users, analytics } = this.#with;
      // An empty list makes its `&&` yield 0, and spreading 0 adds no key. The ids are then absent
      // from the request, where an empty array would stand for a choice of nothing.
      const changes = {
        ...details,
        ...(general.length && { general_interest_ids: idsOf(chosenOf(general)) }),
        ...(drivingExperience.length && { driving_experience_interest_ids: idsOf(chosenOf(drivingExperience)) }),
      };
      // Lays the changes over the profile and looks whether that alters anything. With only
      // first_name 'Leila' changed, a profile that already has this name passes, whatever its
      // other fields hold.
      const isSavedIn = (profile: UserProfile) => {
        const now = changeableDetailsOf(profile);
        return dequal(now, { ...now, ...changes });
      };
      const save = () => users.updateUserProfile(user.state.loggedInID, changes);
      const result = await user.confirm(save, isSavedIn, { takeOver: user.takeOverUser });
      if (result.ok) {
        // The presence of `details` tells the two uses apart: with them the save counts as one of
        // personal details and gets a success message, without them it counts as one of interests
        // alone.
        analytics.executeEvent(details ? 'editPersonalInfoSuccess' : 'updateGeneralInfoDrivingInfoSuccess');
        if (details) showToastMessage(text('personalDetailSuccessMessage'));
        this.emit(this.copy({ saveStatus: RequestStatus.completedWithSuccess, isSaved: true }));
      } else {
        showToastMessage(result.failure.message);
        // The lists keep their marks, and as the status is no longer `requesting`, the user can
        // save again.
        this.emit(this.copy({ saveStatus: RequestStatus.completedWithFailure }));
      }
    },
  };

  #tellFailedLoad({ message }: ApiFailure): void {
    this.emit(this.copy({ loadStatus: RequestStatus.completedWithFailure, loadError: message }));
  }
}

const idsOf = (items: readonly InterestItem[]) => items.map(({ id }) => id);

/**
 * Brings a profile into the shape of a change, so that the two can be compared. Required makes the
 * compiler ask for each field that ProfileChanges gains.
 */
const changeableDetailsOf = (user: UserProfile): Required<ProfileChanges> => ({
  first_name: user.first_name,
  last_name: user.last_name,
  country_id: user.country_id,
  general_interest_ids: idsOf(user.general_interests),
  driving_experience_interest_ids: idsOf(user.driving_experience_interests),
});
