/*
 * Lists a vehicle's pictures in two groups, exterior and interior, by filtering one fixed table of
 * views. The pictures depend on the model alone, through its key in the URL; the vin is merely
 * copied into each item.
 */
import { modelById } from './models.ts';
import type { Vehicle } from './vehicles.ts';

/** The importer's pictures of a vehicle. */
export const galleryOf = ({ modelId, vin }: Vehicle) =>
  (['exterior', 'interior'] as const).map(type => ({
    type,
    items: views
      .filter(view => view.type === type)
      .map(({ id, picture, view_angle, direction }) => ({
        id: modelId * 10 + id,
        vin,
        url: `/api/pictures/${picture}/${modelById(modelId)?.key}.svg`,
        type,
        view_angle,
        direction,
        shadow: type === 'exterior',
      })),
  }));

/**
 * Ids must stay a single digit, because an item's id is modelId * 10 + id: view 3 of model 12 is
 * 123, but a view 11 would give 131, the same as view 1 of model 13.
 */
const views = [
  { id: 1, type: 'exterior', picture: 'models', view_angle: 'side', direction: 'right' },
  { id: 2, type: 'exterior', picture: 'gallery/left', view_angle: 'side', direction: 'left' },
  { id: 3, type: 'exterior', picture: 'gallery/front', view_angle: 'front', direction: null },
  { id: 4, type: 'exterior', picture: 'gallery/rear', view_angle: 'rear', direction: null },
  { id: 5, type: 'interior', picture: 'gallery/cockpit', view_angle: 'front', direction: null },
  { id: 6, type: 'interior', picture: 'gallery/seats', view_angle: 'side', direction: null },
];
