import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const store = pagesOf(() => import('./register.ts'));

export const storeRoutes = {
  '/home/collectionCategory': store(() => import('./catalogue/CategoryPage.tsx')),
  '/home/productList': store(() => import('./catalogue/ProductListPage.tsx')),
  '/productDetails': store(() => import('./product/ProductDetailsPage.tsx')),
  '/productPictures': store(() => import('./product/ProductPicturesPage.tsx')),
} satisfies Partial<Routes>;
