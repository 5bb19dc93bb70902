/*
 * Draws one card of content from top to bottom: title, picture, text and a button for each link.
 * It decides nothing about the links; the caller filters them beforehand and handles the taps.
 */
import type { ContentCard, ContentScreenLink } from '#data/models/contentPage.ts';
import { PillButton } from '#ui/controls/PillButton.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './ContentCardView.module.css';

interface ContentCardViewProps {
  /**
   * A description of nothing but spaces counts as empty and is left out.
   */
  card: ContentCard;
  /** Those that are offered. */
  links: readonly ContentScreenLink[];
  /**
   * Gets the whole link and not just its path, since a link may instead carry an id or content of
   * its own.
   */
  onLink: (link: ContentScreenLink) => void;
}

/** What a content page is made of. Each part is there only if it has content. */
export const ContentCardView = ({ card, links, onLink }: ContentCardViewProps) => (
  <section className={css.card}>
    {card.title && (
      <BidiText as="h2" className={css.title}>
        {card.title}
      </BidiText>
    )}
    {card.image_url && <NetworkSvgImage url={card.image_url} fit="cover" className={css.picture} />}
    {card.description?.trim() && <HtmlTextView html={card.description} />}
    {links.map(link => (
      <PillButton key={link.id ?? link.title} label={link.title} onPressed={() => onLink(link)} />
    ))}
  </section>
);
