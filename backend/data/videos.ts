/*
 * Gives each film topic a translated title, a code and a link. For a model, three topics are
 * chosen, the second depending on its drive, and each goes through videoIn.
 */
import { inLocale } from './localText.ts';
import { videoTexts } from './texts/videos.ts';

export type Topic = keyof typeof videoTexts;
export const videoTopics = Object.keys(videoTexts) as Topic[];

/**
 * Ids leave ten places per model: model 12 gets 120, 121 and 122.
 */
export const modelVideosIn = (locale: string, { id, isElectric }: { id: number; isElectric: boolean }) => {
  const topics: Topic[] = ['firstLook', isElectric ? 'charging' : 'drivingModes', 'phone'];
  return topics.map((topic, index) => {
    const { title, code, link } = videoIn(locale, topic);
    return { id: id * 10 + index, title, youtube_code: code, link };
  });
};

/** Short upright films have an address of their own. */
export function videoIn(locale: string, topic: Topic) {
  // Codes are cut to eleven characters, so 'phone' gives 'phone-owner' and 'addVehicle' gives
  // 'addVehicle-'.
  const code = videoCode(topic);
  const kind = topic === 'drivingModes' || topic === 'addVehicle' ? 'shorts' : 'watch';
  return { title: inLocale(videoTexts[topic], locale), code, link: `https://videos.example.com/${kind}/${code}` };
}

/** It has the form of a real one. */
export const videoCode = (topic: Topic): string => `${topic}-owner-film`.slice(0, 11);
