/*
 * Runs the registration as a row of steps on one route: a model or a chassis number, then the
 * login data, then the personal details, and at last the result. The route makes the holders and
 * starts the first requests; useRegistrationSteps decides which step is open and what going on
 * means, while the page renders that step and its buttons. What was typed lives in the holders,
 * not in the step components, so it outlasts moving between steps.
 */
import { useEffect } from 'react';
import { type AddCarBloc, newAddCar } from '#blocks/chassisCheck/AddCarBloc.ts';
import { ChassisNumberStep } from '#blocks/chassisCheck/ChassisNumberStep.tsx';
import { registrationCardOf } from '#blocks/chassisCheck/registrationCard.ts';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus, UserType } from '#data/models/enumerations.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { ModelList } from '#features/auth/modelOfInterest/ModelList.tsx';
import { ModelOfInterestBloc } from '#features/auth/modelOfInterest/ModelOfInterestBloc.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RegistrationScreenData } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { isOffline } from '#platform/connection.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { StepIndicatorPage } from '#ui/controls/steps/StepIndicatorPage.tsx';
import { confirmDiscardChanges } from '#ui/dialogs/confirmDiscardChanges.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { PersonalDetailsStep } from './PersonalDetailsStep.tsx';
import { proposeCountry } from './proposeCountry.ts';
import { RegisterAccountStep } from './RegisterAccountStep.tsx';
import { RegistrationBloc } from './RegistrationBloc.ts';
import { RegistrationResultPage } from './RegistrationResultPage.tsx';
import { type RegistrationHolders, Step, useRegistrationSteps } from './useRegistrationSteps.ts';

export default page('/registrationSteps', {
  holders: () => ({
    registration: new RegistrationBloc({ auth: get(AuthRepository) }),
    addCar: newAddCar(),
    interest: new ModelOfInterestBloc(get(MyVehiclesRepository)),
    consent: new TermsConsentCubit(get(LegalContentRepository), { isAccepted: false }),
  }),
  // Nothing here is awaited: the page can be used while the country is looked up and the
  // connection is tested, so both must cope with a user who has been quicker.
  start: ({ registration, interest }, { userType, familyId }) => {
    get(AnalyticsService).executeEvent('registrationScreenViewed');
    // Other users begin with a chassis number and see no list of models.
    if (userType === UserType.demo) interest.add({ type: 'LoadInterestModelsEvent', familyId });
    void proposeCountry(registration);
    void leaveIfOffline(registration);
  },
  view: RegistrationStepsPage,
});

/**
 * The holders that the steps share come from RegistrationHolders; interest serves the model list
 * alone and is kept apart from them.
 */
interface RegistrationStepsPageProps extends RegistrationHolders {
  interest: ModelOfInterestBloc;
  args: RegistrationScreenData;
}

/** Leads a new user to his account. */
function RegistrationStepsPage({ interest, args, ...holders }: RegistrationStepsPageProps) {
  const { text, upper } = useTexts();
  const { isCompactLayout } = useLayout();
  const close = useClosePage();
  const { registration, addCar, consent } = holders;
  const isExplorer = args.userType === UserType.demo;
  // goOn serves both the button of the panel and the submit of the account form, so the two ways
  // take the same path.
  const { step, lastOpenStep, open, goOn, isVehicleClaimed } = useRegistrationSteps(holders, args);
  const model = useHolder(registration, state => state.selectedModelOfInterest);
  const isRegistering = useHolder(registration, state => state.requestStatus === RequestStatus.requesting);
  const isAddingVehicle = useHolder(addCar, state => state.status === RequestStatus.requesting);
  const isLoadingTerms = useHolder(consent, state => state.isLoading);

  const leave = async () => {
    const { card, vin } = addCar.state;
    // The country of residence isn't part of the form, so one that was merely proposed from the
    // location doesn't count as an entry.
    const entries = [...Object.values(registration.state.form), model, vin, card.front, card.back];
    // With nothing entered the question is skipped; a user who declines it stays on the page.
    if (entries.some(Boolean) && !(await confirmDiscardChanges())) return;
    close();
  };
  // Tapping a model stores it and opens the account step at once, so an explorer needs no button
  // on the first step.
  const choose = (chosen: VehicleModelDetails) => {
    registration.add({ type: 'ModelOfInterestSelectedEvent', model: chosen });
    open(Step.account);
  };
  // Comes after all the hooks, since React needs the same hooks on every render. The result has a
  // page of its own, without the back and close buttons below.
  if (step === Step.result) {
    const hasCard = registrationCardOf(addCar.state.card) !== null;
    return <RegistrationResultPage {...{ isExplorer, isVehicleClaimed, hasCard }} />;
  }

  // Placed once, by layout: in a compact one within the details step, otherwise in the panel above
  // the button.
  const terms = <TermsConsent consent={consent} />;
  // The order must match the values of Step, because an index is compared with lastOpenStep. If
  // that is 1, the first two titles can be tapped and the third can't.
  const titles = [
    isExplorer ? 'modelOfInterestStepTitle' : 'chassisNumberStepTitle',
    'commonRegister',
    'personalDetailsStepTitle',
  ] as const;
  const panel = (
    <BottomActionPanel
      content={
        <div className="column16">
          {step === Step.details && !isCompactLayout && terms}
          <PrimaryButton label={text(step === Step.details ? 'btnDone' : 'btnNext')} onPressed={goOn} />
        </div>
      }
    />
  );
  // Going back from the first step means leaving, with the question about entries; from a later
  // step it opens the one before.
  return (
    <BrandScaffold
      title={text('commonRegister')}
      showBackButton
      onBack={step === Step.vehicle ? leave : () => open(step - 1)}
      showCloseButton
      onClose={leave}
      uncappedBody
      isLoading={isRegistering || isAddingVehicle || isLoadingTerms}
      body={
        <StepIndicatorPage
          steps={titles.map((title, index) => ({ title: upper(text(title)), tappable: index <= lastOpenStep }))}
          currentStep={step}
          onStepTapped={open}
        >
          {step === Step.vehicle && isExplorer && (
            <ModelList interest={interest} familyId={args.familyId} selected={model} onTap={choose} />
          )}
          {step === Step.vehicle && !isExplorer && <VehicleStep addCar={addCar} />}
          {step === Step.account && <RegisterAccountStep registration={registration} onSubmitted={goOn} />}
          {step === Step.details && (
            <PersonalDetailsStep registration={registration}>{isCompactLayout && terms}</PersonalDetailsStep>
          )}
        </StepIndicatorPage>
      }
      // The choice of a model goes on by itself.
      bottomPanel={(step !== Step.vehicle || !isExplorer) && panel}
    />
  );
}

/**
 * A component of its own, so that the effect reports the screen whenever this step is mounted, not
 * on each render of the page.
 */
function VehicleStep({ addCar }: { addCar: AddCarBloc }) {
  useEffect(() => get(AnalyticsService).executeEvent('vehicleChassisNumberScreen'), []);
  return <ChassisNumberStep addCar={addCar} onScanned={reportScan} onCardComplete={reportCard} />;
}

/** Without a connection there is nothing to begin with. One that is lost later costs nothing that was typed. */
async function leaveIfOffline(registration: RegistrationBloc): Promise<void> {
  // The page may have been closed while the connection was tested. Without the check, the user
  // would be taken away from wherever he is by then.
  if ((await isOffline()) && !registration.isClosed) get(NavigationService).goToRoute('/noConnectivity');
}

/**
 * A scan without a number is reported too, with an empty chassis_no.
 */
const reportScan = (vin: string | null) =>
  get(AnalyticsService).executeEvent('registrationChassisNumberEntered', { method: 'scan', chassis_no: vin ?? '' });

/**
 * Both values are fixed, as this is called once the card is complete.
 */
const reportCard = () =>
  get(AnalyticsService).executeEvent('registrationCardUploaded', { front_uploaded: 'True', back_uploaded: 'True' });
