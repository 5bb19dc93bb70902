import { type AnyPage, page, type Route, type Routes } from '#frame/navigation/routes.ts';
import { ErrorStateView } from '#ui/frames/ErrorStateView.tsx';

/** Pages that must show when nothing can be loaded come with the app itself. */
const errorRoutes: Partial<Routes> = {
  '/noConnectivity': packaged(page('/noConnectivity', { view: () => <ErrorStateView serviceDown={false} /> })),
  '/serverDown': packaged(page('/serverDown', { view: () => <ErrorStateView serviceDown /> })),
};

const routeTable: Partial<Routes> = {
  ...errorRoutes,
};

const comingSoon: Route = { load: async () => (await import('./comingSoon/ComingSoonPage.tsx')).default };

export const routeOf = (path: keyof Routes): Route => routeTable[path] ?? comingSoon;

function packaged(definition: AnyPage): Route {
  return { load: () => Promise.resolve(definition) };
}
