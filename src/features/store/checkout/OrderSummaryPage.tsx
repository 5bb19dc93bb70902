/*
 * Shows the last step before payment, where the user picks a billing address, a way of delivery
 * and an address or showroom to go with it. The page keeps no choice of its own: each part hands
 * what was picked to the checkout's choose and redraws from the state that the checkout then
 * holds, so the sections depend on each other only through that state. The consent to the terms
 * lives in a second holder beside it. The button at the bottom asks both holders whether they are
 * content and only then has the checkout place the order, which is where paying begins.
 */
import { AddressCard } from '#blocks/addresses/AddressCard.tsx';
import { confirmAddressPhone } from '#blocks/addresses/confirmAddressPhone.ts';
import { openSavedAddresses } from '#blocks/addresses/openSavedAddresses.tsx';
import { numberOf } from '#blocks/basket/prices.ts';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { useHolder } from '#core/useHolder.ts';
import type { UserAddress } from '#data/models/address.ts';
import { DeliveryMethodMode, ShowRoomsFilterType } from '#data/models/enumerations.ts';
import type { Cart } from '#data/models/store.ts';
import { PaymentSummaryCard } from '#features/store/orders/PaymentSummaryCard.tsx';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { TwoOptionSwitch } from '#ui/controls/fields/TwoOptionSwitch.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { BasketReviewDialog } from './BasketReview.tsx';
import { CheckoutCubit } from './CheckoutCubit.ts';
import { OrderRecorder } from './OrderRecorder.ts';
import css from './OrderSummaryPage.module.css';
import { openPaymentPage } from './openPaymentPage.ts';
import { ShowroomCard } from './ShowroomCard.tsx';

/**
 * The basket comes as the argument of the route, and both holders are made from it here. Their
 * names, checkout and consent, must stay those of the props that OrderSummaryPage takes.
 */
export default page('/order_summary_page', {
  holders: (cart: Cart) => {
    const services = {
      cart: get(CartCubit),
      recorder: get(OrderRecorder),
      navigation: get(NavigationService),
      confirmPhone: confirmAddressPhone,
      openPayment: openPaymentPage,
    };
    return {
      checkout: new CheckoutCubit(services, cart),
      consent: new TermsConsentCubit(get(LegalContentRepository), {
        isAccepted: false,
        refusal: 'acceptReturnPolicyValidationMessage',
      }),
    };
  },
  view: OrderSummaryPage,
});

interface CheckoutProps {
  checkout: CheckoutCubit;
}

/** Where the user says who pays his basket and where it goes. */
function OrderSummaryPage({ checkout, consent }: CheckoutProps & { consent: TermsConsentCubit }) {
  const { text } = useTexts();
  const { isLoading, billingAddress } = useHolder(checkout);
  const isLoadingPolicy = useHolder(consent, state => state.isLoading);
  const proceed = () => {
    // Asked first and kept in a variable so that both checks run on each press. Joined directly by
    // &&, a failure of the first would skip the second, and the user would meet his omissions one
    // after the other.
    const isAccepted = consent.check();
    if (checkout.check() && isAccepted) void checkout.placeOrder();
  };
  return (
    <BrandScaffold
      title={text('orderSummary')}
      showBackButton
      isLoading={isLoading || isLoadingPolicy}
      scrollBody={
        <div className="column24">
          <BasketLink checkout={checkout} />
          <TitledSection title={text('billingAddress')}>
            <AddressChoice
              address={billingAddress}
              onChosen={address => void checkout.choose({ billingAddress: address })}
            />
          </TitledSection>
          <DeliveryChoice checkout={checkout} />
          <Costs checkout={checkout} />
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          content={
            <div className={css.actions}>
              <TermsConsent consent={consent} isReturnPolicy />
              <PrimaryButton label={text('btnNext')} onPressed={proceed} />
            </div>
          }
        />
      }
    />
  );
}

function BasketLink({ checkout }: CheckoutProps) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  const open = () => {
    // Read at the moment of the tap, so the link opens the latest basket without having to follow
    // the checkout's state.
    const { cart } = checkout.state;
    if (isCompactLayout) void get(NavigationService).pushRoute('/basket_list_page', cart);
    else void showAdaptiveModal(<BasketReviewDialog cart={cart} />, { holdsPage: true, dialogWidth: 800 });
  };
  return <ChevronCard label={text('viewBasket')} onTap={open} />;
}

interface AddressChoiceProps {
  address: UserAddress | null;
  /** Called with null when the chosen address was deleted. */
  onChosen: (address: UserAddress | null) => void;
  /** By the carrier, who needs a confirmed number. */
  isCalled?: boolean;
}

/**
 * Serves for billing and for delivery alike. It holds nothing itself: the card shows the address
 * passed in, and a new one appears only once the parent has stored what onChosen gave it.
 */
function AddressChoice({ address, onChosen, isCalled }: AddressChoiceProps) {
  const { text } = useTexts();
  const choose = async () => {
    const { countryId } = get(CartCubit).state;
    const chosen = await openSavedAddresses({ selected: address, countryId });
    // Undefined means that nothing was decided, and the address stays. Null must get through,
    // since it clears an address that no longer exists; a plain truthiness test would leave the
    // deleted one selected.
    if (chosen !== undefined) onChosen(chosen);
  };
  // Only a delivery address gets onVerified. What comes back from the confirmation takes the same
  // way as a newly chosen address, so the checkout then holds the confirmed one.
  return address ? (
    <AddressCard address={address} onChange={() => void choose()} onVerified={isCalled ? onChosen : undefined} />
  ) : (
    <ChevronCard label={text('Address')} value={text('addButtonText')} onTap={() => void choose()} />
  );
}

function DeliveryChoice({ checkout }: CheckoutProps) {
  const { text } = useTexts();
  const { deliveryMethod, deliveryAddress } = useHolder(checkout);
  const isPickUp = deliveryMethod === DeliveryMethodMode.pickup;
  // The switch deals in labels, not in modes: the chosen option is compared with the translated
  // text again. The two texts must therefore differ in each language, or delivery could no longer
  // be told from pick-up.
  const [delivery, pickUp] = [text('deliveryTitle'), text('pickUpTitle')];
  return (
    <TitledSection>
      <TwoOptionSwitch
        options={[delivery, pickUp]}
        value={isPickUp ? pickUp : delivery}
        onChanged={option =>
          void checkout.choose({
            deliveryMethod: option === pickUp ? DeliveryMethodMode.pickup : DeliveryMethodMode.delivery,
          })
        }
      />
      {isPickUp ? (
        <ShowroomChoice checkout={checkout} />
      ) : (
        <AddressChoice
          address={deliveryAddress}
          onChosen={address => void checkout.choose({ deliveryAddress: address })}
          isCalled
        />
      )}
    </TitledSection>
  );
}

function ShowroomChoice({ checkout }: CheckoutProps) {
  const { text } = useTexts();
  const showroom = useHolder(checkout, state => state.showroom);
  // The showroom comes back through onSelected, not as the result of the route, so leaving that
  // page without a choice changes nothing here.
  const choose = () =>
    void get(NavigationService).pushRoute('/preferredShowRoom', {
      onSelected: chosen => void checkout.choose({ showroom: chosen }),
      filter: ShowRoomsFilterType.filterWithCxpId,
      isForGoods: true,
      preselected: showroom,
    });
  return showroom ? (
    <ShowroomCard showroom={showroom} onChange={choose} />
  ) : (
    <ChevronCard label={text('showRooms')} value={text('selectButtonText')} onTap={choose} />
  );
}

function Costs({ checkout }: CheckoutProps) {
  const { cart, deliveryMethod, pricedMethod } = useHolder(checkout);
  const { currency, subtotal, shipping_cost: shipping = null, total } = cart.additional_information ?? {};
  // The first tells what the user has chosen, the second what the figures in the basket were
  // reckoned for. They differ for a while after a switch, for example [true, false] when pick-up
  // is chosen but delivery is still priced.
  const [isPickUp, isPickUpPriced] = [deliveryMethod, pricedMethod].map(method => method === DeliveryMethodMode.pickup);
  // The backend counts the delivery in until it is told of a showroom, and then leaves it out until it has an address.
  const totalWithoutShipping = isPickUp && !isPickUpPriced && numberOf(total) - numberOf(shipping);
  // With a total of 110 and shipping of 10, choosing pick-up while delivery is still priced shows
  // 100 and no shipping. Once pick-up is priced, the total is taken as it comes, or shipping would
  // be deducted twice. Back on delivery with pick-up still priced, shipping stays undefined until
  // the basket has a figure for it.
  return (
    <PaymentSummaryCard
      currency={currency}
      subtotal={subtotal}
      shipping={isPickUp || isPickUpPriced ? undefined : shipping}
      total={totalWithoutShipping || total}
    />
  );
}
