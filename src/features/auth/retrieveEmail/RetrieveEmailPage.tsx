/*
 * Asks for a chassis number and a phone number and leads to the address of the account. What is
 * typed goes to the bloc as events, and its state comes back to fill the fields, mark the fault
 * and show the loading. Outcomes take another way: a listener hands each state to respond, which
 * shows a message or opens the sheet for the code, and after a right code passes the address on
 * and moves to the success page.
 */
import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { helpingCountry } from '#frame/location/helpingCountry.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { choosePhoneCode } from '#ui/controls/countryPicker/choosePhoneCode.ts';
import { ChassisNumberField } from '#ui/controls/fields/ChassisNumberField.tsx';
import { PhoneCodeSelector } from '#ui/controls/fields/PhoneCodeSelector.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { RetrieveEmailBloc, type RetrieveEmailState } from './RetrieveEmailBloc.ts';

export default page('/retrieveEmail', {
  holders: () => ({ retrieval: new RetrieveEmailBloc(get(OtpRepository), get(AnalyticsService)) }),
  // Not awaited, so the form can be filled in while the countries are still loading.
  start: ({ retrieval }) => void proposeCountry(retrieval),
  view: RetrieveEmailPage,
});

/** Tells somebody the address of his account who proves by vehicle and phone that it is his. */
function RetrieveEmailPage({ retrieval, args }: { retrieval: RetrieveEmailBloc; args: RouteArgs['/retrieveEmail'] }) {
  // Hides the imported function of the same name within the component; respond, which is no
  // component and can't use hooks, takes the imported one.
  const { text } = useTexts();
  const { vin, phoneNumber, country, fault, status } = useHolder(retrieval);
  useHolderListener(retrieval, state => void respond(state, args.onRetrieved));

  // Serves both typing and scanning; a scan that yields nothing leaves the field as it was.
  const changeVin = (vin: string) => retrieval.add({ type: 'RetrieveEmailVinEvent', vin });
  // Reached from the button and from the keyboard alike. The bloc ignores it while a request is
  // under way.
  const submit = () => retrieval.add({ type: 'RetrieveEmailSubmitEvent' });
  const changePhoneCode = () =>
    choosePhoneCode(country, chosen => retrieval.add({ type: 'RetrieveEmailCountryEvent', country: chosen }));
  return (
    <BrandScaffold
      title={text('retrieveEmail')}
      showBackButton
      isLoading={status === RequestStatus.requesting}
      scrollBody={
        <div className="column16">
          <ChassisNumberField
            initialText={vin}
            errorText={fault?.field === 'vin' ? fault.message : null}
            onChanged={changeVin}
            onScanned={scanned => scanned && changeVin(scanned)}
          />
          <PhoneCodeSelector
            numberLabel={text('phoneNumberTitle')}
            phoneCode={country?.phone_codes[0] ?? null}
            onCodeTap={changePhoneCode}
            initialText={phoneNumber}
            errorText={fault?.field === 'phoneNumber' ? fault.message : null}
            onChanged={typed => retrieval.add({ type: 'RetrieveEmailPhoneEvent', phoneNumber: typed })}
            onSubmitted={submit}
          />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('requestAOneTimePassword')} onPrimary={submit} />}
    />
  );
}

async function proposeCountry(retrieval: RetrieveEmailBloc): Promise<void> {
  await get(CountryDataCubit).loadMissingCountries();
  const country = helpingCountry();
  // Looked at after the waiting, not before: a country that the user has chosen meanwhile must not
  // be replaced by the proposal.
  if (country && !retrieval.state.country) retrieval.add({ type: 'RetrieveEmailCountryEvent', country });
}

async function respond({ codeSent, message }: RetrieveEmailState, onRetrieved: (email: string) => void): Promise<void> {
  if (message !== null) showToastMessage(message);
  // Most states, such as those after a keystroke, carry neither a message nor a sent code and end
  // here.
  if (!codeSent) return;
  const verified = await showOtpSheet({ purpose: 'retrieveEmail', ...codeSent, message: text('otpMessagePhone') });
  // Without a verified code he stays on the page, with his entries kept in the bloc.
  if (!verified) return;
  // The answer may lack an address. Then the caller isn't told of one, but the success page opens
  // all the same.
  if (verified.answer.registered_email) onRetrieved(verified.answer.registered_email);
  // Closing the next page leads back to where the address was asked for.
  get(NavigationService).replaceRoute('/successRetrieveEmail', verified.answer);
}
