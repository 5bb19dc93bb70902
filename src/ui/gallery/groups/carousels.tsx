/*
 * Shows the carousel with full pages, with narrower ones and with texts of unequal height. Each
 * goes through Sample, which keeps the index that Carousel expects from its parent.
 */
import { type ComponentProps, useState } from 'react';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { doNothing, longText, vehiclePictures } from '#ui/gallery/samples.ts';

/**
 * Repeating the text 1, 5 and 2 times puts the tallest page in the middle, so the height has to
 * grow and shrink again. The numbers are also the keys, so they must differ.
 */
export const carousels = {
  Carousel: (
    <Sample label="Pictures">
      {vehiclePictures.map(picture => (
        <div key={picture} style={{ aspectRatio: 1.75 }}>
          <VehicleHeroImage url={picture} />
        </div>
      ))}
    </Sample>
  ),
  'Carousel, pageShare': (
    <Sample label="Vehicles" pageShare={0.8}>
      {vehiclePictures.map((picture, index) => (
        <ImageTitleCard key={picture} picture={picture} title={`Vehicle ${index + 1}`} onTap={doNothing} />
      ))}
    </Sample>
  ),
  'Carousel, followsHeight': (
    <Sample label="Texts" followsHeight>
      {[1, 5, 2].map(times => (
        <RoundedBox key={times} padded>
          {longText.repeat(times)}
        </RoundedBox>
      ))}
    </Sample>
  ),
};

/**
 * Has to stay a function declaration: the elements above are built while the module loads, before
 * a const down here would have its value.
 */
function Sample(props: Omit<ComponentProps<typeof Carousel>, 'currentIndex' | 'onIndexChanged'>) {
  const [index, setIndex] = useState(0);
  return <Carousel {...props} currentIndex={index} onIndexChanged={setIndex} />;
}
