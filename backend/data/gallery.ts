import { modelById } from './models.ts';
import type { Vehicle } from './vehicles.ts';

/** The importer's pictures of a vehicle. */
export const galleryOf = ({ modelId, vin }: Vehicle) =>
  (['exterior', 'interior'] as const).map(type => ({
    type,
    items: views
      .filter(view => view.type === type)
      .map(view => ({
        ...view,
        id: modelId * 10 + views.indexOf(view),
        vin,
        url: `/api/pictures/${view.picture}/${modelById(modelId)?.key}.svg`,
        shadow: type === 'exterior',
      })),
  }));

const views = [
  { type: 'exterior', picture: 'models', view_angle: 'side', direction: 'right' },
  { type: 'exterior', picture: 'gallery/left', view_angle: 'side', direction: 'left' },
  { type: 'exterior', picture: 'gallery/front', view_angle: 'front', direction: null },
  { type: 'exterior', picture: 'gallery/rear', view_angle: 'rear', direction: null },
  { type: 'interior', picture: 'gallery/cockpit', view_angle: 'front', direction: null },
  { type: 'interior', picture: 'gallery/seats', view_angle: 'side', direction: null },
];
