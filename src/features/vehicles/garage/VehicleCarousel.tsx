/*
 * Shows the garage as a carousel whose position lives in the bloc, not here: a swipe sends the
 * vehicle at the new index as an event, and the selected car in the bloc's state gives the index
 * back.
 */
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { VehicleCard } from './VehicleCard.tsx';

/** One card a vehicle. The one in view is the selected one. */
export function VehicleCarousel() {
  const { text } = useTexts();
  const garage = get(MyVehiclesBloc);
  const { carList, selectedCar } = useHolder(garage);
  const select = (index: number) => {
    // An index outside the list, as any index is while the list is empty, finds no vehicle and
    // sends nothing.
    const vehicle = carList[index];
    if (vehicle) garage.add({ type: 'SelectCarEvent', vehicle });
  };
  return (
    <Carousel
      label={text('myVehiclesTitle')}
      currentIndex={carList.findIndex(({ id }) => id === selectedCar?.id)}
      onIndexChanged={select}
      followsHeight
    >
      {carList.map(vehicle => (
        <VehicleCard key={vehicle.id} vehicle={vehicle} />
      ))}
    </Carousel>
  );
}
