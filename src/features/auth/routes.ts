import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const auth = pagesOf(() => import('./register.ts'));

export const authRoutes = {
  '/prelogin': auth(() => import('./prelogin/PreLoginPage.tsx')),
  '/login': auth(() => import('./login/LoginPage.tsx')),
  '/legalContent': auth(() => import('./legal/LegalContentPage.tsx')),
} satisfies Partial<Routes>;
