import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { ChassisNumberField } from '#ui/controls/fields/ChassisNumberField.tsx';
import { focusFirstFault } from '#ui/focus/focusFirstFault.ts';
import type { AddCarBloc } from './AddCarBloc.ts';
import { UploadRegistrationCardScreen } from './UploadRegistrationCardScreen.tsx';

interface ChassisNumberStepProps {
  addCar: AddCarBloc;
  /** Called when the scanner closes, with null when it read nothing. */
  onScanned?: (vin: string | null) => void;
  /** Called with each new photo that leaves no side missing. */
  onCardComplete: () => void;
}

/** Asks for what a vehicle is known by: its chassis number and its registration card. */
export function ChassisNumberStep({ addCar, onScanned, onCardComplete }: ChassisNumberStepProps) {
  const { vin, vinError, card, cardError } = useHolder(addCar);
  useHolderListener(addCar, ({ outcome }) => outcome?.type === 'unreadable' && focusFirstFault());
  const changeNumber = (changed: string) => addCar.add({ type: 'ChassisNumberChangedEvent', vin: changed });
  return (
    <div className="column24">
      <ChassisNumberField
        initialText={vin}
        inputAction="done"
        errorText={vinError}
        onChanged={changeNumber}
        onScanned={scanned => {
          onScanned?.(scanned);
          if (scanned) changeNumber(scanned);
        }}
      />
      <UploadRegistrationCardScreen
        card={card}
        errorText={cardError}
        onChanged={changed => {
          if (changed.front && changed.back) onCardComplete();
          addCar.add({ type: 'CardSelectedEvent', card: changed });
        }}
      />
    </div>
  );
}
