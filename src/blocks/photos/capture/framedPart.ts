import { type Box, partOf, type Size, visiblePart } from '#core/geometry.ts';
import { AttachmentType } from '#data/models/enumerations.ts';
import { type Layout, valueByScreenSize } from '#ui/theme/layout.ts';

/** What a photo shows decides on its frame. Photos for a request are taken whole. */
export const frameOf = {
  front: 'card',
  back: 'card',
  vehicle: 'card',
  user: 'portrait',
  attachments: null,
} as const satisfies Record<AttachmentType, 'card' | 'portrait' | null>;

/** What the camera sees within the frame on the screen, and a little around it. */
export function framedPart(picture: Size, screen: Size, layout: Layout, kind: AttachmentType): Box {
  const share = valueByScreenSize(layout, {
    phone:
      kind === AttachmentType.user
        ? { x: 0.1, y: 0.3, width: 0.8, height: 0.45 }
        : { x: 0.08, y: 0.34, width: 0.85, height: 0.4 },
    large: { x: 0.28, y: 0.26, width: 0.45, height: 0.52 },
    portraitTablet: { x: 0.2, y: 0.37, width: 0.6, height: 0.27 },
  });
  return partOf(visiblePart(picture, screen), share);
}
