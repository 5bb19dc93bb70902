/*
 * Ties the store's paths to their pages, each loaded by a dynamic import that runs only when its
 * function is called. All go through one wrapper, which also holds the loader of the register
 * module.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const store = pagesOf(() => import('./register.ts'));

/** Where an order is paid, and what confirms it. */
const successor = async () => {
  // Awaited for its loading alone, as its exports are dropped. Callers receive the module imported
  // after it.
  await import('#blocks/webPage/WebPage.tsx');
  return import('./checkout/OrderPlacedPage.tsx');
};

/**
 * With "satisfies" a path unknown to Routes fails to compile, while the object keeps its exact
 * keys.
 */
export const storeRoutes = {
  '/home/collectionCategory': store(() => import('./catalogue/CategoryPage.tsx')),
  '/home/productList': store(() => import('./catalogue/ProductListPage.tsx')),
  '/productDetails': store(() => import('./product/ProductDetailsPage.tsx')),
  '/productPictures': store(() => import('./product/ProductPicturesPage.tsx')),
  '/order_summary_page': store(() => import('./checkout/OrderSummaryPage.tsx'), { successor }),
  '/basket_list_page': store(() => import('./checkout/BasketReviewPage.tsx')),
  '/order_success_screen': store(() => import('./checkout/OrderPlacedPage.tsx')),
  '/home/orderHistory': store(() => import('./orders/OrderHistoryPage.tsx')),
  '/orderDetail': store(() => import('./orders/OrderDetailsPage.tsx')),
} satisfies Partial<Routes>;
