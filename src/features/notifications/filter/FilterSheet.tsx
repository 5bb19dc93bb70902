/*
 * Lets the user edit a copy of a filter in a modal: one switch for unread messages and one check
 * box for each kind that the given filter has. The edits live in the sheet's own state until the
 * apply button passes them to the modal's close function, and so back to the caller of
 * showFilterSheet. Reset changes just that copy, so it too takes effect through apply.
 */
import { useState } from 'react';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { SwitchRow } from '#ui/controls/fields/SwitchRow.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { DialogActionButtons, TitledDialog } from '#ui/dialogs/TitledDialog.tsx';

/** What the user wants to see of the inbox, or of news and offers. */
export interface ContentFilter {
  readonly unreadOnly: boolean;
  readonly offers: boolean;
  readonly news: boolean;
  /** Only the inbox has them. */
  readonly alerts?: boolean;
}

/**
 * The check boxes appear in this order, each with the text of its key.
 */
const kinds = [
  ['offers', 'titleOffersTranslated'],
  ['news', 'titleNewsTranslated'],
  ['alerts', 'labelAlert'],
] as const satisfies [keyof ContentFilter, TextKey][];

/** Lets the user change a filter. Answers the new one once he applies it. */
export const showFilterSheet = <Filter extends ContentFilter>(filter: Filter) =>
  showAdaptiveModal<Filter>(<FilterSheet filter={filter} />);

function FilterSheet({ filter }: { filter: ContentFilter }) {
  const { text } = useTexts();
  const close = useCloseModal();
  const [chosen, setChosen] = useState(filter);
  // The presence of the key counts, not its value: { offers: true, news: false } gives two boxes,
  // while alerts set to false would still give a third.
  const offered = kinds.filter(([kind]) => kind in filter);
  const everyKind = Object.fromEntries(offered.map(([kind]) => [kind, true]));
  // With no kind ticked the message below shows and apply does nothing, so a filter without a kind
  // never leaves the sheet.
  const isComplete = offered.some(([kind]) => chosen[kind]);
  const content = (
    <div className="column8">
      <SwitchRow
        label={text('labelUnreadTranslated')}
        isOn={chosen.unreadOnly}
        onChanged={unreadOnly => setChosen({ ...chosen, unreadOnly })}
      />
      {offered.map(([kind, label]) => (
        <CheckBoxRow
          key={kind}
          label={text(label)}
          isChecked={chosen[kind] === true}
          onChanged={isChecked => setChosen({ ...chosen, [kind]: isChecked })}
        />
      ))}
      <div role="status">{!isComplete && <ErrorMessageView message={text('msgPleaseSelectAtLeastOne')} />}</div>
    </div>
  );
  // Reset ticks the offered kinds alone, so a filter that came without alerts does not gain that
  // key.
  const actions = (
    <DialogActionButtons
      isHorizontal
      showSecondary
      secondaryText={text('labelResetTranslated')}
      onSecondary={() => setChosen({ ...chosen, ...everyKind, unreadOnly: false })}
      primaryText={text('labelApply')}
      onPrimary={() => isComplete && close(chosen)}
    />
  );
  return <TitledDialog title={text('labelFilterTranslated')} content={content} actions={actions} />;
}
