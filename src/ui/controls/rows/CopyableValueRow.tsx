/*
 * Hands a value and its copy button to TitleDescriptionTile as children, which that tile shows in
 * place of a description, so its limit on description lines doesn't apply to the value.
 */
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { copyText } from '#ui/links/copyText.ts';
import css from './CopyableValueRow.module.css';
import { TitleDescriptionTile } from './TitleDescriptionTile.tsx';

interface CopyableValueRowProps {
  title: string;
  /**
   * Shown and copied exactly as given, whereas the title goes through capital first.
   */
  value: string;
  icon: AssetPath;
}

/** A number or code that its reader may want to use elsewhere. */
export function CopyableValueRow({ title, value, icon }: CopyableValueRowProps) {
  const { spoken, capital } = useTexts();
  return (
    <TitleDescriptionTile icon={icon} title={capital(title)}>
      <span className={css.value}>
        <bdi>{value}</bdi>
        <span className={css.copy}>
          <IconButton icon="assets/images/ic_copy.svg" label={spoken('copy')} onTap={() => void copyText(value)} />
        </span>
      </span>
    </TitleDescriptionTile>
  );
}
