/*
 * Shows one question as a row that unfolds to its answer and a share button. Whether it is open is
 * kept in the tile itself, so tiles open and close independently of each other and the page knows
 * nothing of it.
 */
import { useState } from 'react';
import type { FaqItem } from '#data/models/faq.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { useThrottledTap } from '#ui/controls/useThrottledTap.ts';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './FaqEntryTile.module.css';
import { shareEntry } from './faqLetters.ts';

/** A question that opens to its answer. */
export function FaqEntryTile({ item }: { item: FaqItem }) {
  const { text } = useTexts();
  // The item only gives the starting value; later changes to its isExpanded don't move a tile that
  // is already mounted.
  const [isExpanded, setIsExpanded] = useState(item.isExpanded);
  // Throttled, so that quick repeated taps don't start sharing several times.
  const share = useThrottledTap(() => void shareEntry(item));
  return (
    <RoundedBox padded>
      <ExpandableRow title={item.title ?? ''} isExpanded={isExpanded} onToggled={setIsExpanded} opensAtTop>
        <div className={css.answer}>
          <HtmlTextView html={item.summary_html ?? item.summary ?? ''} />
          <IconButton icon="assets/images/ic_share_external.svg" label={text('share')} onTap={share} />
        </div>
      </ExpandableRow>
    </RoundedBox>
  );
}
