/*
 * Lays out a picture beside a product's name, price, saving and the details that the caller nests
 * in it, and holds no state. The price and the saving arrive as finished texts, so the caller does
 * the sums and the currency. A missing or empty saving draws nothing after the price, which is
 * isolated by bdi so that its order holds in text of either direction.
 */
import type { ReactNode } from 'react';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './StoreItemCard.module.css';

interface StoreItemCardProps {
  picture: string | null;
  name: string;
  /** Such as "AED 200.00". */
  price: string;
  /** After the price. */
  saved?: string;
  /** Quantity and size. */
  children: ReactNode;
  onTap?: () => void;
}

/** One line of a basket or of an order. */
export const StoreItemCard = ({ picture, name, price, saved, children, onTap }: StoreItemCardProps) => (
  <RoundedBox padded className={css.card} onTap={onTap}>
    <NetworkSvgImage url={picture} fit="cover" className={css.picture} />
    <span className={css.texts}>
      <BidiText className={css.name}>{name}</BidiText>
      <span className={css.price}>
        <bdi>{price}</bdi> {saved && <span className={css.saved}>{saved}</span>}
      </span>
      <span className={css.details}>{children}</span>
    </span>
  </RoundedBox>
);
