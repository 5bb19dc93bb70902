/*
 * Lists on one card what the user has chosen to have done, ending with the valuation if it was
 * asked for. Entries without a selected item are filtered out, and each one left is drawn by
 * ServiceEntrySummary. All of it comes from the props and nothing is changed here.
 */
import { Fragment } from 'react';
import { listText } from '#l10n/listText.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { PhotoThumbnailStrip } from '#ui/controls/pictures/PhotoThumbnailStrip.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './BookingSteps.module.css';
import { chosenItems, isEntryChosen, labelOfItem, needsMoreInfo, type ServiceTypeEntry } from './serviceEntries.ts';

interface ServicesSummaryCardProps {
  entries: readonly ServiceTypeEntry[];
  withValuation: boolean;
}

/** What is to be done to the vehicle. */
export function ServicesSummaryCard({ entries, withValuation }: ServicesSummaryCardProps) {
  const { text } = useTexts();
  // The index counts the entries that are left after the filter, so the first one shown has no
  // divider above it, even if it stood second in the full list.
  return (
    <TitledCard title={text('serviceAndRepair')} upperCaseTitle>
      {entries.filter(isEntryChosen).map((entry, index) => (
        <Fragment key={entry.serviceType.key}>
          {index > 0 && <DividerLine />}
          <ServiceEntrySummary entry={entry} />
        </Fragment>
      ))}
      {withValuation && (
        <>
          <DividerLine />
          <TitleDescriptionTile
            icon="assets/images/icons/ic_sold_by.svg"
            title={text('vehicleValuation')}
            description={text('vehicleEvaluationDescription')}
          />
        </>
      )}
    </TitledCard>
  );
}

/**
 * Notes appear only while a chosen item asks for more information. Text typed for an item that was
 * deselected later stays in the entry but is not shown, and bookingServiceRequest leaves it out by
 * the same test.
 */
function ServiceEntrySummary({ entry }: { entry: ServiceTypeEntry }) {
  const { text } = useTexts();
  const { serviceType, notes, attachments } = entry;
  // Decides on the icon alone. Any other list type, or none, gets the general one.
  const isByMileage = serviceType.sub_list_type === 'mileage';
  return (
    <>
      <BidiText as="h3" className={css.serviceName}>
        {serviceType.name ?? ''}
      </BidiText>
      <TitleDescriptionTile
        icon={
          isByMileage ? 'assets/images/icons/ic_service_coverage.svg' : 'assets/images/icons/ic_number_services.svg'
        }
        title={text('information')}
        description={listText(chosenItems(entry).map(labelOfItem))}
      />
      {needsMoreInfo(entry) && notes && (
        <TitleDescriptionTile
          icon="assets/images/menu_about.svg"
          title={text('bookAServiceAdditionalInformationPlaceHolder')}
          description={notes}
        />
      )}
      {attachments.length > 0 && (
        <PhotoThumbnailStrip
          photos={attachments.map(({ attachment }) => ({ url: attachment?.url ?? '' }))}
          localFiles
        />
      )}
    </>
  );
}
