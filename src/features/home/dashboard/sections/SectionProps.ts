/*
 * Gives the views of home sections one common shape of props.
 */
import type { MenuSectionModel } from '#data/models/menu.ts';

export interface SectionProps {
  section: MenuSectionModel;
}
