/*
 * Welcomes somebody who is not signed in, with banners behind the ways to register or to log in.
 * PreLoginBloc loads the banners and the registration types; its lasting state is drawn, while its
 * one-time choice and message go through a listener to respond, which opens dialogs. A tap on
 * register therefore travels to the bloc and back before chooseRegistration asks for a type and
 * opens the next page. BannerStory and this page share the index of the banner, which is kept
 * here.
 */
import { lazy, Suspense, useEffect, useRef, useState } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { whenIdle } from '#core/whenIdle.ts';
import type { HomeItem } from '#data/models/banner.ts';
import { CarFamilyScreenType, RequestStatus, UserType } from '#data/models/enumerations.ts';
import type { RegistrationType } from '#data/models/signIn.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { openRegistration } from '#features/auth/registration/openRegistration.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { brandAppTitleText } from '#frame/brandTexts.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { socialAppEvents } from '#platform/socialAppEvents.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';
import { DialogActionButtons } from '#ui/dialogs/TitledDialog.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { PreLoginBloc, type PreLoginState } from './PreLoginBloc.ts';
import css from './PreLoginPage.module.css';

export default page('/prelogin', {
  holders: () => ({ preLogin: new PreLoginBloc(get(AppDataCubit), get(AuthRepository)) }),
  start: ({ preLogin }) => {
    // Fetched ahead, so that a tap on register can often be answered without loading. A failure
    // stays silent here, because that tap tries again and then reports it.
    preLogin.add({ type: 'LoadRegistrationTypesEvent' });
    preLogin.add({ type: 'LoadPreLoginBannersEvent' });
  },
  view: PreLoginPage,
});

/** The page itself comes before its pictures, and does without them when their code can't be had. */
const BannerStory = lazy(async () => {
  await whenIdle();
  // lazy expects a module with a default export, so a failed import is answered with one whose
  // component draws nothing.
  return import('./BannerStory.tsx').catch(() => ({ default: () => <></> }));
});

/** Where the app begins for somebody who is not signed in. */
function PreLoginPage({ preLogin }: { preLogin: PreLoginBloc }) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  useStatusBarStyle('--brand-dark', true);
  const { banners, areBannersOnTheirWay, requestStatus } = useHolder(preLogin);
  const [lastIndex, setLastIndex] = useState(0);
  // Called for lasting changes as well; respond does nothing when both one-time values are null.
  useHolderListener(preLogin, state => void respond(preLogin, state));
  // The newest banners may be fewer than those of the last start.
  const currentIndex = lastIndex < banners.length ? lastIndex : 0;
  // Undefined when there are no banners. The page then has neither story nor text, and becomes
  // plain only once loading has ended.
  const banner = banners[currentIndex];
  // Tells a text drawn together with the page from one that comes later. A ref will do, as the
  // change itself need not draw anything.
  const isDrawn = useRef(false);
  useEffect(() => {
    isDrawn.current = true;
  }, []);

  return (
    <div className={css.page} data-plain={!banner && !areBannersOnTheirWay}>
      {banner && (
        <Suspense>
          <BannerStory banners={banners} currentIndex={currentIndex} onBannerShown={setLastIndex} />
        </Suspense>
      )}
      <h1 className={css.logo}>
        <Icon path={brandAssets.appLogo} label={brandAppTitleText()} />
      </h1>
      <LanguageButton />
      <div className={css.foreground}>
        {banner && <BannerText key={banner.id} banner={banner} comesLater={isDrawn.current} />}
        <div className={css.actions}>
          <DialogActionButtons
            primaryText={text('commonRegister')}
            secondaryText={text('commonLogin')}
            onPrimary={() => preLogin.add({ type: 'RegistrationRequested' })}
            onSecondary={openLogin}
            showSecondary
            isHorizontal={!isCompactLayout}
          />
        </div>
      </div>
      {requestStatus === RequestStatus.requesting && <LoadingOverlay />}
    </div>
  );
}

interface BannerTextProps {
  banner: HomeItem;
  /** Than the page. */
  comesLater: boolean;
}

/**
 * The page gives it the banner's id as key, so every banner gets a new instance with a fade of its
 * own.
 */
function BannerText({ banner: { title, description }, comesLater }: BannerTextProps) {
  const { upper } = useTexts();
  // Fixed when the text first appears. For the first one comesLater turns from false to true at
  // the next drawing of the page, and following it would fade in a text that is already being
  // read.
  const [fadesIn] = useState(comesLater);
  return (
    <div className={css.text} data-fades-in={fadesIn}>
      <BidiText as="h2" className={css.title}>
        {upper(title)}
      </BidiText>
      <HtmlTextView html={description} className={css.description} />
    </div>
  );
}

/**
 * Shows the current locale itself, and puts the word for language before it in the label for
 * screen readers.
 */
function LanguageButton() {
  const { text, locale } = useTexts();
  return (
    <button
      type="button"
      className={css.language}
      aria-label={`${text('language')}: ${locale}`}
      onClick={() => void get(NavigationService).pushRoute('/languageSettings')}
    >
      <Icon path="assets/images/menu_language.svg" size={24} />
      {locale}
    </button>
  );
}

function openLogin(): void {
  get(AnalyticsService).executeEvent('loginInitiated');
  void get(NavigationService).pushRoute('/login');
}

/**
 * The bloc sets either message or choice in one emission, so only one of the two steps has work to
 * do.
 */
async function respond(preLogin: PreLoginBloc, { choice, message }: PreLoginState): Promise<void> {
  if (message !== null) {
    const wantsToTryAgain = await showConfirmationDialog({ message, proceedText: text('tryAgain') });
    // Runs the whole request again. The bloc accepts it, as its status is no longer requesting by
    // the time a message arrives.
    if (wantsToTryAgain) preLogin.add({ type: 'RegistrationRequested' });
  }
  if (choice) await chooseRegistration(choice);
}

async function chooseRegistration(types: readonly RegistrationType[]): Promise<void> {
  // Logged when the choice is offered. The event further down counts only those who picked a type.
  socialAppEvents.logEvent({ name: 'Registration', parameters: { button_id: 'registration_button' } });
  const type = await showSelectionBottomSheet({
    title: text('selectOption'),
    options: types,
    labelOf: ({ name }) => name,
  });
  // Closing the sheet without a choice leaves the welcome page as it was.
  if (!type) return;
  // Every key other than regular is treated as demo, so a type the app doesn't know still leads
  // somewhere.
  const userType = type.key === UserType.regular ? UserType.regular : UserType.demo;
  const isOwner = userType === UserType.regular;
  get(AnalyticsService).executeEvent(isOwner ? 'registrationInitiatedWithVin' : 'registrationInitiatedWithExplore');
  // Owners go straight to the registration. The others choose a car family first, unless the brand
  // flag is set, in which case they go straight there too.
  if (isOwner || isVesmarBrand) void openRegistration({ userType });
  else void get(NavigationService).pushRoute('/carFamily', { origin: CarFamilyScreenType.registration });
}
