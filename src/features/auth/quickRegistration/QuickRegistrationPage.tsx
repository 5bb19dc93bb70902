/*
 * Lets an invited person complete an account with an email and password or with a social provider.
 * The invitation from the route is handed to SplashBloc at the start; the form, its faults and all
 * outcomes live there, while the consent to the terms has its own cubit. Outcomes come back
 * through a listener to respond, which shows messages, moves to another page or opens the code
 * sheet. A proved code returns to the bloc as an event, and what follows from it arrives by the
 * same listener.
 */
import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { TermsConsent } from '#blocks/termsConsent/TermsConsent.tsx';
import { TermsConsentCubit } from '#blocks/termsConsent/TermsConsentCubit.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { NewPasswordFields } from '#features/auth/NewPasswordFields.tsx';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { EmailAddressField } from '#ui/controls/fields/EmailAddressField.tsx';
import { SocialSignInSection } from '#ui/controls/forms/SocialSignInSection.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import { isInvitedEmail, SplashBloc, type SplashState } from './SplashBloc.ts';

export default page('/quick_registration', {
  holders: () => ({
    invited: new SplashBloc({
      auth: get(AuthRepository),
      codes: get(OtpRepository),
      forceUpdate: get(ForceUpdateStatus),
    }),
    consent: new TermsConsentCubit(get(LegalContentRepository)),
  }),
  start: ({ invited }, invitation) => {
    // The link may have come in the middle of another registration, with the look of a family.
    get(AppThemeCubit).selectCarFamilyTheme(null);
    // The fields of the invitation become fields of the event, so their names have to agree with
    // what the bloc expects.
    invited.add({ type: 'SetupQuickRegistrationEvent', ...invitation });
  },
  view: RegisterFormPage,
});

/** Asks somebody whose account was prepared with what he is going to sign in. */
function RegisterFormPage({ invited, consent }: { invited: SplashBloc; consent: TermsConsentCubit }) {
  const { text, spoken } = useTexts();
  const { status } = useHolder(invited);
  // Worked out from the bloc's state, so the green tick beside the email comes and goes with it.
  const isInvited = useHolder(invited, isInvitedEmail);
  const isLoadingTerms = useHolder(consent, state => state.isLoading);
  useHolderListener(invited, state => void respond(invited, state));

  const fieldOf = useInvitedFields(invited);
  // Passes the check itself and not its result, since the bloc knows nothing of the consent cubit.
  // The social buttons hand over the same function, so both ways are bound to the same terms.
  const submit = () => invited.add({ type: 'SubmitQuickRegistrationEvent', checkTerms: consent.check });
  return (
    <BrandScaffold
      title={text('commonRegister')}
      showBackButton
      isLoading={status === RequestStatus.requesting || isLoadingTerms}
      scrollBody={
        <div className="column16">
          <NewPasswordFields
            label={text('commonPassword')}
            password={fieldOf('password')}
            confirmation={fieldOf('confirmPassword')}
            onSubmitted={submit}
          >
            <EmailAddressField
              {...fieldOf('email')}
              onFocusLost={() => invited.add({ type: 'CheckQuickRegistrationEmailEvent' })}
              suffix={isInvited && <Icon path="assets/images/ic_green_tick.svg" size={20} label={spoken('verified')} />}
            />
          </NewPasswordFields>
          <SocialSignInSection
            onProvider={provider =>
              invited.add({ type: 'QuickRegistrationProviderEvent', provider, checkTerms: consent.check })
            }
          />
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          content={
            <>
              <TermsConsent consent={consent} />
              <PrimaryButton label={text('submit')} onPressed={submit} />
            </>
          }
        />
      }
    />
  );
}

/**
 * Gives the page a function that ties a field to the bloc by name: fieldOf('email') shows
 * form.email, takes the fault only if it belongs to 'email', and reports typing with that name.
 * One event type serves all fields, as the name travels in it.
 */
function useInvitedFields(invited: SplashBloc) {
  const { form, fault } = useHolder(invited);
  return (field: keyof SplashState['form']) => ({
    initialText: form[field],
    errorText: fault?.field === field ? fault.message : null,
    onChanged: (typed: string) => invited.add({ type: 'QuickRegistrationFieldChangedEvent', field, typed }),
  });
}

/**
 * Turns one state into what the user notices. The steps are separate conditions and not a chain,
 * so a message can be shown along with another outcome.
 */
async function respond(invited: SplashBloc, state: SplashState): Promise<void> {
  const { message, codeSent, isRegistered, isSignedIn, isSignInNeeded } = state;
  if (message !== null) showToastMessage(message);
  // The toast explains why the login page appears, as this outcome has not signed the user in.
  if (isSignInNeeded) {
    showToastMessage(text('successMessageWithDocument'));
    get(NavigationService).goToRoute('/login');
  }
  if (isRegistered) {
    get(AnalyticsService).executeEvent('quickRegistrationVehicleAddCarInfoScreen');
    get(NavigationService).goToRoute('/quick_registration_success');
  }
  // The start knows what comes next.
  if (isSignedIn) get(NavigationService).goToRoute('/');
  // From here on there is a code to ask for; all other states end at this point.
  if (!codeSent) return;
  const { purpose, request } = codeSent;
  // codeSent is spread first, so that the message and settle given here win over fields of the
  // same name. Only for 'quickRegistration' does the bloc settle the answer, with the sign-in data
  // of the request; for other purposes settle is undefined.
  const verified = await showOtpSheet({
    ...codeSent,
    message: text('otpMessageEmailPhone'),
    settle: purpose === 'quickRegistration' ? send => invited.settle(send(), request.signInData) : undefined,
  });
  // A sheet closed without proof sends nothing, and the form stays. The purpose goes along so that
  // the bloc can tell which kind of code was proved.
  if (verified) invited.add({ type: 'QuickRegistrationVerifiedEvent', user: verified.answer, purpose });
}
