import { Cubit } from '#core/Cubit.ts';
import { Latest } from '#core/Latest.ts';
import { whenIdle } from '#core/whenIdle.ts';
import { LegalType } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import type { LocalizationCubit } from '#frame/appData/numberHolders.ts';
import type { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import type { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import type { AppContentLocaleLoader } from '#frame/language/AppContentLocaleLoader.ts';
import type { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import type { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import type { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { type ApiFailure, isAnswered } from '#frame/network/failures.ts';
import type { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { identifyUser } from '#frame/user/enterApp.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { precacheImage } from '#platform/pictureCache.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { layoutOf } from '#ui/theme/layout.ts';
import { screenSize } from '#ui/theme/screen.ts';

/** Where the start leads; decided once. */
export type StartOutcome =
  /** "refused" is a user whom the backend no longer lets in. */
  | { kind: 'outdated' | 'serverDown' | 'offline' | 'signedOut' | 'refused' }
  | { kind: 'signedIn'; terms: LegalContent | null }
  | { kind: 'failed'; message: string };

export interface StartupState {
  /** From 0 to 1. */
  readonly progress: number;
  /** So long that the user wants to see something; a quick start leads to its first page at once. */
  readonly takesLong: boolean;
  readonly outcome: StartOutcome | null;
}

interface Collaborators {
  forceUpdate: ForceUpdateStatus;
  downloadedTexts: AppContentLocaleLoader;
  textsVersion: LocalizationCubit;
  countries: CountryDataCubit;
  location: LocationDataCubit;
  legal: LegalContentRepository;
  appData: AppDataCubit;
  user: UserDataCubit;
  tokens: SessionTokenStore;
  userRepository: UserRepository;
  homeSections: HomeSectionsCubit;
}

const initial: StartupState = { progress: 0, takesLong: false, outcome: null };

/** Asks the backend for what the first screen needs and decides which one that is. */
export class StartupCubit extends Cubit<StartupState> {
  readonly #with: Collaborators;
  readonly #starts = new Latest();

  constructor(collaborators: Collaborators) {
    super(initial);
    this.#with = collaborators;
  }

  start = (): Promise<void> => this.#startFrom(initial);
  tryAgain = (): Promise<void> => this.#startFrom({ ...initial, takesLong: true });

  async #startFrom(state: StartupState): Promise<void> {
    this.emit(state);
    const isLatest = this.#starts.begin();
    // One that has begun anew has nothing more to say.
    const tell = (news: Partial<StartupState>) => isLatest() && this.emit(this.copy(news));
    const timer = setTimeout(() => tell({ takesLong: true }), 400);
    // Stands when a step breaks off, say because the secure store can't be read.
    let outcome: StartOutcome = { kind: 'failed', message: text('somethingWentWrong') };
    try {
      outcome = await this.#run();
      if (outcome.kind === 'failed' && (await isOffline())) outcome = { kind: 'offline' };
    } finally {
      clearTimeout(timer);
      tell({ progress: 1, outcome });
    }
  }

  async #run(): Promise<StartOutcome> {
    const { forceUpdate } = this.#with;
    const version = await forceUpdate.fetchForceUpdateInfo();
    if (!version.ok) return outcomeOf(version.failure);
    if (forceUpdate.isUpdateRequired) return { kind: 'outdated' };
    this.#advance();
    await this.#refreshDownloadedTexts(version.value.localization_version ?? 0);

    const id = await this.#resolveLoggedInUserId();
    if (id) return this.#enterAs(id);
    void this.#prepareWelcome();
    void whenIdle().then(() => this.#loadBehindWelcome());
    return { kind: 'signedOut' };
  }

  async #enterAs(id: string): Promise<StartOutcome> {
    const { sessionEnd } = this.#with.tokens;
    const [countries, terms, user] = await Promise.all([
      this.#loadCountries(),
      this.#with.legal.fetchLegalContent(LegalType.terms).finally(() => this.#advance()),
      this.#loadUser(id),
    ]);
    const failures = [countries, terms, user].flatMap(result => (result && !result.ok ? [result.failure] : []));
    if (failures.some(isServerDown)) return { kind: 'serverDown' };
    if (sessionEnd.aborted) return { kind: 'refused' };
    // Where only the secure store knows him, there is nothing to show without him.
    if (!user.ok && !this.#with.user.isSignedIn) {
      return isAnswered(user.failure) ? { kind: 'refused' } : outcomeOf(user.failure);
    }
    this.#findMissingAppCountry();
    if (!user.ok) identifyUser();
    showToastMessage(failures[0]?.message ?? '');
    return { kind: 'signedIn', terms: terms.ok ? terms.value : null };
  }

  /** The welcome page may come before its pictures, and nobody waits for them here. */
  async #prepareWelcome(): Promise<void> {
    const items = await this.#with.appData.refreshPreLoginItems();
    if (!items.ok) return;
    const { isCompactLayout } = layoutOf(screenSize.state);
    for (const { phoneImage, tabletImage, tabletPortraitImage } of items.value) {
      const needed = isCompactLayout ? [phoneImage] : [phoneImage, tabletImage, tabletPortraitImage];
      for (const address of needed) await precacheImage(address);
    }
  }

  /** The welcome page does without these until it stands. */
  async #loadBehindWelcome(): Promise<void> {
    const countries = await this.#loadCountries();
    if (!countries.ok) showToastMessage(countries.failure.message);
    this.#findMissingAppCountry();
  }

  /** The stored texts serve on when the new ones can't be had. */
  async #refreshDownloadedTexts(version: number): Promise<void> {
    const { downloadedTexts, textsVersion } = this.#with;
    if (version <= 0 || version === textsVersion.state) return;
    const result = await downloadedTexts.fetchDynamicTexts();
    if (result.ok && (await downloadedTexts.storeDynamicTexts(result.value))) textsVersion.setVersion(version);
    this.#advance();
  }

  async #loadCountries() {
    const { countries, location } = this.#with;
    const result = await countries.fetchCountries();
    if (result.ok) location.updateCountryAfterLanguageChange();
    this.#advance();
    return result;
  }

  #findMissingAppCountry(): void {
    const { location } = this.#with;
    if (!location.effectiveAppCountry) void location.setAutoDetectLocation(true);
  }

  async #loadUser(id: string) {
    const { user, location, homeSections } = this.#with;
    const result = await user.restore(id);
    if (!result.ok) return result;
    // His basket belongs to the country in which he last used the app.
    const settled = location.settleAppCountry(result.value.cart_info?.country_id ?? undefined).then(identifyUser);
    const home = await homeSections.load();
    // Else the app would follow the device on some starts, and not on others.
    await settled;
    // Whatever else keeps its sections away, the home page tells by itself.
    return home.ok || !isServerDown(home.failure) ? result : home;
  }

  /** The id survives in the secure store what happens to the settings. */
  async #resolveLoggedInUserId(): Promise<string | null> {
    const { user, userRepository } = this.#with;
    const stored = await userRepository.storedLoggedInId();
    if (stored || !user.isSignedIn) return stored;
    await userRepository.storeLoggedInId(user.state.loggedInID);
    return String(user.state.loggedInID);
  }

  #advance(): void {
    this.emit(this.copy({ progress: Math.min(this.state.progress + 0.2, 1) }));
  }
}

const outcomeOf = (failure: ApiFailure): StartOutcome =>
  isServerDown(failure) ? { kind: 'serverDown' } : { kind: 'failed', message: failure.message };

const isServerDown = (failure: ApiFailure): boolean => failure.kind === 'unexpected' && failure.serverLikelyDown;
