import type { MenuItemModel } from '#data/models/menu.ts';
import { openMenuItem } from '#features/home/openMenuItem.ts';
import { dynamicTextForKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { MenuIconView } from './MenuIconView.tsx';
import css from './MenuTile.module.css';

interface MenuTileProps {
  item: MenuItemModel;
  /** The element that tells what else can be done with it. */
  hintId?: string;
}

/** An entry of the menu. One that is restricted can still be tapped, and leads to what it needs. */
export function MenuTile({ item, hintId }: MenuTileProps) {
  useTexts();
  return (
    <PlainButton
      className={css.tile}
      data-status={item.status}
      aria-disabled={item.status === 'inactive'}
      aria-describedby={hintId}
      onTap={() => openMenuItem(item)}
    >
      <span className={css.icon}>
        <MenuIconView item={item} />
      </span>
      <BidiText className={css.label}>{labelOf(item)}</BidiText>
    </PlainButton>
  );
}

/** Downloaded texts may rename an entry: "Book A Service" by the key "bookAService". */
function labelOf({ name }: MenuItemModel): string {
  const label = name.replaceAll('\\n', '\n');
  const key = label.replace(/\s/g, '').replace(/^./, first => first.toLowerCase());
  return dynamicTextForKey(key) ?? label;
}
