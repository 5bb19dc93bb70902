/*
 * Loads the client care contacts for the current language, country, car and user, and loads them
 * again when one of these changes or the data has grown old. A load remembers its context as it
 * begins, and an answer overtaken by a newer load is dropped. Asking for the WhatsApp contact runs
 * beside this with a flag of its own, and its result is shown for one emission if the user is
 * still in the same place.
 */
import { dequal } from 'dequal';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { Latest } from '#core/Latest.ts';
import type { ClientCareContacts, WhatsAppContact } from '#data/models/contactCentre.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type {
  ContactCentreContext,
  CustomerServicesRepository,
} from '#features/services/CustomerServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import { Freshness } from '#frame/network/Freshness.ts';

type ContactCentreEvent =
  | { type: 'LoadContactCentreEvent' }
  /** Loads again what is old, or was for another language, vehicle or country. */
  | { type: 'FollowContextEvent' }
  | { type: 'RequestWhatsAppContactEvent'; familyId: number | null };

interface ContactCentreState {
  readonly requestStatus: RequestStatus;
  /** Why the contacts could not be loaded. */
  readonly message: string | null;
  /** They stay until newer ones have come, unless those are of another country. */
  readonly contacts: ClientCareContacts | null;
  readonly isAskingForChat: boolean;
  /** These two are for one emission only. */
  readonly whatsAppContact: WhatsAppContact | null;
  readonly chatFailure: string | null;
}

interface Collaborators {
  repository: CustomerServicesRepository;
  analytics: AnalyticsService;
  navigation: NavigationService;
  /**
   * A function, since the context changes during the life of the bloc and has to be read afresh
   * for each load and comparison.
   */
  context: () => ContactCentreContext;
}

/** The ways to reach the importer, for the user as he is now. */
export class ContactCentreBloc extends Bloc<ContactCentreEvent, ContactCentreState> {
  protected override readonly oneShot = { whatsAppContact: null, chatFailure: null };
  readonly #with: Collaborators;
  /**
   * Each load takes a token from here, which tells it after the wait whether another has begun
   * since.
   */
  readonly #loads = new Latest();
  readonly #freshness = new Freshness();
  /**
   * Set when a load begins, not when it succeeds. Null before the first load, which differs from
   * any context.
   */
  #loadedFor: ContactCentreContext | null = null;

  constructor(collaborators: Collaborators) {
    super({
      requestStatus: RequestStatus.notRequested,
      message: null,
      contacts: null,
      isAskingForChat: false,
      whatsAppContact: null,
      chatFailure: null,
    });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<ContactCentreEvent> = {
    LoadContactCentreEvent: () => {
      this.#with.analytics.executeEvent('clientCareScreenViewed');
      return this.#load();
    },

    FollowContextEvent: () => {
      // Compared by value, as context() may build a new object each time. A changed context loads
      // at once, even while another load is running.
      if (!dequal(this.#with.context(), this.#loadedFor)) return this.#load();
      // For an unchanged context a running load is enough; otherwise #freshness decides whether to
      // call #load again.
      if (this.state.requestStatus !== RequestStatus.requesting) return this.#freshness.renew(() => this.#load());
    },

    RequestWhatsAppContactEvent: async ({ familyId }) => {
      // A second tap while the first is being answered does nothing, so there is at most one
      // request for the chat at a time.
      if (this.state.isAskingForChat) return;
      // Has to be taken before the wait, as it marks the place the user asked from.
      const isStillHere = this.#with.navigation.watchPlace();
      this.emit(this.copy({ isAskingForChat: true }));
      const result = await this.#with.repository.fetchWhatsAppContact(familyId);
      const outcome = result.ok ? { whatsAppContact: result.value } : { chatFailure: result.failure.message };
      // The flag is cleared in any case, or the chat could not be asked for again. If the user has
      // left, the spread of false adds nothing, and neither the contact nor the failure is
      // emitted.
      this.emit(this.copy({ isAskingForChat: false, ...(isStillHere() && outcome) }));
    },
  };

  async #load(): Promise<void> {
    const { repository, context } = this.#with;
    const isLatest = this.#loads.begin();
    const thisContext = context();
    // Must be worked out before #loadedFor is overwritten, or it would be true each time. Going
    // from country 1 to 3 gives false and empties the contacts below; a new car within country 1
    // gives true and keeps them on show during the load.
    const isSameCountry = this.#loadedFor?.country_id === thisContext.country_id;
    this.#loadedFor = thisContext;
    this.emit(
      this.copy({
        requestStatus: RequestStatus.requesting,
        contacts: isSameCountry ? this.state.contacts : null,
      }),
    );
    const result = await repository.fetchClientCareContact(thisContext);
    // The user has changed something meanwhile, for which another answer is on its way.
    if (!isLatest()) return;
    // Comes after the check above, so an overtaken answer has no say in how fresh the data is.
    this.#freshness.note(result.ok);
    // A failure leaves the contacts untouched, so those of the same country can stay on show next
    // to the message.
    this.emit(
      result.ok
        ? this.copy({ requestStatus: RequestStatus.completedWithSuccess, contacts: result.value })
        : this.copy({ requestStatus: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  }
}
