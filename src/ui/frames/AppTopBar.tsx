import type { CSSProperties, ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { BackIconButton, CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import css from './AppTopBar.module.css';

export interface TopBarProps {
  title?: string;
  titleView?: ReactNode;
  showBackButton?: boolean;
  /** Closes the page unless given; so does `onClose`. */
  onBack?: () => void;
  showCloseButton?: boolean;
  onClose?: () => void;
  leading?: ReactNode;
  trailing?: ReactNode;
}

export function AppTopBar(props: TopBarProps) {
  const { title = '', titleView, showBackButton, onBack, showCloseButton, onClose, leading, trailing } = props;
  const { upper } = useTexts();
  const titleId = useModalTitleId();
  const buttons = [showBackButton || leading, trailing || showCloseButton].filter(Boolean).length;
  const titleSize = { '--letters': title.length, '--buttons': buttons } as CSSProperties;
  return (
    <header className={css.bar}>
      <div className={css.start}>{showBackButton ? <BackIconButton onTap={onBack} /> : leading}</div>
      {titleView ??
        (title && (
          <BidiText as="h1" id={titleId} className={css.title} style={titleSize}>
            {upper(title)}
          </BidiText>
        ))}
      <div className={css.end}>{trailing ?? (showCloseButton && <CloseIconButton onTap={onClose} />)}</div>
    </header>
  );
}
