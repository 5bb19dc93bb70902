/*
 * Shows one branch on a titled card whose optional parts appear only when their prop has something
 * to show. The name is a button when onTap is passed and a level two heading otherwise. CardButton
 * spreads that button's tap area over the whole card, so the clear button, the change button and
 * the service icons have to lie above it. The card keeps no state: selection and actions come from
 * the owner as props.
 */
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './BranchInfoCard.module.css';
import { CardButton } from './CardButton.tsx';
import { type ServiceIcon, ServiceIconStrip } from './ServiceIconStrip.tsx';
import { TitledCard } from './TitledCard.tsx';

interface BranchInfoCardProps<Service extends ServiceIcon> {
  name: string;
  /**
   * Null, undefined and an empty string all leave the row out, and the same goes for openingTime.
   */
  address?: string | null;
  openingTime?: string | null;
  /** What must not be overlooked, such as why it is closed. */
  notice?: string | null;
  /** Whether it is the chosen one, in a list to choose from. */
  isSelected?: boolean;
  onTap?: () => void;
  onClear?: () => void;
  /** Adds a "Change" button. */
  onChange?: () => void;
  /** What can be done with the branch: a strip of round icons. */
  services?: readonly Service[];
  /**
   * Gets the very item of services that was tapped. The strip needs both props and is left out
   * when either is missing.
   */
  onServiceTap?: (service: Service) => void;
}

/** A service centre, showroom or dealer. */
export function BranchInfoCard<Service extends ServiceIcon>(props: BranchInfoCardProps<Service>) {
  const { name, address, openingTime, notice, isSelected, onTap, onClear, onChange, services, onServiceTap } = props;
  const { text, capital } = useTexts();
  // Undefined also picks the normal icon here, but it isn't drawn then. So false stands for an
  // unchosen entry in a list, and undefined for a card that is not part of a choice.
  const radio = isSelected ? 'assets/images/ic_radio_selected.svg' : 'assets/images/ic_radio_normal.svg';
  return (
    <TitledCard className={css.card} action={onChange && text('change')} onAction={onChange}>
      <div className={css.header}>
        {onTap ? (
          <CardButton className={css.name} aria-pressed={isSelected} onTap={onTap}>
            <BidiText>{name}</BidiText>
          </CardButton>
        ) : (
          <BidiText as="h2" className={css.name}>
            {name}
          </BidiText>
        )}
        {isSelected !== undefined && <Icon path={radio} size={20} color="var(--brand-dark)" />}
        {onClear && (
          <div className={css.clear}>
            <CloseIconButton onTap={onClear} />
          </div>
        )}
      </div>
      {notice && (
        <p className={css.notice} role="status">
          <BidiText>{notice}</BidiText>
        </p>
      )}
      {address && (
        <TitleDescriptionTile
          icon="assets/images/icons/shared/ic_location.svg"
          title={capital(text('Address'))}
          description={address}
          descriptionLines={2}
        />
      )}
      {openingTime && (
        <TitleDescriptionTile
          icon="assets/images/date_picker_icon.svg"
          title={capital(text('openingTime'))}
          description={openingTime}
          descriptionLines={5}
        />
      )}
      {services && onServiceTap && (
        <div className={css.services}>
          <ServiceIconStrip items={services} onItemTap={onServiceTap} />
        </div>
      )}
    </TitledCard>
  );
}
