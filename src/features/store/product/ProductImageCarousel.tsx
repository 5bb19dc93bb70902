/*
 * Shows the pictures of a product in a carousel, or a placeholder where it has none, and a share
 * button where it has a link. The index lives here but is shared with the full-screen page, which
 * gets its value and its setter as route arguments. Paging there therefore moves this carousel
 * too, and the user comes back to the picture last seen.
 */
import { useState } from 'react';
import type { StoreProduct } from '#data/models/store.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BrandPlaceholder } from '#ui/controls/pictures/BrandPlaceholder.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { shareText } from '#ui/links/shareText.ts';
import css from './ProductImageCarousel.module.css';

/** The pictures of a product. A tap shows one on the whole screen. */
export function ProductImageCarousel({ product }: { product: StoreProduct }) {
  const { text } = useTexts();
  // Can outlast a change of size, and the new product may have fewer pictures. The carousel
  // therefore gets a capped value: index 3 with two pictures gives min(3, 1) = 1.
  const [index, setIndex] = useState(0);
  const { product_title: name, link } = product;
  const pictures = picturesOf(product);
  const enlarge = () =>
    void get(NavigationService).pushRoute('/productPictures', { name, pictures, index, onIndexChanged: setIndex });
  return (
    <div className={css.carousel}>
      {pictures.length ? (
        <Carousel label={name} currentIndex={Math.min(index, pictures.length - 1)} onIndexChanged={setIndex}>
          {pictures.map(url => (
            <PlainButton key={url} className={css.picture} aria-label={name} onTap={enlarge}>
              <NetworkSvgImage url={url} fit="cover" />
            </PlainButton>
          ))}
        </Carousel>
      ) : (
        <div className={css.picture}>
          <BrandPlaceholder />
        </div>
      )}
      {link && (
        <div className={css.share}>
          <IconButton
            icon="assets/images/ic_share_external.svg"
            label={text('share')}
            onTap={() => void shareText(link, name)}
          />
        </div>
      )}
    </div>
  );
}

/**
 * The main picture comes first. Missing and empty addresses vanish, as flatMap flattens the empty
 * array, so the result can be empty.
 */
const picturesOf = (product: StoreProduct): string[] =>
  [
    product.image_link,
    product.additional_image_link_1,
    product.additional_image_link_2,
    product.additional_image_link_3,
  ].flatMap(url => url || []);
