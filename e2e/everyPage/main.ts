import '#ui/theme/theme.css';
import { routeTable } from '#app/routeTable.tsx';
import { startApp } from '#app/startApp.tsx';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { RoutePath } from '#frame/navigation/routes.ts';
import { openedWith } from './openedWith.ts';

/** The app, and beside it what a test needs to open any page by its path. */
const everyPage = {
  paths: Object.keys(routeTable),

  async open(path: string): Promise<void> {
    const args = await (openedWith as Record<string, (() => unknown) | undefined>)[path]?.();
    void get(NavigationService).pushRoute(path as RoutePath, args as undefined);
  },

  close: () => get(NavigationService).popIfPossible(),
  speak: (language: string) => get(LanguageCubit).changeLanguage(language),
};

declare global {
  interface Window {
    everyPage: typeof everyPage;
  }
}
window.everyPage = everyPage;

void startApp();
