/*
 * Makes the basket review a route whose arguments are the basket itself.
 */
import type { Cart } from '#data/models/store.ts';
import { page } from '#frame/navigation/routes.ts';
import { BasketReview } from './BasketReview.tsx';

export default page('/basket_list_page', { view: ({ args: cart }: { args: Cart }) => <BasketReview cart={cart} /> });
