import type { ReactNode } from 'react';
import { CartBadge } from '#blocks/basket/CartBadge.tsx';
import { useHolder } from '#core/useHolder.ts';
import { pageCover } from '#frame/pageCover.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

/** A page on which one looks around in the store, with the basket at hand. */
export const StorePageFrame = ({ title, children }: { title: string; children: ReactNode }) => (
  <BrandScaffold
    title={title}
    showBackButton
    trailing={<CartBadge />}
    isLoading={useHolder(pageCover)}
    bodyMaxWidth={900}
    scrollBody={children}
  />
);
