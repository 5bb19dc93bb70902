/*
 * Loads the ways to reach client care and roadside help and shows them as cards under a greeting.
 * One factory makes both routes, and the path alone decides whether the page behaves as a tab. The
 * view reads the state of a ContactCentreBloc and answers it with events. A chat contact also
 * arrives as state, which a listener turns into a question and, if the user agrees, an external
 * link. While the view is mounted, changes of language, user or location, and coming back, add a
 * further event to the same bloc.
 */
import { useEffect, useEffectEvent } from 'react';
import { RoadsideAssistanceBloc } from '#blocks/roadside/RoadsideAssistanceBloc.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import type { WhatsAppContact } from '#data/models/contactCentre.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { onComingBack } from '#frame/comingBack.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { pageCover } from '#frame/pageCover.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { commaAfter } from '#l10n/listText.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { useTimeOfDayGreeting } from '#l10n/useTimeOfDayGreeting.ts';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { openExternalUrl } from '#ui/links/openLink.ts';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { ClientCareCard } from './ClientCareCard.tsx';
import { ContactCentreBloc } from './ContactCentreBloc.ts';
import css from './ContactCentrePage.module.css';
import { contactCentreContext } from './contactCentreContext.ts';
import { RoadsideServiceCard } from './RoadsideServiceCard.tsx';

/** The tab, and the page that helps whoever can't finish his registration. */
const contactCentrePage = (path: '/help' | '/help_registration') => {
  // Decides three things at once: whose country the request uses, whether the top bar is hidden,
  // and whether a signed-out user still gets fresh contacts.
  const isTab = path === '/help';
  return page(path, {
    holders: () => ({
      centre: new ContactCentreBloc({
        repository: get(CustomerServicesRepository),
        analytics: get(AnalyticsService),
        navigation: get(NavigationService),
        // Passed as a function, so that the bloc can read language, vehicle and country at the
        // time of a request and not only once when the page is made.
        context: () => contactCentreContext(!isTab),
      }),
    }),
    start: ({ centre }) => load(centre),
    view: ({ centre }) => <ContactCentreView centre={centre} isTab={isTab} />,
  });
};

/** A country that the app has found only now may have other contacts: see `useFreshContacts`. */
function load(centre: ContactCentreBloc): void {
  centre.add({ type: 'LoadContactCentreEvent' });
  // Not awaited, so the first request doesn't wait for the country. If the country changes later,
  // the listener on LocationDataCubit in the view picks it up.
  void get(LocationDataCubit).settleAppCountry();
}

export const helpTab = contactCentrePage('/help');
export const registrationHelp = contactCentrePage('/help_registration');

function ContactCentreView({ centre, isTab }: { centre: ContactCentreBloc; isTab: boolean }) {
  const { text } = useTexts();
  // With contacts at hand, the status view appears only after a failed request, so the cards stay
  // in place during a reload. Without contacts it appears for every status except success.
  const { requestStatus, message, contacts, isAskingForChat } = useHolder(centre);
  // Comes from the shared roadside bloc and not from this page's own holder, because the roadside
  // card starts its action without going through the contact centre.
  const isOpeningCase = useHolder(get(RoadsideAssistanceBloc), ({ isRequesting }) => isRequesting);
  const isCovered = useHolder(pageCover);
  // Newer numbers take the place of the old ones by themselves.
  const isMissing = contacts
    ? requestStatus === RequestStatus.completedWithFailure
    : requestStatus !== RequestStatus.completedWithSuccess;
  useFreshContacts(centre, isTab);
  useHolderListener(centre, ({ whatsAppContact, chatFailure }) => {
    if (whatsAppContact) void offerChat(whatsAppContact);
    showToastMessage(chatFailure ?? '');
  });
  return (
    <BrandScaffold
      title={text('clientCare')}
      showBackButton
      hideTopBar={isTab}
      isLoading={isAskingForChat || isOpeningCase || isCovered}
      scrollBody={
        <div className={css.page} data-tab={isTab}>
          <Greeting />
          {contacts && (
            <ItemList>
              {contacts.client_care && <ClientCareCard care={contacts.client_care} centre={centre} />}
              {contacts.rsa && <RoadsideServiceCard tile={contacts.rsa} />}
            </ItemList>
          )}
          {isMissing && <LoadStatusView status={requestStatus} message={message} onTryAgain={() => load(centre)} />}
          <p className={css.note}>{text('helpNoteMessage')}</p>
        </div>
      }
    />
  );
}

async function offerChat({ message, link }: WhatsAppContact): Promise<void> {
  // An empty message falls back to the general greeting just as a missing one does. This runs
  // outside a component, so it uses the plain text function and not the one from useTexts.
  const isWanted = await showConfirmationDialog({ message: message || text('greetingWhatsapp') });
  if (isWanted) await openExternalUrl(link ?? '');
}

/** Contacts are for one language, vehicle and country. The tab has nobody to show them to once the user has left. */
function useFreshContacts(centre: ContactCentreBloc, isTab: boolean): void {
  // Reads the sign-in state at the moment of the change, so signing out while the tab is mounted
  // adds no event. The registration page passes in any case, since its users need not be signed
  // in.
  const follow = () => {
    if (!isTab || get(UserDataCubit).isSignedIn) centre.add({ type: 'FollowContextEvent' });
  };
  useHolderListener(get(LanguageCubit), follow);
  useHolderListener(get(UserDataCubit), follow);
  useHolderListener(get(LocationDataCubit), follow);
  // Lets the effect below subscribe just once, with no dependencies, and still call the follow of
  // the latest render.
  const comeBack = useEffectEvent(follow);
  // What onComingBack returns is handed to React as the cleanup of the effect.
  useEffect(() => onComingBack(() => comeBack()), []);
}

function Greeting() {
  const { text } = useTexts();
  const firstName = useHolder(get(UserDataCubit), ({ user }) => user.first_name);
  // Kept in a variable because it is used twice: as the words themselves, and to choose the comma
  // that fits the script they are written in.
  const greeting = text(useTimeOfDayGreeting());
  return (
    <header>
      <BidiText as="h1" className={css.greeting}>
        {`${greeting} ${firstName || text('guestTitle')}${commaAfter(greeting)}`}
      </BidiText>
      <p className="text8">{text('helpWelcomeMessage')}</p>
    </header>
  );
}
