import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { useCloseModal } from './ModalLayer.tsx';
import { showAdaptiveModal } from './modals.ts';
import { TitledDialog } from './TitledDialog.tsx';

interface SelectionBottomSheetProps<Option> {
  title: string;
  options: readonly Option[];
  labelOf: (option: Option) => string;
  iconOf?: (option: Option) => AssetPath;
}

/** Lets the user choose one of some options by a tap. Answers it, or nothing when the user closes the sheet. */
export function showSelectionBottomSheet<Option>(selection: SelectionBottomSheetProps<Option>) {
  return showAdaptiveModal<Option>(<SelectionBottomSheet {...selection} />);
}

function SelectionBottomSheet<Option>({ title, options, labelOf, iconOf }: SelectionBottomSheetProps<Option>) {
  const close = useCloseModal();
  const cards = options.map(option => (
    <ChevronCard key={labelOf(option)} label={labelOf(option)} icon={iconOf?.(option)} onTap={() => close(option)} />
  ));
  return <TitledDialog title={title} actions={cards} content={false} />;
}
