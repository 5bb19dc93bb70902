import type { CardPhotos } from '#blocks/photos/CardPhotoTiles.tsx';
import type { RegistrationCard } from '#blocks/vehicles/MyVehiclesRepository.ts';

/** What the backend wants of a card; one side alone is none. */
export const registrationCardOf = ({ front, back }: CardPhotos): RegistrationCard | null =>
  front && back && { front_image: front.file, back_image: back.file };

export const isHalfCard = ({ front, back }: CardPhotos): boolean => Boolean(front) !== Boolean(back);
