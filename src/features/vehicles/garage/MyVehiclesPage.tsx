import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { displayImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

export default page('/myVehicles', { view: MyVehiclesPage });

function MyVehiclesPage() {
  const { text } = useTexts();
  const vehicles = useHolder(get(UserDataCubit), ({ user }) => user.cars);
  const pictures = vehicles.map(vehicle => <VehicleHeroImage key={vehicle.id} url={displayImageUrl(vehicle)} />);
  return <BrandScaffold title={text('myVehiclesTitle')} scrollBody={pictures} />;
}
