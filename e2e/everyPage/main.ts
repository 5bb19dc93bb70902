import '#ui/theme/theme.css';
import { routeTable } from '#app/routeTable.tsx';
import { startApp } from '#app/startApp.tsx';
import { pickVideo } from '#blocks/video/pickVideo.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RoutePath } from '#frame/navigation/routes.ts';
import type { LocaleCode } from '#l10n/locales.ts';
import { drawFilm } from './film.ts';
import { openedWith } from './openedWith.ts';

/** These show nothing for long, or other pages only. */
const leadingOn = ['/', 'tabs'];

/** The app, and beside it what a test needs to open any page by its path. */
const everyPage = {
  paths: Object.keys(routeTable).filter(path => !leadingOn.includes(path)),

  /** What the page that was opened last has closed with. */
  closedWith: undefined as unknown,

  async open(path: string, args?: unknown): Promise<void> {
    const usual = (openedWith as Record<string, (() => unknown) | undefined>)[path];
    const closed = get(NavigationService).pushRoute(path as RoutePath, (args ?? (await usual?.())) as undefined);
    everyPage.closedWith = undefined;
    void closed.then(result => {
      everyPage.closedWith = result;
    });
  },

  close: () => get(NavigationService).popIfPossible(),
  speak: (language: LocaleCode) => get(LanguageCubit).applyLanguage(language, false),
  drawFilm,
  pickVideo,
};

declare global {
  interface Window {
    everyPage: typeof everyPage;
  }
}
window.everyPage = everyPage;

void startApp();
