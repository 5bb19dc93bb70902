/*
 * Reads the guide categories with their buttons, and the feature videos, from backend JSON. Each
 * record needs only its id; any other key that is missing or unreadable becomes null or its
 * default. The two readers at the end turn the schemas into functions that return lists, from
 * which an entry without a readable id is left out while the rest stays.
 */
import type * as v from 'valibot';
import { flag, integer, list, oneOf, optional, reader, record, text, withDefault } from './json.ts';

export const GuideCategory = {
  warranty: 'warranty',
  extendedWarranty: 'extended_warranty',
  // Spelled as the backend does.
  roadsideAssistance: 'roadside_assisstance',
  courtesyTransportation: 'courtesy_transportation',
  softwareUpdate: 'software_update',
  connectivity: 'connectivity',
  vehicleGuide: 'vehicle_guide',
  remote: 'remote_app',
  onlineServiceHistory: 'online_service_history',
  servicingAndServicePlans: 'servicing_and_service_plans',
  mobilitySolutions: 'mobility_solutions',
  mobileCare: 'mobile_care',
  remoteVehicleHealthMonitoring: 'remote_vehicle_health_monitoring',
  specialistBodyShopRepairs: 'specialist_body_shop_repairs',
  alwaysOnServices: 'always_on_services',
  unknown: 'unknown',
} as const;

const contentButton = record('ContentButton', {
  id: integer,
  description: optional(text),
  button_label: optional(text),
  link: optional(text),
  content_id: optional(integer),
});

/**
 * A category text outside GuideCategory falls back to unknown, so the item is still listed. Guides
 * are null when the key is missing or no list; in a list, a button that can't be read drops out
 * alone.
 */
const guideCategoryItem = record('GuideCategoryItem', {
  id: integer,
  name: optional(text),
  position: optional(integer),
  guides: optional(list(contentButton)),
  isExpanded: withDefault(flag, false),
  category_key: withDefault(oneOf(GuideCategory), GuideCategory.unknown),
});

/** A video that shows how something in the app or the vehicle works. */
const featureVideo = record('FeatureVideo', {
  id: integer,
  order: optional(integer),
  family_id: optional(integer),
  feature: optional(text),
  title: optional(text),
  phone_youtube_code: optional(text),
  phone_link: optional(text),
  tablet_youtube_code: optional(text),
  tablet_link: optional(text),
});

export type ContentButton = v.InferOutput<typeof contentButton>;
export type GuideCategoryItem = v.InferOutput<typeof guideCategoryItem>;
export type FeatureVideo = v.InferOutput<typeof featureVideo>;

/**
 * Null gives an empty list; anything else that is no list throws UnreadableJsonError.
 */
export const guideCategoriesFromJson = reader(list(guideCategoryItem));
export const featureVideosFromJson = reader(list(featureVideo));
