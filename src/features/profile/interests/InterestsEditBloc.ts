import { chosenOf, withChosen } from '#blocks/interests/chosenInterests.ts';
import type { InterestsRepository } from '#blocks/interests/InterestsRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { InterestType, RequestStatus } from '#data/models/enumerations.ts';
import type { InterestItem } from '#data/models/interest.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

type InterestsEditEvent =
  /** What the user has chosen before stays chosen. */
  | { type: 'LoadInterests'; user: UserProfile }
  | { type: 'InterestsChosen'; kind: InterestType; items: readonly InterestItem[] }
  | { type: 'SaveInterests'; userId: number };

export interface InterestsEditState {
  readonly interests: Readonly<Record<InterestType, readonly InterestItem[]>>;
  readonly loadStatus: RequestStatus;
  readonly loadError: string | null;
  /** The kinds without a choice when the user wanted to save. */
  readonly missing: readonly InterestType[];
  readonly saveStatus: RequestStatus;
  /** The saved user, or why saving failed; for one emission only. */
  readonly savedProfile: UserProfile | null;
  readonly saveError: string | null;
}

interface Collaborators {
  interests: InterestsRepository;
  users: UserRepository;
  analytics: AnalyticsService;
}

/** Lets the user choose his interests of both kinds and saves them to his profile. */
export class InterestsEditBloc extends Bloc<InterestsEditEvent, InterestsEditState> {
  protected override readonly oneShot = { savedProfile: null, saveError: null };
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({
      interests: { general: [], drivingExperience: [] },
      loadStatus: RequestStatus.notRequested,
      loadError: null,
      missing: [],
      saveStatus: RequestStatus.notRequested,
      savedProfile: null,
      saveError: null,
    });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<InterestsEditEvent> = {
    LoadInterests: async ({ user }) => {
      this.emit(this.copy({ loadStatus: RequestStatus.requesting }));
      const { interests } = this.#with;
      const [general, driving] = await Promise.all([
        interests.fetchGeneralInterests(),
        interests.fetchDrivingExperienceInterests(),
      ]);
      if (!general.ok) return this.#tellFailedLoad(general.failure);
      if (!driving.ok) return this.#tellFailedLoad(driving.failure);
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

    InterestsChosen: ({ kind, items }) => {
      const missing = this.state.missing.filter(one => one !== kind);
      this.emit(this.copy({ interests: { ...this.state.interests, [kind]: items }, missing }));
    },

    SaveInterests: async ({ userId }) => {
      const { interests, saveStatus } = this.state;
      if (saveStatus === RequestStatus.requesting) return;
      const missing = Object.values(InterestType).filter(kind => !chosenOf(interests[kind]).length);
      this.emit(this.copy({ missing }));
      if (missing.length) return;
      this.emit(this.copy({ saveStatus: RequestStatus.requesting }));
      const { users, analytics } = this.#with;
      const result = await users.saveInterests(userId, idsOf(interests.general), idsOf(interests.drivingExperience));
      if (result.ok) analytics.executeEvent('updateGeneralInfoDrivingInfoSuccess');
      this.emit(
        result.ok
          ? this.copy({ saveStatus: RequestStatus.completedWithSuccess, savedProfile: result.value })
          : this.copy({ saveStatus: RequestStatus.completedWithFailure, saveError: result.failure.message }),
      );
    },
  };

  #tellFailedLoad({ message }: ApiFailure): void {
    this.emit(this.copy({ loadStatus: RequestStatus.completedWithFailure, loadError: message }));
  }
}

const idsOf = (items: readonly InterestItem[]) => chosenOf(items).map(({ id }) => id);
