import { packagedPage, pagesOf, type Routes } from '#frame/navigation/routes.ts';
import preLoginPage from './prelogin/PreLoginPage.tsx';
import './registerWelcome.ts';

const auth = pagesOf(() => import('./register.ts'));

export const authRoutes = {
  '/prelogin': packagedPage(preLoginPage),
  '/login': auth(() => import('./login/LoginPage.tsx')),
  '/legalContent': auth(() => import('./legal/LegalContentPage.tsx')),
} satisfies Partial<Routes>;
