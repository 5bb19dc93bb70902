/*
 * Shows the picture controls with and without a picture, so that their placeholders can be seen
 * next to the real thing. The addresses come from the shared samples, and vehicleFromJson turns
 * raw backend fields into the models that some cards take.
 */
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { PhotoSideTile } from '#ui/controls/pictures/PhotoSideTile.tsx';
import { PhotoThumbnailStrip } from '#ui/controls/pictures/PhotoThumbnailStrip.tsx';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { VehiclePictureCard } from '#ui/controls/pictures/VehiclePictureCard.tsx';
import { doNothing, vehiclePictures } from '#ui/gallery/samples.ts';

/**
 * The first sample picture; the default only serves an empty list.
 */
const [vehicle = ''] = vehiclePictures;
const photograph = '/api/pictures/banners/vesmar/coast-tablet.svg';
/**
 * Gives the hero image a parent of fixed height, 200 pixels.
 */
const box = { blockSize: 200 };

/**
 * The three vehicles differ in which address they carry: the default one, only the tablet one, or
 * none. The thumbnail strip gets the four samples twice, eight photos in all, so the same address
 * occurs more than once and can't tell two photos apart.
 */
export const pictures = {
  NetworkSvgImage: (
    <div style={{ display: 'flex', gap: 12 }}>
      <NetworkSvgImage url={vehicle} fit="contain" width={160} height={90} />
      <NetworkSvgImage url={null} fit="contain" width={160} height={90} cornerRadius={8} />
    </div>
  ),
  VehicleHeroImage: (
    <div style={box}>
      <VehicleHeroImage url={vehicle} />
    </div>
  ),
  ImageTitleCard: <ImageTitleCard picture={vehicle} title="ACCESSORIES" onTap={doNothing} />,
  VehiclePictureCard: (
    <>
      <VehiclePictureCard vehicle={vehicleFromJson({ id: 1, default_image_url: vehicle })} />
      <VehiclePictureCard vehicle={vehicleFromJson({ id: 2, tablet_image_url: photograph })} />
      <VehiclePictureCard vehicle={vehicleFromJson({ id: 3 })} />
    </>
  ),
  PhotoSideTile: (
    <div style={{ display: 'flex', gap: 12 }}>
      <PhotoSideTile label="Front" fullName="Registration card front" photo={null} onTap={doNothing} />
      <PhotoSideTile label="Back" fullName="Registration card back" photo={vehicle} onTap={doNothing} />
    </div>
  ),
  PhotoThumbnailStrip: <PhotoThumbnailStrip photos={[...vehiclePictures, ...vehiclePictures].map(url => ({ url }))} />,
};
