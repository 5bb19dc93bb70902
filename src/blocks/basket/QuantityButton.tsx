import { useState } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { Wheel } from '#ui/controls/fields/Wheel.tsx';
import { WheelSheet } from '#ui/controls/fields/WheelSheet.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import css from './QuantityButton.module.css';

interface QuantityButtonProps {
  /** Names it for whoever can't see what it belongs to. */
  label: string;
  quantity: number;
  /** How many there are in stock, if known. */
  maximum: number | null;
  onChosen: (quantity: number) => void;
}

/** Shows how many of a product are wanted, and changes it. */
export function QuantityButton({ label, quantity, maximum, onChosen }: QuantityButtonProps) {
  const choose = async () => {
    const chosen = await showAdaptiveModal<number>(<QuantityPicker current={quantity} maximum={maximum ?? 1} />);
    if (chosen) onChosen(chosen);
  };
  return (
    <PlainButton className={css.button} aria-label={label} onTap={() => void choose()}>
      {quantity}
      <Icon path="assets/images/ic_down_arrow.svg" size={16} />
    </PlainButton>
  );
}

function QuantityPicker({ current, maximum }: { current: number; maximum: number }) {
  const { text } = useTexts();
  const close = useCloseModal();
  // Shops write a large number for what never runs out.
  const length = Math.max(Math.min(maximum, 999), 1);
  const quantities = Array.from({ length }, (_, index) => String(index + 1));
  const [index, setIndex] = useState(Math.min(current, quantities.length) - 1);
  return (
    // Giving up confirms the quantity as it was.
    <WheelSheet title={text('selectQuantityTitle')} onCancel={() => close(current)} onDone={() => close(index + 1)}>
      <Wheel label={text('selectQuantityTitle')} options={quantities} selected={index} onSelected={setIndex} />
    </WheelSheet>
  );
}
