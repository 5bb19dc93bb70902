import { useId } from 'react';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { FieldText } from './FieldText.tsx';
import css from './PickerField.module.css';
import { type FieldFrameProps, ValidatedFieldFrame } from './ValidatedFieldFrame.tsx';

interface PickerFieldProps extends FieldFrameProps {
  label: string;
  /** What has been chosen; empty when nothing has. */
  text: string;
  /** Opens the choice. Without it, the field only shows its text. */
  onTap?: () => void;
  /** Whether the choice is open, where it opens below the field. */
  isExpanded?: boolean;
  icon?: AssetPath;
}

/** A field whose text is chosen elsewhere: in a sheet, a calendar or on a page of its own. */
export function PickerField({
  label,
  text,
  onTap,
  isExpanded,
  icon = 'assets/images/ic_down_arrow.svg',
  ...frame
}: PickerFieldProps) {
  const errorId = useId();
  const content = <FieldText label={label} text={text} />;
  return (
    <ValidatedFieldFrame {...frame} errorId={errorId}>
      {onTap ? (
        <PlainButton
          className={css.button}
          aria-describedby={errorId}
          aria-expanded={isExpanded}
          disabled={frame.isDisabled}
          onTap={onTap}
        >
          {content}
          <Icon path={icon} color="var(--brand-dark)" className={css.icon} mirrorInRtl />
        </PlainButton>
      ) : (
        content
      )}
    </ValidatedFieldFrame>
  );
}
