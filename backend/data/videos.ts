import { inLocale } from './localText.ts';
import type { Model } from './models.ts';
import { videoTexts } from './texts/videos.ts';

type Topic = keyof typeof videoTexts;

export const modelVideosIn = (locale: string, { id, isElectric }: Model) => {
  const topics: Topic[] = ['firstLook', isElectric ? 'charging' : 'drivingModes', 'phone'];
  return topics.map((topic, index) => {
    const { title, code, link } = videoIn(locale, topic);
    return { id: id * 10 + index, title, youtube_code: code, link };
  });
};

/** The codes have the form of real ones. Short upright films have an address of their own. */
export function videoIn(locale: string, topic: Topic) {
  const code = `${topic}-owner-film`.slice(0, 11);
  const kind = topic === 'drivingModes' || topic === 'addVehicle' ? 'shorts' : 'watch';
  return { title: inLocale(videoTexts[topic], locale), code, link: `https://videos.example.com/${kind}/${code}` };
}
