import { appConfig } from '#frame/configuration.ts';

/** The still of a video, or null where its code can't be one. */
export const videoThumbnailUrl = (code: string | null): string | null =>
  isVideoCode(code) ? `${appConfig.videoStillsUrl}/${code}/0.jpg` : null;

/** Plays on its own, again and again, with English captions. */
export const videoPlayerUrl = (code: string | null): string | null =>
  isVideoCode(code)
    ? `https://www.youtube-nocookie.com/embed/${code}?autoplay=1&playsinline=1&rel=0&loop=1&playlist=${code}&cc_load_policy=1&cc_lang_pref=en`
    : null;

/** The short ones are filmed upright. */
export const isShortsLink = (link: string | null): boolean => link?.includes('shorts') ?? false;

/** Codes come from the backend and go into addresses. */
const isVideoCode = (code: string | null): code is string => /^[\w-]+$/.test(code ?? '');
