/*
 * Reads news items and offers, alone or as a list. Every key may be missing, even the id, so an
 * item fails only when it is no object at all. Details and branches are lists of their own, in
 * which an unreadable entry is left out without touching the item.
 */
import type * as v from 'valibot';
import { branchModel } from './branch.ts';
import { flag, integer, keyword, list, optional, reader, record, text, withDefault } from './json.ts';

const headingDescriptionModel = record('HeadingDescriptionModel', {
  heading: optional(text),
  description: optional(text),
});

/** One news item or offer. */
export const newsItemModel = record('NewsItemModel', {
  id: optional(integer),
  kind: optional(keyword),
  headline_1: optional(text),
  category: optional(text),
  name: optional(text),
  headline_3: optional(text),
  headline_4: optional(text),
  headline_5: optional(text),
  subheadline_1: optional(text),
  subheadline_2: optional(text),
  subheadline_3: optional(text),
  phone_image_url: optional(text),
  tablet_image_url: optional(text),
  end_date: optional(text),
  isRead: withDefault(flag, false),
  button_label: optional(text),
  form_title: optional(text),
  url: optional(text),
  details: optional(list(headingDescriptionModel)),
  branches: optional(list(branchModel)),
  date: optional(text),
});

export type HeadingDescriptionModel = v.InferOutput<typeof headingDescriptionModel>;
export type NewsItemModel = v.InferOutput<typeof newsItemModel>;

export const newsItemFromJson = reader(newsItemModel);
/**
 * Items without an id are all kept, even with equal content; those that share an id are reduced to
 * the first.
 */
export const newsItemsFromJson = reader(list(newsItemModel));
