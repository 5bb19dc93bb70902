/*
 * Draws one service entry as a card that unfolds to its picture, description, selectable items,
 * notes and photos. The card keeps no state of its own: whether it is open, what is ticked and
 * what is written all sit in the entry. Each action is sent to the bloc with the key of the
 * service type, by which the bloc can tell the entries apart.
 */
import { AttachmentSection } from '#blocks/photos/attachments/AttachmentSection.tsx';
import type { ServiceItemModel } from '#data/models/vehicleServices.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { CommentsBox } from '#ui/controls/fields/CommentsBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';
import css from './ServiceTypeCard.module.css';
import { labelOfItem, needsMoreInfo, type ServiceTypeEntry } from './serviceEntries.ts';

interface ServiceTypeCardProps {
  /**
   * A snapshot from the bloc's state, to be read and not altered here; changes go through events.
   */
  entry: ServiceTypeEntry;
  booking: BookAServiceBloc;
}

/** A kind of service that unfolds into what can be chosen of it. */
export function ServiceTypeCard({ entry, booking }: ServiceTypeCardProps) {
  const { upper } = useTexts();
  // Because isExpanded belongs to the entry, a card left open is still open after the user has
  // visited another step and come back.
  const { serviceType, items, attachments, isExpanded } = entry;
  const { key, name, description, icon_url, require_attachment } = serviceType;
  // UpdateServiceEntry carries just the field that changed, here isExpanded and in the notes
  // section below notes. Items, notes and attachments are each drawn on a condition of their own,
  // so a service without items can still ask for a photo.
  return (
    <RoundedBox padded>
      <ExpandableRow
        title={upper(name ?? '')}
        isExpanded={isExpanded}
        onToggled={isOpen => booking.add({ type: 'UpdateServiceEntry', key, changes: { isExpanded: isOpen } })}
      >
        <div className={css.content}>
          <NetworkSvgImage url={icon_url} fit="cover" className={css.picture} />
          {description && <BidiText as="p">{description}</BidiText>}
          {items.length > 0 && (
            <ul className="column12">
              {items.map(item => (
                <ServiceItem
                  key={item.id ?? item.name}
                  item={item}
                  onToggled={() => booking.add({ type: 'ToggleServiceItem', key, item })}
                />
              ))}
            </ul>
          )}
          {needsMoreInfo(entry) && <AdditionalInfoSection entry={entry} booking={booking} />}
          {require_attachment && (
            <AttachmentSection
              attachments={attachments}
              onPhoto={photo => booking.add({ type: 'UploadServiceAttachment', key, photo })}
              onDelete={attachment => booking.add({ type: 'DeleteServiceAttachment', key, attachment })}
            />
          )}
        </div>
      </ExpandableRow>
    </RoundedBox>
  );
}

function ServiceItem({ item, onToggled }: { item: ServiceItemModel; onToggled: () => void }) {
  const { text } = useTexts();
  // The tick comes from the item, so it changes only once the bloc has handled the toggle and a
  // new entry arrives. The maintenance line depends on the item alone and shows whether or not it
  // is ticked.
  return (
    <li>
      <CheckBoxRow label={<BidiText>{labelOfItem(item)}</BidiText>} isChecked={item.isSelected} onChanged={onToggled} />
      {item.is_periodic_maintenance && (
        <p className={css.healthCheck}>
          <Icon path="assets/images/icons/ic_sold_by.svg" size={16} color="var(--text)" />
          {text('bookingServiceComplimentaryText')}
        </p>
      )}
    </li>
  );
}

function AdditionalInfoSection({ entry: { serviceType, notes }, booking }: ServiceTypeCardProps) {
  const { text } = useTexts();
  // Notes are sent with each change instead of on leaving the field, so the bloc already has them
  // when the step is submitted.
  return (
    <div className={css.notes}>
      <p>{text('addMoreInfoDescription')}</p>
      <CommentsBox
        label={text('bookAServiceAdditionalInformationPlaceHolder')}
        initialText={notes}
        onChanged={typed =>
          booking.add({ type: 'UpdateServiceEntry', key: serviceType.key, changes: { notes: typed } })
        }
      />
    </div>
  );
}
