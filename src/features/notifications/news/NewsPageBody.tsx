import type { ReactNode } from 'react';
import type { NewsItemModel } from '#data/models/news.ts';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import css from './NewsPageBody.module.css';

interface NewsPageBodyProps {
  item: NewsItemModel;
  children: ReactNode;
}

/** What a page says about one news item or offer, below its picture. */
export const NewsPageBody = ({ item, children }: NewsPageBodyProps) => (
  <div className="column16">
    <NetworkSvgImage url={item.tablet_image_url} fit="cover" className={css.picture} />
    {children}
  </div>
);
