/*
 * Shows the trade-in form and ties its fields to a form bloc and a consent cubit, both created
 * with the page. Fields draw the bloc's state and answer with events. A submit goes ahead only if
 * both holders find their part complete; the bloc then sends the request, and its isSent flag
 * closes the page. Photos and video are edited on another page, which is pushed with the current
 * media and two callbacks that become events of the form.
 */
import { ShowroomPickerField } from '#blocks/branchMap/showroom/ShowroomPickerField.tsx';
import { ContactDetailsSection } from '#blocks/contact/ContactDetailsSection.tsx';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { showVehiclePicker } from '#blocks/vehicles/VehiclePickerSheet.tsx';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import { digitsInputFilter } from '#core/textFilters.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { countOfMedia } from '#data/models/tradeIn.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { ModelOfInterestField } from '#ui/controls/fields/ModelOfInterestField.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useLeaveForm } from '#ui/pages/useLeaveForm.ts';
import { TradeInFormBloc } from './TradeInFormBloc.ts';
import { TradeInRepository } from './TradeInRepository.ts';
import css from './TradeInRequestPage.module.css';

export default page('/home/tradeInRequest', {
  holders: () => {
    // The current car is read once, when the holders are created. It is only the first suggestion:
    // a later change of the current car doesn't alter the form.
    const { currentCar } = get(UserDataCubit).state.user;
    return {
      tradeIn: new TradeInFormBloc(get(TradeInRepository), get(AnalyticsService), currentCar),
      consent: new TermsConsentCubit(get(LegalContentRepository)),
    };
  },
  start: () => get(AnalyticsService).executeEvent('tradeInScreenViewed'),
  view: TradeInRequestPage,
});

interface TradeInProps {
  tradeIn: TradeInFormBloc;
}

/** Asks what the user's vehicle is worth against a new one. */
function TradeInRequestPage({ tradeIn, consent }: TradeInProps & { consent: TermsConsentCubit }) {
  const { text } = useTexts();
  const { contact, sentShare } = useHolder(tradeIn);
  const isLoadingTerms = useHolder(consent, ({ isLoading }) => isLoading);
  const close = useClosePage();
  // Only a successful request sets isSent, so after a failure the page stays open with its
  // entries.
  useHolderListener(tradeIn, ({ isSent }) => isSent && close());
  // Both checks sit in an array so that both run. Joined with &&, a fault in the form would keep
  // the consent check from running, and its mark would appear only at the next attempt.
  const submit = () => {
    // Each marks what is missing.
    const isComplete = [tradeIn.check(), consent.check()].every(Boolean);
    if (isComplete) tradeIn.add({ type: 'TradeInSubmitEvent' });
  };
  // Reads the bloc's state when the question arises, not the values of the last render. A mileage
  // of "5" alone is enough to count as unsaved input, whereas a changed vehicle or contact isn't.
  // While a request is being sent nothing counts.
  const leave = useLeaveForm(() => {
    const { mileage, purchaseModel, showroom, media, sentShare: sent } = tradeIn.state;
    return sent === null && Boolean(mileage || purchaseModel || showroom || countOfMedia(media));
  });
  // A share of 0 is passed on as undefined, so the loading display gets no figure until something
  // has been sent; 0.3 is passed as it is.
  return (
    <BrandScaffold
      title={text('tradeinRequestTitle')}
      showBackButton
      onBack={leave}
      isLoading={sentShare !== null || isLoadingTerms}
      loadingProgress={sentShare || undefined}
      scrollBody={
        <div className="column16">
          <p className="text8">{text('tradeInRequestDescription')}</p>
          <Vehicles tradeIn={tradeIn} />
          <Media tradeIn={tradeIn} />
          <TitledSection title={text('contactDetails')}>
            <ContactDetailsSection
              corrected={contact}
              onChanged={changed => tradeIn.add({ type: 'TradeInContactChangedEvent', contact: changed })}
            />
          </TitledSection>
          <TermsConsent consent={consent} />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('requestAQuoteBtn')} onPrimary={submit} />}
    />
  );
}

function Vehicles({ tradeIn }: TradeInProps) {
  const { text } = useTexts();
  const { tradeInVehicle, mileage, purchaseModel, showroom, faults } = useHolder(tradeIn);
  // The choice of cars comes from the user's data, while the selected one belongs to the form.
  const vehicles = useHolder(get(UserDataCubit), ({ user }) => user.cars);
  const choose = async () => {
    const vehicle = await showVehiclePicker({ vehicles, selected: tradeInVehicle, title: text('selectACar') });
    // Closing the picker without a choice keeps the present vehicle.
    if (vehicle) tradeIn.add({ type: 'TradeInVehicleChangedEvent', vehicle });
  };
  // The vehicle field can be tapped only with two cars or more, since otherwise there is nothing
  // to choose between. The mileage is limited to six characters, so 999999 is the highest. Faults
  // are text keys and are turned into words only here, which keeps the bloc free of them.
  return (
    <>
      <PickerField
        label={text('tradeInVehicleTitle')}
        text={tradeInVehicle ? modelAndYear(tradeInVehicle) : ''}
        onTap={vehicles.length > 1 ? () => void choose() : undefined}
      />
      <AppTextField
        label={text('mileage')}
        initialText={mileage}
        errorText={faults.mileage && text(faults.mileage)}
        keyboardType="number"
        inputFilters={[digitsInputFilter]}
        inputAction="done"
        maxLength={6}
        suffix={<span className={css.unit}>{text('km')}</span>}
        onChanged={typed => tradeIn.add({ type: 'TradeInMileageChangedEvent', mileage: typed })}
      />
      <ModelOfInterestField
        label={text('vehicleForPurchaseTitle')}
        model={purchaseModel}
        errorText={faults.model && text(faults.model)}
        onSelected={model => tradeIn.add({ type: 'TradeInModelChangedEvent', model })}
      />
      <ShowroomPickerField
        selected={showroom}
        errorText={faults.showroom && text(faults.showroom)}
        onSelected={chosen => tradeIn.add({ type: 'TradeInShowroomChangedEvent', showroom: chosen })}
      />
    </>
  );
}

function Media({ tradeIn }: TradeInProps) {
  const { text } = useTexts();
  const media = useHolder(tradeIn, state => state.media);
  // With three items the title gets " (3)"; with none it gets no brackets at all.
  const count = countOfMedia(media);
  const upload = () =>
    get(NavigationService).pushRoute('/media_upload_page', {
      media,
      // Replaces the form's media as a whole, so a photo that was swapped on the upload page is no
      // longer named in the request.
      onDone: changed => tradeIn.add({ type: 'TradeInMediaChangedEvent', media: changed }),
      // May come while the upload page is still open, or after the user has left it. It takes
      // effect without onDone, because the photo no longer exists on the backend.
      onPhotoDeleted: id => tradeIn.add({ type: 'TradeInPhotoDeletedEvent', id }),
    });
  return (
    <RoundedBox padded className={css.media}>
      <span className={css.mediaTitle}>{text('photosVideosCount', count ? ` (${count})` : '')}</span>
      <PrimaryButton label={text('uploadPhotos')} height={32} fitsContent onPressed={() => void upload()} />
    </RoundedBox>
  );
}
