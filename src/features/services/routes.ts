import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const services = pagesOf(() => import('./register.ts'));

export const serviceRoutes = {
  '/home/faqPage': services(() => import('./faq/FaqPage.tsx')),
} satisfies Partial<Routes>;
