import type { ProductType } from '#data/models/enumerations.ts';
import { productTypeTexts } from '#frame/cart/CartRepository.ts';

/** How the analytics service knows a list of the store. */
export const storeListName = (type: ProductType, name: string): string => `${productTypeTexts[type]} - ${name}`;
