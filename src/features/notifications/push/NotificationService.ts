import type { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import type { NotificationsRepository } from '#blocks/inbox/NotificationsRepository.ts';
import type { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { Latest } from '#core/Latest.ts';
import type { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { onComingBack } from '#frame/comingBack.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import type { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { pageCover } from '#frame/pageCover.ts';
import type { UserDataCubit, UserDataState } from '#frame/user/UserDataCubit.ts';
import type { PushData, PushMessaging } from '#platform/PushMessaging.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { mayLeaveFor } from '#ui/pages/mayLeaveFor.ts';
import { type PushPayload, parsePushPayload } from './pushPayload.ts';

interface Collaborators {
  push: PushMessaging;
  appData: AppDataCubit;
  user: UserDataCubit;
  vehicles: MyVehiclesBloc;
  homeSections: HomeSectionsCubit;
  inbox: InboxCubit;
  notifications: NotificationsRepository;
  content: AppContentRepository;
  navigation: NavigationService;
}

const channelName = `owner_${isVesmarBrand ? 'vs' : 'qm'}_care_app_channel`;

/** Says what the importer's messages do: those that arrive, and those that the user taps. */
export class NotificationService {
  readonly #with: Collaborators;
  #registeredFor: number | null = null;
  #registering: Promise<unknown> = Promise.resolve();
  readonly #tappedNotices = new Latest();

  constructor(collaborators: Collaborators) {
    this.#with = collaborators;
  }

  /** A user who wants no notices is left alone until the next start. */
  async start(): Promise<void> {
    const { push, user } = this.#with;
    if (!(await push.requestPermission())) return;
    const onMessage = (data: PushData) => void this.#receive(data);
    const onOpened = (data: PushData) => void this.#open(data);
    await push.listen({ channelName, onMessage, onOpened });
    user.subscribe(this.#followUser);
    onComingBack(() => this.#followUser(user.state));
    this.#followUser(user.state);
  }

  /**
   * The system shows most messages by itself, whoever uses the device. So it can only be reached while somebody is
   * signed in, and each user by a token of his own. What fails is tried again with the next connection.
   */
  #followUser = ({ loggedInID }: UserDataState): void => {
    if (loggedInID === this.#registeredFor) return;
    this.#registeredFor = loggedInID;
    const change = loggedInID > 0 ? this.#registerDevice : this.#with.push.deleteToken;
    this.#registering = this.#registering.then(change).catch(() => {
      this.#registeredFor = null;
    });
  };

  /** Also when nothing has changed: the backend may have lost the token. */
  #registerDevice = async (): Promise<void> => {
    const { push, appData } = this.#with;
    appData.setFirebaseToken(await push.readToken());
    appData.setShouldUpdateToken(true);
    await appData.uploadPushToken();
  };

  async #receive(data: PushData): Promise<void> {
    const { push, user, inbox } = this.#with;
    // Behind other apps, a notice is for a signed-in user only.
    if (!user.isSignedIn && document.hidden) return;
    const payload = parsePushPayload(data);
    if (payload.type !== 'document_verification') {
      // The user may have forbidden notices since the start.
      await push.showNotice({ title: payload.title, data }).catch(() => undefined);
    }
    if (user.isSignedIn) await Promise.all([this.#refresh(payload), inbox.load()]);
  }

  async #open(data: PushData): Promise<void> {
    const { user, navigation, notifications, content } = this.#with;
    const payload = parsePushPayload(data);
    const { type, itemId, notificationId } = payload;
    // Who has to accept new terms, say, or to update the app does that first.
    const isInside = navigation.state.pages[0]?.path === 'tabs';
    if (!user.isSignedIn || !isInside) return;
    void this.#refresh(payload);
    if (type === 'alert' && notificationId) {
      await this.#openFromHome(
        () => notifications.fetchOne(notificationId),
        entry => navigation.pushRoute('/alertDetails', { entry, fromPush: true }),
      );
    }
    if ((type === 'news' || type === 'offer') && itemId) {
      await this.#openFromHome(
        () => content.fetchNewsOfferById(itemId),
        item => navigation.pushRoute('/newsOffersDetails', { item, notificationId, fromPush: true }),
      );
    }
  }

  /** The message says that something has changed at the backend. */
  async #refresh({ type, vin }: PushPayload): Promise<void> {
    const { user, vehicles, homeSections } = this.#with;
    if (!['alert', 'news', 'offer', 'document_verification'].includes(type)) return;
    if (type !== 'alert') await user.refreshSignedInUser();
    const vehicle = vin && user.state.user.cars.find(car => car.vin === vin);
    if (vehicle) vehicles.add({ type: 'SelectCarEvent', vehicle });
    if (user.isSignedIn) await homeSections.load();
  }

  async #openFromHome<Value>(request: () => Promise<ApiResult<Value>>, open: (value: Value) => unknown): Promise<void> {
    const { navigation } = this.#with;
    if (!(await mayLeaveFor('/home'))) return;
    const isLatest = this.#tappedNotices.begin();
    navigation.goToRoute('/home');
    const isStillHere = navigation.watchPlace();
    const result = await pageCover.during(request());
    if (!isLatest()) return;
    if (!result.ok) showToastMessage(result.failure.message);
    else if (isStillHere()) open(result.value);
  }
}
