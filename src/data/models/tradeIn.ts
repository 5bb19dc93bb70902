import type { Photo, PickedVideo } from './photo.ts';

/** The sides from which a vehicle is photographed, in the order in which they are asked for. */
export const TradeInImageUpload = {
  frontSide: 'front_side',
  leftAngle: 'left_angle',
  leftSide: 'left_side',
  rearSide: 'rear_side',
  rightSide: 'right_side',
  rightAngle: 'right_angle',
  dashboard: 'dashboard',
  frontSeat: 'front_seat',
  rearSeat: 'rear_seat',
} as const;
export type TradeInImageUpload = (typeof TradeInImageUpload)[keyof typeof TradeInImageUpload];

/** A photo that the backend has already. */
export interface TradeInPhoto {
  readonly id: number;
  readonly angle: TradeInImageUpload;
  readonly photo: Photo;
}

/** What shows the state of a vehicle that is to be traded in. */
export interface TradeInMedia {
  /** At most one from each side. */
  readonly photos: readonly TradeInPhoto[];
  /** Sent with the request itself. */
  readonly video: PickedVideo | null;
}

export const countOfMedia = ({ photos, video }: TradeInMedia): number => photos.length + (video ? 1 : 0);
