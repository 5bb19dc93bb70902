/*
 * Shows the basket as a page; leaving the basket closes that page.
 */
import { page } from '#frame/navigation/routes.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { BasketView } from './BasketView.tsx';

export default page('/cartList', { view: BasketPage });

function BasketPage() {
  return <BasketView onClose={useClosePage()} />;
}
