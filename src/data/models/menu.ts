import * as v from 'valibot';
import { Menu, MenuActionStatus } from './enumerations.ts';
import { flag, integer, list, oneOf, optional, reader, record, text, textOrEmpty, withDefault } from './json.ts';
import { newsItemModel } from './news.ts';

const imageItem = record('ImageItem', { image: optional(text) });

export const menuItemModel = record('MenuItemModel', {
  id: integer,
  name: textOrEmpty,
  images: optional(imageItem),
  icon: optional(text),
  key: v.pipe(textOrEmpty, v.transform(menuFromText)),
  status: oneOf(MenuActionStatus),
});

/** One section of the home screen. */
const menuSectionModel = record('MenuSectionModel', {
  id: integer,
  order: withDefault(integer, 0),
  name: textOrEmpty,
  key: optional(text),
  collapsible: withDefault(flag, false),
  /** Null in a section that has no menu at all, such as news: not the same as a menu with nothing in it. */
  menu_items: optional(list(menuItemModel)),
  offers_and_news: list(newsItemModel),
});

export type MenuItemModel = v.InferOutput<typeof menuItemModel>;
export type MenuSectionModel = v.InferOutput<typeof menuSectionModel>;

export const homeSectionsFromJson = reader(list(menuSectionModel));

/** The menu key that a backend, a push message or a link means: by its text or by its member name. */
export function menuFromText(wanted: string): Menu {
  const found = Object.entries(Menu).find(([member, key]) => key === wanted || member === wanted);
  return found?.[1] ?? Menu.unknown;
}
