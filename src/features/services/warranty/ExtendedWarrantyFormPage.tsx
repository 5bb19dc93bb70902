/*
 * Builds the page where the user asks to extend the warranty of a vehicle. Opening it settles the
 * country and then loads what can be chosen; until that has succeeded, a status view stands in for
 * the form. The fields read the warranty cubit and answer with events, while the consent to the
 * terms lives in a cubit of its own. Submitting asks both whether they are complete, and the page
 * closes itself once the warranty state says that the request is sent.
 */
import { ShowroomPickerField } from '#blocks/branchMap/showroom/ShowroomPickerField.tsx';
import { ContactDetailsSection } from '#blocks/contact/ContactDetailsSection.tsx';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { showVehiclePicker } from '#blocks/vehicles/VehiclePickerSheet.tsx';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { SelectionField } from '#ui/controls/fields/SelectionField.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { CoverageLevelField } from './CoverageLevelField.tsx';
import { ExtendedWarrantyRepository } from './ExtendedWarrantyRepository.ts';
import { ExtendedWarrantyRequestCubit } from './ExtendedWarrantyRequestCubit.ts';

export default page('/extended_warranty_form', {
  // The vehicle the page is opened with is the first choice; the vehicle field may replace it
  // later through an event.
  holders: (vehicle: UserVehicle) => {
    const collaborators = {
      warranties: get(ExtendedWarrantyRepository),
      user: get(UserDataCubit),
      garage: get(MyVehiclesBloc),
      analytics: get(AnalyticsService),
    };
    return {
      warranty: new ExtendedWarrantyRequestCubit(collaborators, vehicle),
      consent: new TermsConsentCubit(get(LegalContentRepository)),
    };
  },
  start: ({ warranty }) => {
    get(AnalyticsService).executeEvent('extendedWarrantyScreenViewed');
    void load(warranty);
  },
  view: ExtendedWarrantyFormPage,
});

/** Each country has its own warranties. */
async function load(warranty: ExtendedWarrantyRequestCubit): Promise<void> {
  // The load event reads the current country when it is handled, so the country has to be settled
  // before the event is added. Otherwise the options could be those of another country.
  await get(LocationDataCubit).settleAppCountry();
  warranty.add({ type: 'LoadWarrantyFormEvent' });
}

interface WarrantyProps {
  warranty: ExtendedWarrantyRequestCubit;
}

function ExtendedWarrantyFormPage({ warranty, consent }: WarrantyProps & { consent: TermsConsentCubit }) {
  const { text } = useTexts();
  const { status, message, isSending, contact } = useHolder(warranty);
  const isLoadingTerms = useHolder(consent, ({ isLoading }) => isLoading);
  const close = useClosePage();
  // Closing hangs on the state and not on the tap, so a request that fails leaves the page open
  // with everything the user has filled in.
  useHolderListener(warranty, ({ isSent }) => isSent && close());
  // Both checks run while the array is built, before their results are looked at. Joined with &&,
  // a missing duration would stop the second check, and the user would learn of the missing
  // consent only on the next try.
  const submit = () => {
    // Each marks what is missing.
    const isComplete = [warranty.check(), consent.check()].every(Boolean);
    if (isComplete) warranty.add({ type: 'SubmitWarrantyRequestEvent' });
  };
  const title = text('extendWarranty');
  // Covers the time before loading, the loading itself and its failure. Trying again goes through
  // load, so the country is settled anew before the options are asked for.
  if (status !== RequestStatus.completedWithSuccess) {
    const state = <LoadStatusView status={status} message={message} onTryAgain={() => void load(warranty)} />;
    return <BrandScaffold title={title} showBackButton body={state} />;
  }
  return (
    <BrandScaffold
      title={title}
      showBackButton
      isLoading={isSending || isLoadingTerms}
      scrollBody={
        <div className="column24">
          <TitledSection title={text('warrantyDetailsTitle')}>
            <Wishes warranty={warranty} />
          </TitledSection>
          <TitledSection title={text('contactDetails')}>
            <ContactDetailsSection
              corrected={contact}
              onChanged={changed => warranty.add({ type: 'WarrantyContactChangedEvent', contact: changed })}
            />
          </TitledSection>
          <TermsConsent consent={consent} />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('submit')} onPrimary={submit} />}
    />
  );
}

function Wishes({ warranty }: WarrantyProps) {
  const { text } = useTexts();
  const { options, duration, showroom, faults } = useHolder(warranty);
  // A duration is plain text without an id, so the text serves as both. The selection is found
  // again by that text, which means that two equal durations would count as one.
  const durations = (options.durations ?? []).map(title => ({ id: title, title }));
  return (
    <>
      <VehicleField warranty={warranty} />
      <CoverageLevelField warranty={warranty} />
      <SelectionField
        label={text('durationTitle')}
        options={durations}
        selected={durations.find(({ id }) => id === duration)}
        requiredMessage={text('selectDurationErrorMessage')}
        emptyMessage={text('emptyCoverageLevelErrorMessage')}
        errorText={faults.duration && text(faults.duration)}
        onSelected={chosen => chosen && warranty.add({ type: 'WarrantyDurationChosen', duration: chosen.title })}
      />
      <ShowroomPickerField
        selected={showroom}
        errorText={faults.showroom && text(faults.showroom)}
        onSelected={chosen => warranty.add({ type: 'WarrantyShowroomChosen', showroom: chosen })}
      />
    </>
  );
}

/** Only who has several vehicles has to say which one he means. */
function VehicleField({ warranty }: WarrantyProps) {
  const { text } = useTexts();
  const { vehicle } = useHolder(warranty);
  // Watches the garage too, so the field follows when vehicles are added or their right to an
  // extension changes.
  const { carList, warrantyExtendableByCarId } = useHolder(get(MyVehiclesBloc));
  if (carList.length < 2) return null;
  // Offers just the vehicles whose warranty can be extended, while the count above takes in the
  // whole garage. With two cars of which one qualifies, the field shows but may have nothing to
  // switch to.
  const vehicles = carList.filter(({ id }) => warrantyExtendableByCarId[id]);
  const choose = async () => {
    const chosen = await showVehiclePicker({ vehicles, selected: vehicle, title: text('selectACar') });
    // Closing the sheet without a choice, or picking the same vehicle again, adds no event and so
    // no analytics entry.
    if (chosen && chosen.id !== vehicle.id) warranty.add({ type: 'WarrantyVehicleChangedEvent', vehicle: chosen });
  };
  // Without another vehicle to pick, the field gets no tap handler and merely shows the current
  // one.
  const hasOthers = vehicles.some(({ id }) => id !== vehicle.id);
  return (
    <PickerField
      label={text('modelTitle')}
      text={modelAndYear(vehicle)}
      onTap={hasOthers ? () => void choose() : undefined}
    />
  );
}
