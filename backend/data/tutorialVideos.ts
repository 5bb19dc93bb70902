import type { Brand } from './brand.ts';
import { modelsOf } from './models.ts';
import { videoIn } from './videos.ts';

/** The app shows those of the family that the user drives; the first brand has no families. */
export const tutorialVideosIn = (locale: string, brand: Brand) =>
  [...new Set(modelsOf(brand).map(({ familyId }) => familyId))].flatMap(familyId =>
    topics.map((topic, index) => {
      const { title, code, link } = videoIn(locale, topic);
      return {
        id: 900 + (familyId ?? 0) * 10 + index,
        order: index + 1,
        family_id: familyId,
        feature: topic,
        title,
        phone_youtube_code: code,
        phone_link: link,
        tablet_youtube_code: code,
        tablet_link: link,
      };
    }),
  );

const topics = ['addVehicle', 'bookService', 'phone'] as const;
