/*
 * Lets the user type a new number twice and puts it in his profile once a code has proved it.
 * Events go from the two fields to ChangePhoneBloc; its one-time codeReceiver comes back through a
 * listener and starts proveByCode. That function opens the sheet, judges by the user's profile
 * whether the change has taken place, and closes the page only then.
 */
import { dequal } from 'dequal';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { nationalNumber } from '#core/textFilters.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import type { UserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { choosePhoneCode } from '#ui/controls/countryPicker/choosePhoneCode.ts';
import { PhoneCodeSelector } from '#ui/controls/fields/PhoneCodeSelector.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ChangePhoneBloc, type ChangePhoneState, phoneCodeOf } from './ChangePhoneBloc.ts';

export default page('/changePhoneNumber', {
  holders: () => ({
    change: new ChangePhoneBloc(get(LocationDataCubit).profileCountry),
  }),
  start: () => get(AnalyticsService).executeEvent('manageProfileChangePhoneScreenViewed'),
  view: ChangePhonePage,
});

/** Gives the user another phone number, once he has proved by a code that it is his. */
function ChangePhonePage({ change }: { change: ChangePhoneBloc }) {
  const { text } = useTexts();
  const close = useClosePage();
  const state = useHolder(change);
  const { country, newPhone, confirmPhone, fault } = state;
  // Most states carry no receiver and pass by. The sheet is not waited for here, as a listener has
  // nothing to do with its result.
  useHolderListener(change, ({ codeReceiver }) => codeReceiver && void proveByCode(codeReceiver, close));
  const submit = () => change.add({ type: 'RequestPhoneOtpEvent' });
  // Shared by both fields, so that they show the same code and a choice made in either one holds
  // for both. An empty code becomes null.
  const phoneCode = {
    phoneCode: phoneCodeOf(state) || null,
    onCodeTap: () =>
      choosePhoneCode(country, chosen => change.add({ type: 'CountryCodeChosenEvent', country: chosen })),
  };
  return (
    <BrandScaffold
      title={text('changePhoneNumber')}
      showBackButton
      scrollBody={
        <div className="column16">
          <PhoneCodeSelector
            {...phoneCode}
            numberLabel={text('newPhoneNumber')}
            inputAction="next"
            initialText={newPhone}
            errorText={fault?.field === 'newPhone' ? fault.message : null}
            onChanged={typed => change.add({ type: 'NewPhoneChangedEvent', typed })}
          />
          <PhoneCodeSelector
            {...phoneCode}
            numberLabel={text('confirmPhoneNumber')}
            initialText={confirmPhone}
            errorText={fault?.field === 'confirmPhone' ? fault.message : null}
            onChanged={typed => change.add({ type: 'ConfirmPhoneChangedEvent', typed })}
            onSubmitted={submit}
          />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('requestAOneTimePassword')} onPrimary={submit} />}
    />
  );
}

/**
 * Works outside of the component, so it takes its texts from the plain import instead of the hook,
 * and gets close handed in.
 */
async function proveByCode(phone: NonNullable<ChangePhoneState['codeReceiver']>, close: () => void): Promise<void> {
  const user = get(UserDataCubit);
  // The profile's number is brought to its national form before it is compared, as the typed one
  // has no dialling code. Both the code and the number must match: 979 with 5012345 is not the
  // same as another code with 5012345.
  const isHis = ({ phone_code, phone_number }: UserProfile) =>
    dequal({ phone_code, phone_number: nationalNumber(phone_number, phone_code) }, phone);
  // Has to be read before the sheet opens, while the profile is still the old one.
  const wasHis = isHis(user.state.user);
  const isChanged = await showOtpSheet({
    purpose: 'changePhone',
    request: phone,
    message: text('otpMessagePhone'),
    // The profile counts as proof only if the number was not his before and is now. Had it been
    // his all along, finding it there would say nothing about this request, so the test then
    // answers false.
    settle: send => user.confirm(send, now => !wasHis && isHis(now) && now, { takeOver: user.takeOverUser }),
  });
  // Without a confirmed change the form stays open with both numbers.
  if (!isChanged) return;
  get(AnalyticsService).executeEvent('changePhoneSuccess');
  close();
  showToastMessage(text('changePhoneSuccessMessage'));
}
