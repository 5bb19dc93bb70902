/*
 * Keeps the step of registration on show and decides how far the user may go. Going on sends an
 * event to the bloc in charge of the current step, and the outcome comes back through a listener,
 * which opens the next step, asks the user something or shows a message. An explorer settles the
 * first step by a model of interest, anybody else by a checked chassis number. The account comes
 * before the vehicle: an owner's vehicle is added once he has signed up, and only then is his
 * registration finished.
 */
import { useState } from 'react';
import type { AddCarBloc } from '#blocks/chassisCheck/AddCarBloc.ts';
import { askAboutChassisNumber } from '#blocks/chassisCheck/askAboutChassisNumber.ts';
import { planExpiryReminderOffer } from '#blocks/chassisCheck/offerExpiryReminders.ts';
import { isHalfCard } from '#blocks/chassisCheck/registrationCard.ts';
import type { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { UserType } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RegistrationScreenData } from '#frame/navigation/routeArgs.ts';
import type { VinLookupFailure } from '#frame/network/failures.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { focusFirstFault } from '#ui/focus/focusFirstFault.ts';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import type { RegistrationBloc } from './RegistrationBloc.ts';
import { reportRegistration } from './reportRegistration.ts';
import { areCredentialsAccepted } from './signUp.ts';
import { verifyEmail } from './verifyByCode.ts';

export interface RegistrationHolders {
  registration: RegistrationBloc;
  addCar: AddCarBloc;
  consent: TermsConsentCubit;
}

interface CheckedNumber {
  /**
   * The number as it was when accepted, kept to be compared with what stands in the field now.
   */
  readonly vin: string;
  /** Why it isn't simply accepted: it belongs to somebody else so far. */
  readonly refusal: VinLookupFailure | null;
}

/** The first asks an owner for his vehicle, anybody else for the model that interests him. */
export const Step = { vehicle: 0, account: 1, details: 2, result: 3 } as const;

/** Leads from step to step. Each opens once those before it are settled, as they stand now. */
export function useRegistrationSteps(
  { registration, addCar, consent }: RegistrationHolders,
  { userType, family }: RegistrationScreenData,
) {
  const isExplorer = userType === UserType.demo;
  const [step, setStep] = useState<number>(Step.vehicle);
  const [checkedNumber, setCheckedNumber] = useState<CheckedNumber | null>(null);
  // Typing another number closes the later steps again until that one is accepted too. Before the
  // first acceptance there is nothing to match, so the vehicle isn't ready.
  const isVehicleReady = useHolder(addCar, ({ vin, card }) => vin === checkedNumber?.vin && !isHalfCard(card));
  const hasModel = useHolder(registration, state => state.selectedModelOfInterest !== null);
  const hasCredentials = useHolder(registration, areCredentialsAccepted);
  const isVehicleSettled = isExplorer ? hasModel : isVehicleReady;
  // Worked out anew at each render, so a step that was open can close again. With an accepted
  // vehicle but no accepted credentials it is 1: the account step can be opened, the details
  // can't. The result is never open by this; it is reached by an outcome only.
  const lastOpenStep = !isVehicleSettled ? Step.vehicle : !hasCredentials ? Step.account : Step.details;

  // An explorer brings his family along from the page before. For an owner it is known only from a
  // refusal, so a number accepted without question leaves it null.
  const vehicleFamily = (isExplorer ? family : checkedNumber?.refusal?.family) ?? null;

  const open = (next: number, look = vehicleFamily) => {
    // Whoever comes back to it may choose another vehicle, or another way to sign in.
    get(AppThemeCubit).selectCarFamilyTheme(next === Step.vehicle ? null : look);
    if (next === Step.account) registration.add({ type: 'StartEmailSignUpEvent' });
    setStep(next);
  };
  const goOn = () => {
    // A step that is settled already is passed without asking the backend again. Back on step 0
    // with lastOpenStep 2, this opens step 1 at once; with lastOpenStep 0 it has the vehicle
    // checked and waits for the outcome.
    if (step < lastOpenStep) open(step + 1);
    else if (step === Step.vehicle) addCar.add({ type: 'CheckVehicleEvent', isCardNeeded: false });
    else if (step === Step.account) registration.add({ type: 'SubmitLoginDataEvent' });
    else registration.add({ type: 'SubmitSignUpEvent', checkTerms: consent.check });
  };

  const acceptNumber = (refusal: VinLookupFailure | null) => {
    setCheckedNumber({ vin: addCar.state.vin, refusal });
    // The family is handed over because the number set just above shows only in the next render:
    // the default would still be that of the number before. Null counts as given, as a default
    // stands in for undefined alone.
    open(Step.account, refusal?.family ?? null);
  };
  const finish = (vehicle: UserVehicle | null) => {
    // Doesn't go through open, so the theme of the last step stays for the result.
    reportRegistration(vehicle);
    setStep(Step.result);
  };
  useHolderListener(addCar, ({ outcome }) => {
    switch (outcome?.type) {
      case 'accepted':
        return acceptNumber(null);
      case 'questioned': {
        const { refusal } = outcome;
        // Unless he claims the number, nothing is accepted and he stays on the vehicle step.
        return void askToClaim(refusal, addCar.state.vin).then(isClaimed => isClaimed && acceptNumber(refusal));
      }
      case 'added':
        planExpiryReminderOffer(outcome.vehicle);
        return finish(outcome.vehicle);
      case 'failed':
        // Without an account, a message is enough: he is still at the steps and can go on from
        // there.
        if (!get(UserDataCubit).isSignedIn) return showToastMessage(outcome.message);
        // By now the account exists: only the vehicle is tried again.
        return void askToTryAgain(outcome.message).then(isWanted =>
          isWanted ? addCar.add({ type: 'AddVehicleEvent' }) : setStep(Step.result),
        );
    }
  });
  useHolderListener(registration, ({ outcome }) => {
    switch (outcome?.type) {
      case 'emailTaken':
        return focusFirstFault();
      case 'emailToVerify':
        // The same event goes out a second time. By then verifyEmail has added the event that
        // marks the address as verified, so the bloc handles the login data with that known.
        return void verifyEmail(registration).then(
          isVerified => isVerified && registration.add({ type: 'SubmitLoginDataEvent' }),
        );
      case 'loginDataAccepted':
        return open(Step.details);
      case 'signedUp':
        // Signing up is only half the way for an owner: the listener above finishes when his
        // vehicle is added. An explorer has none, so he is finished here, and reported with null.
        if (!isExplorer) return addCar.add({ type: 'AddVehicleEvent' });
        // Not waited for, so the result shows without delay.
        void get(HomeSectionsCubit).load();
        return finish(null);
      case 'signInNeeded':
        showToastMessage(text('successMessageWithDocument'));
        return get(NavigationService).goToRoute('/login');
      case 'failed':
        return showToastMessage(outcome.message);
    }
  });
  return { step, lastOpenStep, open, goOn, isVehicleClaimed: Boolean(checkedNumber?.refusal) };
}

/** For a number that belongs to somebody else. */
async function askToClaim(refusal: VinLookupFailure, vin: string): Promise<boolean> {
  const analytics = get(AnalyticsService);
  const isClaimed = await askAboutChassisNumber(refusal, {
    claimText: text('btnNext'),
    // Reported as soon as he asks for help, whatever he answers in the end.
    onHelpWanted: () => analytics.executeEvent('registrationContactClientCare'),
  });
  const parameters = { chassis_status: 'duplicate', chassis_no: vin };
  if (isClaimed) analytics.executeEvent('registrationProceedAfterDuplicateChassis', parameters);
  return isClaimed;
}

/**
 * True has the vehicle added once more, false leads on to the result without it.
 */
const askToTryAgain = (message: string): Promise<boolean> =>
  showConfirmationDialog({
    message,
    proceedText: text('tryAgain'),
    cancelText: text('addCar_step2_option1_title'),
  });
