import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { RoundedBox } from './RoundedBox.tsx';
import css from './StatusMessageCard.module.css';

interface StatusMessageCardProps {
  title: string;
  message?: string;
  /** What follows from it, in quieter letters. */
  description?: string;
  icon?: AssetPath;
}

/** Tells how something that the user has sent or finished stands now, as the heading of its page. */
export const StatusMessageCard = ({ title, message, description, icon }: StatusMessageCardProps) => (
  <RoundedBox padded className={css.card}>
    <Icon path={icon ?? 'assets/images/icons/ic_sold_by.svg'} color="var(--brand-dark)" className={css.icon} />
    <BidiText as="h1" className={css.title}>
      {title}
    </BidiText>
    {message && <BidiText as="p">{message}</BidiText>}
    {description && (
      <BidiText as="p" className={css.description}>
        {description}
      </BidiText>
    )}
  </RoundedBox>
);
