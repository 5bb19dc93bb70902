/*
 * Brings two kinds of banner from the backend's JSON into one shape for screens. Both records take
 * in the same five optional texts, and a converter turns each null among them into an empty text,
 * so that views need no null checks.
 */
import type * as v from 'valibot';
import { flag, integer, list, optional, reader, record, text, withDefault } from './json.ts';

/**
 * Plain fields and no record yet, so that both records below can spread them.
 */
const pictureWithTexts = {
  title: optional(text),
  description: optional(text),
  phone_image_url: optional(text),
  tablet_image_url: optional(text),
  tablet_portrait_image_url: optional(text),
};

/** One page of the presentation of a featured app. */
export const imageBannerRecord = record('ImageBannerRecord', {
  id: integer,
  ...pictureWithTexts,
  order: optional(integer),
});

/** One page of the story that the welcome page tells. */
const preLoginBanner = record('PreLoginBanner', {
  id: optional(integer),
  ...pictureWithTexts,
  order: withDefault(integer, 0),
  is_updated: optional(flag),
});

/** A banner of either kind as screens show it. */
export const homeItem = record('HomeItem', {
  id: integer,
  title: text,
  description: text,
  phoneImage: text,
  tabletImage: text,
  tabletPortraitImage: text,
  isExpanded: withDefault(flag, false),
});

export type ImageBannerRecord = v.InferOutput<typeof imageBannerRecord>;
export type PreLoginBanner = v.InferOutput<typeof preLoginBanner>;
export type HomeItem = v.InferOutput<typeof homeItem>;

export const preLoginBannersFromJson = reader(list(preLoginBanner));

/**
 * The order is not carried over, so sort banners before converting them. A story page without an
 * id gets 0, so an id of 0 need not be unique.
 */
export const homeItemFromBanner = (banner: ImageBannerRecord | PreLoginBanner): HomeItem => ({
  id: banner.id ?? 0,
  title: banner.title ?? '',
  description: banner.description ?? '',
  phoneImage: banner.phone_image_url ?? '',
  tabletImage: banner.tablet_image_url ?? '',
  tabletPortraitImage: banner.tablet_portrait_image_url ?? '',
  isExpanded: false,
});
