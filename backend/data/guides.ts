/*
 * Builds the list of guides by pairing each category with its translated texts. Each category
 * holds exactly one guide, which leads to a web page, to a content page or nowhere, depending on
 * what the table gives.
 */
import { inLocale } from './localText.ts';
import { guideTexts } from './texts/guides.ts';

/** The first one, without entries to tap, introduces the others. */
export const guidesIn = (locale: string) =>
  categories.map(({ key, page, contentId = null }, index) => {
    const { name, description, button } = guideTexts[key];
    // Ids and position come from the place in the table, so the third category is 302 with guide
    // 402. Inserting a category renumbers those after it.
    return {
      id: 300 + index,
      name: inLocale(name, locale),
      position: index + 1,
      category_key: key,
      isExpanded: false,
      guides: [
        {
          id: 400 + index,
          description: inLocale(description, locale),
          button_label: button ? inLocale(button, locale) : null,
          link: page ? `/api/pages/${page}?locale=${locale}` : null,
          content_id: contentId,
        },
      ],
    };
  });

const categories: { key: keyof typeof guideTexts; page?: string; contentId?: number }[] = [
  { key: 'always_on_services' },
  { key: 'vehicle_guide', page: 'guides/vehicle' },
  { key: 'warranty', page: 'warranty-terms' },
  { key: 'extended_warranty', contentId: 500 },
  { key: 'roadside_assisstance', contentId: 520 },
  { key: 'online_service_history' },
  { key: 'servicing_and_service_plans', contentId: 510 },
  { key: 'remote_app' },
];
