import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './FieldButton.module.css';

interface FieldButtonProps {
  icon: AssetPath;
  label: string;
  onTap: () => void;
  /** For a button that stays pressed until the next tap. */
  isPressed?: boolean;
}

/** An icon at the end of a field that does something. The keyboard stays open. */
export const FieldButton = ({ icon, label, onTap, isPressed }: FieldButtonProps) => (
  <PlainButton
    className={css.button}
    aria-label={label}
    aria-pressed={isPressed}
    onMouseDown={event => event.preventDefault()}
    onTap={onTap}
  >
    <Icon path={icon} color="var(--brand-dark)" size={24} />
  </PlainButton>
);
