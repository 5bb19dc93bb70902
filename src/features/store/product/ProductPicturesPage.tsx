/*
 * Shows the pictures of a product on the whole screen, starting with the one the caller was at.
 * Each change of picture is kept here and also reported through onIndexChanged, so that the
 * carousel beneath can follow.
 */
import { useState } from 'react';
import { upperCaseName } from '#core/upperCase.ts';
import type { ProductPicturesArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { ZoomablePicture } from '#ui/controls/pictures/ZoomablePicture.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import css from './ProductPicturesPage.module.css';

export default page('/productPictures', { view: ProductPicturesPage });

/** The pictures of a product on the whole screen. */
function ProductPicturesPage({
  args: { name, pictures, index: start, onIndexChanged },
}: {
  args: ProductPicturesArgs;
}) {
  // The argument gives just the first value. As index moves from 0 to 1, the keys of pictures 0
  // and 1 flip, and React builds both anew, without their zoom.
  const [index, setIndex] = useState(start);
  // Both calls are needed: the first moves this carousel, the second tells the caller.
  const show = (next: number) => {
    setIndex(next);
    onIndexChanged(next);
  };
  return (
    <BrandScaffold
      title={upperCaseName(name)}
      showCloseButton
      uncappedBody
      topInset={0}
      sideInset={0}
      body={
        <div className={css.pictures}>
          <Carousel label={name} currentIndex={index} onIndexChanged={show}>
            {pictures.map((url, place) => (
              <div key={url} className={css.picture}>
                {/* One that was enlarged is whole again when the user comes back to it. */}
                <ZoomablePicture key={String(place === index)} url={url} label={name} />
              </div>
            ))}
          </Carousel>
        </div>
      }
    />
  );
}
