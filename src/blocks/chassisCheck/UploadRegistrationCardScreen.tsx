import { useId } from 'react';
import { type CardPhotos, CardPhotoTiles } from '#blocks/photos/CardPhotoTiles.tsx';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './UploadRegistrationCardScreen.module.css';

interface UploadRegistrationCardScreenProps {
  card: CardPhotos;
  onChanged: (card: CardPhotos) => void;
  errorText: string | null;
  title?: string;
  /** Why it is needed. */
  reason?: string;
}

/** Has the user photograph his registration card, with advice on how to do it well. */
export function UploadRegistrationCardScreen({ title, reason, card, ...tiles }: UploadRegistrationCardScreenProps) {
  const { text } = useTexts();
  const titleId = useId();
  return (
    // Named, so that the "Back" of the card is not taken for the way back.
    <section className="column16" aria-labelledby={titleId}>
      <BidiText as="h2" id={titleId} className={css.title}>
        {title ?? text('uploadRegistrationCardTitle')}
      </BidiText>
      {reason && <BidiText as="p">{reason}</BidiText>}
      <CardPhotoTiles photos={card} {...tiles} />
      <ul className="column12">
        {(['uploadDescription1', 'uploadDescription2'] as const).map(tip => (
          <li key={tip} className={css.tip}>
            <Icon path="assets/images/icons/ic_sold_by.svg" color="var(--brand-dark)" className={css.icon} />
            <BidiText>{text(tip)}</BidiText>
          </li>
        ))}
      </ul>
    </section>
  );
}
