/*
 * Shows the web page of an opened case, with a button in its bar that calls for help by phone. The
 * address comes in as a route argument and goes to the web holder, which also gets the test for
 * the address where a cancelled case ends.
 */
import { AppWebView } from '#blocks/webPage/AppWebView.tsx';
import { WebViewBloc } from '#blocks/webPage/WebViewBloc.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { appConfig } from '#frame/configuration.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { RoadsideCaseArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { webAddress } from '#platform/webFrame.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { callPhoneNumber } from '#ui/links/openLink.ts';
import { roadsidePhoneOf } from './startRoadsideAssistance.ts';

/**
 * isCancelledPage is a const declared further down, so holders may run only after this module has
 * been evaluated.
 */
export default page('/appAssist', {
  holders: ({ url }: RoadsideCaseArgs) => ({
    web: new WebViewBloc({ url, title: '', isLastAddress: isCancelledPage }),
  }),
  view: RoadsideAssistancePage,
});

/** Where the service's site ends once a case is cancelled. */
const isCancelledPage = (address: string): boolean =>
  ['', '/web4mobile'].some(
    folder => address === webAddress(`${appConfig.roadsideSiteUrl}${folder}/main-app/case-mgmt/req-cancelled`),
  );

/** Follows a case on the site of the roadside service. */
function RoadsideAssistancePage({ web, args }: { web: WebViewBloc; args: RoadsideCaseArgs }) {
  const { text } = useTexts();
  const country = get(LocationDataCubit).effectiveAppCountry;
  // Without a contact coded rsa, the first phone of the first contact is used: a lone contact
  // "care" with +9711 gives +9711.
  const phone = roadsidePhoneOf(country) ?? country?.contact?.[0]?.phones[0];
  const call = (number: string) => {
    get(AnalyticsService).executeEvent('appAssistRoadAssistCallClick');
    void callPhoneNumber(number);
  };
  // With no number at all, phone is undefined and the bar has no call button.
  return (
    <AppWebView
      web={web}
      args={{ ...args, title: text('appAssist') }}
      trailing={
        phone && (
          <IconButton icon="assets/images/ic_call_new.svg" label={text('locatorCallTitle')} onTap={() => call(phone)} />
        )
      }
    />
  );
}
