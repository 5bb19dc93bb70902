/*
 * Collects the specimens of the sibling modules into named groups. The name comes from the "group"
 * parameter of the address, and startGallery draws that group's specimens and resolves the paths
 * that its controls push through its pages.
 */
import type { Page } from '#frame/navigation/NavigationService.ts';
import type { AnyPage } from '#frame/navigation/routes.ts';
import type { Specimens } from '#ui/gallery/SpecimenList.tsx';
import { buttons } from './buttons.tsx';
import { cards } from './cards.tsx';
import { carousels } from './carousels.tsx';
import { dialogs } from './dialogs.tsx';
import { fields } from './fields.tsx';
import { framePages, frames } from './frames.tsx';
import { languagePages, languages } from './languages.tsx';
import { lists } from './lists.tsx';
import { manyCards } from './manyCards.tsx';
import { pictures } from './pictures.tsx';
import { rows } from './rows.tsx';
import { signs } from './signs.tsx';

export interface Group {
  specimens: Specimens;
  /** What its controls open. */
  pages?: Partial<Record<Page['path'], AnyPage>>;
}

/**
 * In "all", a specimen name used by two modules would show only the later one. The languages stay
 * out of it: their pages and framePages both define '/login', and one table can hold only one of
 * them. "many cards" has no specimens because its page takes '/prelogin', the path of the
 * gallery's start page, and replaces the list.
 */
export const groups: Readonly<Record<string, Group>> = {
  all: {
    specimens: {
      ...buttons,
      ...signs,
      ...rows,
      ...cards,
      ...lists,
      ...carousels,
      ...pictures,
      ...fields,
      ...dialogs,
      ...frames,
    },
    pages: framePages,
  },
  buttons: { specimens: buttons },
  signs: { specimens: signs },
  rows: { specimens: rows },
  cards: { specimens: cards },
  lists: { specimens: lists },
  carousels: { specimens: carousels },
  pictures: { specimens: pictures },
  fields: { specimens: fields },
  dialogs: { specimens: dialogs },
  frames: { specimens: frames, pages: framePages },
  languages: { specimens: languages, pages: languagePages },
  'many cards': { specimens: {}, pages: { '/prelogin': manyCards } },
};
