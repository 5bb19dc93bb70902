/*
 * Shows the form for a test drive and closes itself once the request has been accepted. The
 * choices live in BookTestDriveBloc and the consent in TermsConsentCubit, both made for this page.
 * Submitting asks the two in turn whether they are complete, and the bloc gets its event when both
 * agree. The parts of the form read the bloc on their own and send changes back as events.
 */
import { ShowroomPickerField } from '#blocks/branchMap/showroom/ShowroomPickerField.tsx';
import { ContactDetailsSection } from '#blocks/contact/ContactDetailsSection.tsx';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { LegalType } from '#data/models/enumerations.ts';
import { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ModelOfInterestField } from '#ui/controls/fields/ModelOfInterestField.tsx';
import { appLogoAsset } from '#ui/controls/pictures/appLogoAsset.ts';
import { BrandPlaceholder } from '#ui/controls/pictures/BrandPlaceholder.tsx';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { BookTestDriveBloc } from './BookTestDriveBloc.ts';
import css from './BookTestDrivePage.module.css';

export default page('/home/bookTestDrive', {
  holders: () => ({
    testDrive: new BookTestDriveBloc(get(ServicesRepository), get(AnalyticsService)),
    consent: new TermsConsentCubit(get(LegalContentRepository)),
  }),
  start: () => get(AnalyticsService).executeEvent('bookATestDriveScreenViewed'),
  view: BookTestDrivePage,
});

interface BookTestDrivePageProps {
  testDrive: BookTestDriveBloc;
  consent: TermsConsentCubit;
}

/** Lets the user ask a showroom for a drive in a model that interests him. */
function BookTestDrivePage({ testDrive, consent }: BookTestDrivePageProps) {
  const { text } = useTexts();
  // Covers the page together with the loading of the terms, so either of the two is enough to show
  // it as loading.
  const isSending = useHolder(testDrive, state => state.isSending);
  const isLoadingTerms = useHolder(consent, ({ isLoading }) => isLoading);
  const close = useClosePage();
  // A failed request emits isSent false, so the page stays open with what was filled in.
  useHolderListener(testDrive, ({ isSent }) => isSent && close());
  const submit = () => {
    // The order matters: consent is checked once a model and a showroom are chosen. With a model
    // but no showroom, the first check answers false, the showroom field shows its error and the
    // consent isn't asked.
    if (testDrive.check() && consent.check()) testDrive.add({ type: 'TestDriveSubmitted' });
  };
  return (
    <BrandScaffold
      title={text('bookATestDriveTitle')}
      showBackButton
      isLoading={isSending || isLoadingTerms}
      bodyMaxWidth={400}
      scrollBody={
        <div className="column16">
          <ModelPicture testDrive={testDrive} />
          <Wishes testDrive={testDrive} />
          <TermsConsent consent={consent} onLink={reportLink} />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('submit')} onPrimary={submit} />}
    />
  );
}

/**
 * Until a model is chosen both the address of the picture and the family are undefined, so the
 * placeholder is made without a family; afterwards it follows that of the model.
 */
function ModelPicture({ testDrive }: { testDrive: BookTestDriveBloc }) {
  const model = useHolder(testDrive, state => state.model);
  const logo = <BrandPlaceholder logo={appLogoAsset(model?.family)} />;
  return <VehicleHeroImage url={model?.images?.android_tablet} placeholder={logo} className={css.picture} />;
}

function Wishes({ testDrive }: { testDrive: BookTestDriveBloc }) {
  const { text } = useTexts();
  // An error needs both a try to submit and a missing choice. It goes away as soon as the choice
  // is made, without another submit, while isChecked stays true.
  const { model, showroom, contact, isChecked } = useHolder(testDrive);
  return (
    <>
      <ModelOfInterestField
        model={model}
        errorText={isChecked && !model ? text('modelOfInterestValidationError') : null}
        onSelected={chosen => testDrive.add({ type: 'TestDriveModelChosen', model: chosen })}
      />
      <ShowroomPickerField
        selected={showroom}
        errorText={isChecked && !showroom ? text('selectShowRoomMessage') : null}
        onSelected={chosen => testDrive.add({ type: 'TestDriveShowroomChosen', showroom: chosen })}
      />
      <ContactDetailsSection
        corrected={contact}
        onChanged={changed => testDrive.add({ type: 'TestDriveContactChanged', contact: changed })}
      />
    </>
  );
}

/**
 * Two names cover all types: whatever isn't the terms is reported as the privacy policy.
 */
const reportLink = (type: LegalType) =>
  get(AnalyticsService).executeEvent(
    type === LegalType.terms ? 'batdTermsConditionScreenViewed' : 'batdPrivacyPolicyScreenViewed',
  );
