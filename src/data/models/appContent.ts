import * as v from 'valibot';
import { optional, reader, real, record, text, textOrEmpty } from './json.ts';

/** The current versions as the backend names them. */
const appVersionInfo = record('AppVersionInfo', {
  android_version: optional(text),
  ios_version: optional(text),
  localization_version: optional(real),
});

/** One language's downloaded texts, by text key. */
const localeTexts = record('LocaleTexts', {
  locale: text,
  data: v.record(v.string(), v.unknown()),
});

/** Where the app and its brand are found. */
const aboutContent = record('AboutContent', {
  android_store_url: textOrEmpty,
  apple_store_url: textOrEmpty,
  rating_url: optional(text),
  facebook_url: optional(text),
  twitter_url: optional(text),
  instagram_url: optional(text),
  youtube_url: optional(text),
  /** HTML. */
  description: optional(text),
});

export type AppVersionInfo = v.InferOutput<typeof appVersionInfo>;
export type AboutContent = v.InferOutput<typeof aboutContent>;
export type LocaleTexts = v.InferOutput<typeof localeTexts>;

export const appVersionInfoFromJson = reader(appVersionInfo);
export const localeTextsFromJson = reader(localeTexts);
export const aboutContentFromJson = reader(aboutContent);
