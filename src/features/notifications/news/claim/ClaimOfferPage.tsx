/*
 * Shows the form with which the user claims an offer: showroom, contact details, consent to the
 * terms and a submit button. The choices go as events to the ClaimOfferCubit, and the page redraws
 * from its state; the consent has a holder of its own. Submitting passes through both, and a
 * successful claim closes the page.
 */
import { ShowroomPickerField } from '#blocks/branchMap/showroom/ShowroomPickerField.tsx';
import { ContactDetailsSection } from '#blocks/contact/ContactDetailsSection.tsx';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import { NewsPageBody } from '#features/notifications/news/NewsPageBody.tsx';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ClaimOfferCubit } from './ClaimOfferCubit.ts';

export default page('/claimOffer', {
  // Both holders are made anew here, so a claim does not inherit the showroom or the status of an
  // earlier one.
  holders: () => ({
    claim: new ClaimOfferCubit(get(AppContentRepository)),
    consent: new TermsConsentCubit(get(LegalContentRepository)),
  }),
  // The page does not wait for the country. It is read when the claim is built, so it may settle
  // while the user fills in the form.
  start: () => void get(LocationDataCubit).settleAppCountry(),
  view: ClaimOfferPage,
});

interface ClaimOfferPageProps {
  claim: ClaimOfferCubit;
  consent: TermsConsentCubit;
  /**
   * The route's argument is the whole offer, which the details page passes on; nothing is fetched
   * here.
   */
  args: NewsItemModel;
}

function ClaimOfferPage({ claim, consent, args: offer }: ClaimOfferPageProps) {
  const { text } = useTexts();
  const { showroom, contact, status } = useHolder(claim);
  // Taking just this one value spares the page a redraw when something else in the consent
  // changes.
  const isLoadingText = useHolder(consent, ({ isLoading }) => isLoading);
  const close = useClosePage();
  // Failure leaves the page open with its entries, so the user can try again.
  useHolderListener(claim, state => state.status === RequestStatus.completedWithSuccess && close());

  const submit = () => {
    // The showroom is asked for first, and without one the consent is not checked at all. The
    // cubit does not test for a missing showroom, so this line keeps such a claim from being sent.
    if (!showroom) return showToastMessage(text('selectShowRoomMessage'));
    if (consent.check()) claim.add({ type: 'ClaimOfferSubmitted', offer });
  };
  // Branches without a cxp_id are left out of the picker, because a claim for one would carry an
  // empty id. The loading state covers the sending as well as the fetching of the terms. An offer
  // with an empty form_title gets the general title.
  return (
    <BrandScaffold
      title={offer.form_title || text('claimThisOffer')}
      showBackButton
      isLoading={status === RequestStatus.requesting || isLoadingText}
      scrollBody={
        <NewsPageBody item={offer}>
          <ShowroomPickerField
            showrooms={offer.branches?.filter(({ cxp_id }) => cxp_id)}
            selected={showroom}
            onSelected={chosen => claim.add({ type: 'ClaimShowroomChosen', showroom: chosen })}
          />
          <ContactDetailsSection
            corrected={contact}
            onChanged={changed => claim.add({ type: 'ClaimContactChanged', contact: changed })}
          />
        </NewsPageBody>
      }
      bottomPanel={
        <BottomActionPanel
          content={
            <>
              <TermsConsent consent={consent} />
              <PrimaryButton label={text('submitEnglish')} onPressed={submit} />
            </>
          }
        />
      }
    />
  );
}
