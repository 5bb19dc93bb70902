import { type Box, partOf, type Size, visiblePart } from '#core/geometry.ts';
import type { AttachmentType } from '#data/models/enumerations.ts';

/** What a photo shows decides on its frame. Photos for a request are taken whole. */
export const frameOf = {
  front: 'card',
  back: 'card',
  vehicle: 'card',
  user: 'portrait',
  attachments: null,
} as const satisfies Record<AttachmentType, 'card' | 'portrait' | null>;

/** Kept around the frame on each side, in shares of it: hardly anybody aims that well. */
const margin = 0.04;

/** What the camera sees within the frame that is drawn over its preview, and a little around it. */
export const framedPart = (picture: Size, preview: Box, frame: Box): Box =>
  partOf(visiblePart(picture, preview), {
    x: (frame.x - margin * frame.width - preview.x) / preview.width,
    y: (frame.y - margin * frame.height - preview.y) / preview.height,
    width: ((1 + 2 * margin) * frame.width) / preview.width,
    height: ((1 + 2 * margin) * frame.height) / preview.height,
  });
