/*
 * Opens a modal sheet in which the user picks one option and confirms it. The choice is a draft in
 * the sheet's own state until the button is tapped, and only then does onSelected run, followed by
 * the closing of the sheet. A requiredMessage affects both steps: a tap can no longer clear the
 * choice, and confirming without one shows the message and leaves the sheet open.
 */
import { type ReactNode, useState } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import { useCloseModal, useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import css from './OptionSelectionSheet.module.css';

export interface SelectableOption {
  /**
   * Serves as the list key and decides which option is chosen, so it must be unique among the
   * options. The comparison is strict: 1 and '1' are different.
   */
  id: string | number;
  title: string;
  description?: string | null;
  imageUrl?: string | null;
}

export interface OptionSelectionConfig<Option extends SelectableOption> {
  options: readonly Option[];
  selected?: Option | null;
  /** Called when the user confirms, with null when nothing is chosen. */
  onSelected: (option: Option | null) => void;
  /** Makes a choice necessary, and is shown when it is missing. */
  requiredMessage?: string;
  showImages?: boolean;
  imagePlaceholder?: ReactNode;
}

/** Lets the user choose one of some options and confirm it. */
export function showOptionSelectionSheet<Option extends SelectableOption>(config: OptionSelectionConfig<Option>): void {
  void showAdaptiveModal(<OptionSelectionSheet {...config} />);
}

function OptionSelectionSheet<Option extends SelectableOption>(config: OptionSelectionConfig<Option>) {
  const { options, selected = null, onSelected, requiredMessage, ...pictures } = config;
  const { text } = useTexts();
  const close = useCloseModal();
  const titleId = useModalTitleId();
  // Takes selected only as the starting value; a later change of that prop would not reach the
  // draft.
  const [chosen, setChosen] = useState(selected);

  const tap = (option: Option) => {
    // Compares ids and not objects, so it also matches when selected is another object than the
    // one in options.
    const isRepeated = option.id === chosen?.id;
    // With option 2 chosen, a second tap on 2 gives null when the choice is optional and keeps 2
    // when it is required.
    setChosen(isRepeated && !requiredMessage ? null : option);
  };
  const confirm = () => {
    // With no options at all a required choice could never be made, so confirming goes through
    // then.
    if (requiredMessage && !chosen && options.length) return void showOkDialog(requiredMessage);
    onSelected(chosen);
    close();
  };
  return (
    <div className={css.sheet}>
      <h2 id={titleId} className={css.heading}>
        {text('selectOption')}
      </h2>
      <ul className={css.options}>
        {options.map(option => (
          <li key={option.id}>
            <OptionSelectionTile
              {...pictures}
              option={option}
              isSelected={option.id === chosen?.id}
              onTap={() => tap(option)}
            />
          </li>
        ))}
      </ul>
      <PrimaryButton label={text('btnDone')} onPressed={confirm} />
    </div>
  );
}

interface OptionSelectionTileProps extends Pick<OptionSelectionConfig<never>, 'showImages' | 'imagePlaceholder'> {
  option: SelectableOption;
  isSelected: boolean;
  onTap: () => void;
}

function OptionSelectionTile({ option, isSelected, onTap, showImages, imagePlaceholder }: OptionSelectionTileProps) {
  return (
    <RoundedBox padded className={css.tile} isSelected={isSelected} onTap={onTap}>
      {showImages && (
        <NetworkSvgImage
          url={option.imageUrl}
          fit="contain"
          width={60}
          height={60}
          cornerRadius={8}
          placeholder={imagePlaceholder}
        />
      )}
      <span className={css.texts}>
        <BidiText className={css.title}>{option.title}</BidiText>
        {option.description && <BidiText className="text15">{option.description}</BidiText>}
      </span>
      <span className={css.mark}>
        {isSelected && (
          <Icon path="assets/images/icons/ic_sold_by.svg" color="var(--brand-dark)" className={css.mark} />
        )}
      </span>
    </RoundedBox>
  );
}
