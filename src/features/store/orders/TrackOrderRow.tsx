/*
 * Shows a row that hands the tracking link to openWebPage, with the label of the row as the title
 * of that page.
 */
import { openWebPage } from '#blocks/webPage/openWebPage.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ChevronListTile } from '#ui/controls/rows/ChevronListTile.tsx';

/** Leads to the page of the carrier. */
export function TrackOrderRow({ link }: { link: string }) {
  const { text } = useTexts();
  const open = () => openWebPage('/trackYourOrder', { url: link, title: text('track') });
  return <ChevronListTile label={text('track')} onTap={open} />;
}
