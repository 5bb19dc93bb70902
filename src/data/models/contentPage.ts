import * as v from 'valibot';
import { integer, list, oneOf, optional, reader, record, text, withDefault } from './json.ts';

/** A button that leads to a page of the app, or to a further content page. */
export interface ContentScreenLink {
  readonly id: number | null;
  readonly title: string;
  /** Such as "/extended_warranty_form". */
  readonly screen_path: string | null;
  readonly content_id: number | null;
  readonly content: ContentPage | null;
}

export interface ContentCard {
  readonly id: number | null;
  readonly title: string | null;
  readonly image_url: string | null;
  /** HTML. */
  readonly description: string | null;
  readonly content_buttons: readonly ContentScreenLink[] | null;
}

/** A page whose content the backend puts together. */
export interface ContentPage extends ContentCard {
  readonly sections: readonly ContentCard[] | null;
  readonly related_items: { items: readonly ContentCard[] | null; direction: ContentDirection } | null;
  readonly footers: readonly ContentScreenLink[] | null;
}

const ContentDirection = { horizontal: 'horizontal', vertical: 'vertical' } as const;
type ContentDirection = (typeof ContentDirection)[keyof typeof ContentDirection];

const contentScreenLink: v.GenericSchema<unknown, ContentScreenLink> = record('ContentScreenLink', {
  id: optional(integer),
  title: text,
  screen_path: optional(text),
  content_id: optional(integer),
  // A link can bring its page along, which has links of its own.
  content: optional(v.lazy(() => contentPage)),
});

const card = {
  id: optional(integer),
  title: optional(text),
  image_url: optional(text),
  description: optional(text),
  content_buttons: optional(list(contentScreenLink)),
};
const contentCard = record('ContentCard', card);

const contentPage: v.GenericSchema<unknown, ContentPage> = record('ContentPage', {
  ...card,
  sections: optional(list(contentCard)),
  related_items: optional(
    record('ContentSection', {
      items: optional(list(contentCard)),
      direction: withDefault(oneOf(ContentDirection), ContentDirection.vertical),
    }),
  ),
  footers: optional(list(contentScreenLink)),
});

export const contentPageFromJson = reader(contentPage);
