import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { OutsideVideo } from '#frame/navigation/routeArgs.ts';

/** Plays a video of the outside video service on the whole screen. Resolves when the user closes it. */
export const openVideo = (video: OutsideVideo): Promise<undefined> =>
  get(NavigationService).pushRoute('/videoFullScreen', video);
