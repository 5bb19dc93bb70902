/*
 * Turns the contact details of a client care card into a strip of icons, in the fixed order phone,
 * email, map, chat. Each channel carries its own title, icon and action, so the strip needs no
 * knowledge of what lies behind it. The titles are looked up when the list is built, so it has to
 * be built again after a change of language.
 */
import { capitalize } from '#core/capitalize.ts';
import type { ClientCareChannel } from '#data/models/contactCentre.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import { get } from '#frame/locator.ts';
import { currentTexts, text } from '#l10n/texts.ts';
import { mapSearchAddress } from '#platform/mapApps.ts';
import type { ServiceIcon } from '#ui/controls/cards/ServiceIconStrip.tsx';
import { callPhoneNumber, launchEmailComposer, openExternalUrl } from '#ui/links/openLink.ts';

interface ContactChannel extends ServiceIcon {
  /** Reports that it was chosen, and opens it. */
  open: () => void;
}

/** The ways to reach the client care that a card names, and a chat where the country has one. */
export function contactChannelsOf(care: ClientCareChannel, openChat: (() => void) | null): readonly ContactChannel[] {
  // Each detail guards its own entry: a null or empty one yields itself in place of a channel, and
  // the filter at the end drops it. With call '', an email, address null and no chat, only the
  // email channel is left.
  const { call, email, address } = care;
  return [
    call && {
      title: text('locatorCallTitle'),
      icon: 'assets/images/ic_call_new.svg' as const,
      open: reported('customerCareCallClick', () => callPhoneNumber(call)),
    },
    email && {
      title: text('commonEmail'),
      icon: 'assets/images/icons/more_options/ic_mail_new.svg' as const,
      open: reported('customerCareEmailClick', () => launchEmailComposer({ to: email })),
    },
    address && {
      title: capitalize(text('map'), currentTexts().locale),
      icon: 'assets/images/icons/shared/ic_location.svg' as const,
      open: reported('customerCareLocationClick', () => openExternalUrl(mapSearchAddress(address))),
    },
    openChat && {
      title: text('askUs'),
      icon: 'assets/images/icons/shared/ic_whatsApp.svg' as const,
      open: reported('whatsappCallClick', openChat),
    },
  ].filter(channel => channel !== null && channel !== '');
}

/**
 * The event goes out before the channel opens, so it is reported even if opening fails. The result
 * of open is dropped, so nobody waits for it.
 */
const reported = (event: FireBaseEventName, open: () => unknown) => () => {
  get(AnalyticsService).executeEvent(event);
  open();
};
