/*
 * Draws one inbox message as a card with its day and, where there is something to show, a picture,
 * a kind badge, an unread dot, a title and a description. The kind found by notificationTypeOf
 * picks the badge and decides whether the texts are styled as an excerpt. The card changes nothing
 * itself: a tap on the title calls onOpen, and the owner acts on it.
 */
import { NotificationType } from '#data/models/enumerations.ts';
import { type InboxNotification, notificationTypeOf } from '#data/models/notification.ts';
import { formatDayOfMoment } from '#l10n/formatDay.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DefaultBadge } from '#ui/controls/badges/DefaultBadge.tsx';
import { UnreadDot } from '#ui/controls/badges/UnreadDot.tsx';
import { CardButton } from '#ui/controls/cards/CardButton.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './NotificationEntryCard.module.css';

/**
 * The record covers the whole enumeration, so a kind added there does not compile until it gets an
 * entry here. Null means that there is no badge and no title to fall back on.
 */
const kindLabels: Readonly<Record<NotificationType, TextKey | null>> = {
  offer: 'labelOffer',
  news: 'labelNews',
  cart: 'labelCart',
  service: 'labelService',
  profile: 'labelProfile',
  alert: 'labelAlert',
  all: null,
};

/** These say all they have to say in the list; a tap marks them read. */
const withoutPage: readonly NotificationType[] = [
  NotificationType.cart,
  NotificationType.service,
  NotificationType.profile,
  NotificationType.all,
];

interface NotificationEntryCardProps {
  entry: InboxNotification;
  onOpen: () => void;
}

export function NotificationEntryCard({ entry, onOpen }: NotificationEntryCardProps) {
  const { text } = useTexts();
  const { data, created_at, read } = entry;
  const type = notificationTypeOf(entry);
  // A message without data has no kind here, and so neither badge nor title.
  const kind = data && kindLabels[type];
  // An empty title gives way to the name of the kind: an offer titled '' is headed by the text of
  // labelOffer. If that is missing too, the title stays '' and no button is drawn, so such a card
  // cannot call onOpen.
  const title = data?.message_title || (kind ? text(kind) : '');
  // This affects the styling alone; a tap calls onOpen for both sorts of message.
  const leadsOn = data !== null && !withoutPage.includes(type);
  return (
    <RoundedBox clip className={css.card}>
      {data?.tablet_image && <NetworkSvgImage url={data.tablet_image} fit="cover" className={css.picture} />}
      <div className={css.texts}>
        <div className={css.facts}>
          {kind && <DefaultBadge label={text(kind)} color="var(--error)" textColor="var(--on-dark)" />}
          <time className={css.date}>{formatDayOfMoment(created_at)}</time>
          {!read && <UnreadDot />}
        </div>
        {title && (
          <CardButton className={css.open} onTap={onOpen}>
            <BidiText className={leadsOn ? css.excerpt : undefined}>{title}</BidiText>
          </CardButton>
        )}
        {data?.description && (
          <HtmlTextView html={data.description} className={`${css.text} ${leadsOn ? css.excerpt : ''}`} />
        )}
      </div>
    </RoundedBox>
  );
}
