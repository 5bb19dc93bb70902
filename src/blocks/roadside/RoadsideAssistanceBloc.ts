/*
 * Turns a request for help into a case at the roadside service and then into one visible result:
 * the case page, a toast or a failure notice. The event carries user, vehicle and entry, caseOf
 * maps them to the request body, and the handler judges the repository's answer. The isRequesting
 * state also serves as the lock that keeps a second case from being sent.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { nationalNumber } from '#core/textFilters.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { text } from '#l10n/texts.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { RoadsideCaseRepository, RoadsideCaseRequest } from './RoadsideCaseRepository.ts';

/** By the page from which a case is opened. */
export type RoadsideEntry = 'homeRoadAssistMeClick' | 'roadAssistMeClick';

interface OpenRoadsideCaseEvent {
  type: 'OpenRoadsideCaseEvent';
  user: UserProfile;
  vehicle: UserVehicle | null;
  entry: RoadsideEntry;
}

/** Opens cases at the roadside service, one at a time for the whole app, and shows how they go on. */
export class RoadsideAssistanceBloc extends Bloc<OpenRoadsideCaseEvent, { isRequesting: boolean }> {
  readonly #repository: RoadsideCaseRepository;
  readonly #navigation: NavigationService;
  readonly #analytics: AnalyticsService;

  constructor(repository: RoadsideCaseRepository, navigation: NavigationService, analytics: AnalyticsService) {
    super({ isRequesting: false });
    this.#repository = repository;
    this.#navigation = navigation;
    this.#analytics = analytics;
  }

  protected readonly on: Handlers<OpenRoadsideCaseEvent> = {
    OpenRoadsideCaseEvent: async ({ user, vehicle, entry }) => {
      // Nothing is awaited between this check and the next emission, so of two quick taps the
      // second finds true here and is dropped, not queued.
      if (this.state.isRequesting) return;
      this.emit({ isRequesting: true });
      // Taken before the request, because a watch begun after the answer would not notice that the
      // user had left meanwhile.
      const isStillWaiting = this.#navigation.watchPlace();
      const result = await this.#repository.openRoadsideCase(caseOf(user, vehicle));
      this.emit({ isRequesting: false });
      if (!result.ok) return tellSendFailure(result.failure);
      const { data, isError, description, successMessage } = result.value;
      // A refusal wins even when an address comes with it, and a missing address counts as a
      // failure too. The description is used only with isError; if it is empty, the general text
      // appears.
      if (isError || !data?.url) return showToastMessage((isError && description) || text('somethingWentWrong'));
      if (!isStillWaiting()) return showToastMessage(successMessage ?? '');
      this.#analytics.executeEvent(entry);
      void this.#navigation.pushRoute('/appAssist', { url: data.url });
    },
  };
}

function caseOf(user: UserProfile, vehicle: UserVehicle | null): RoadsideCaseRequest {
  // The profile's code has no plus of its own: 971 and 501234567 become +971 and +971501234567.
  const countryCode = `+${user.phone_code}`;
  const phoneNumber = nationalNumber(user.phone_number, user.phone_code);
  return {
    FirstName: user.first_name,
    CallerPhone: countryCode + phoneNumber,
    PhoneNumberWithoutCountryCode: phoneNumber,
    CountryCode: countryCode,
    LastName: user.last_name,
    Vin: vehicle?.vin ?? '',
    ModelYear: vehicle?.model?.year ?? 0,
    PlateNumber: vehicle?.plate ?? '',
    Language: requestLanguageCode(),
  };
}
