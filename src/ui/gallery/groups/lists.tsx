/*
 * Shows the list, strip and grid controls with a small set of shared boxes and pictures.
 * ItemListView appears under three names, once for each layout shown, since a specimen's name must
 * be unique within the table.
 */
import { ChevronCard } from '#ui/controls/cards/ChevronCard.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemListView } from '#ui/controls/lists/ItemListView.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { PillButton } from '#ui/controls/PillButton.tsx';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import { doNothing, longText, vehiclePictures } from '#ui/gallery/samples.ts';

/**
 * Used in the strip, the grid and ResponsiveGrid alike. The strip wraps each box in a div of fixed
 * width and reads the key back from the element, because React wants the key on the outermost item
 * of a list.
 */
const boxes = ['One', 'Two', 'Three', 'Four', 'Five'].map(name => (
  <RoundedBox key={name} padded>
    {name}
  </RoundedBox>
));

/**
 * In CardStrip odd positions get the long text: pictures 0 and 2 are "Accessories", 1 and 3 are
 * long, so short and long titles stand side by side.
 */
export const lists = {
  TitledSection: (
    <TitledSection title="Offers & News" trailing={<PillButton label="View all" onPressed={doNothing} />}>
      <p>{longText}</p>
    </TitledSection>
  ),
  'ItemListView, list': (
    <ItemListView title="Menu" upperCaseTitle spacing={8}>
      <ChevronCard label="Language" onTap={doNothing} />
      <ChevronCard label="Privacy" onTap={doNothing} />
    </ItemListView>
  ),
  'ItemListView, strip': (
    <ItemListView title="Models" layout="strip">
      {boxes.map(box => (
        <div key={box.key} style={{ inlineSize: 120 }}>
          {box}
        </div>
      ))}
    </ItemListView>
  ),
  CardStrip: (
    <CardStrip>
      {vehiclePictures.map((picture, index) => (
        <ImageTitleCard
          key={picture}
          picture={picture}
          title={index % 2 ? longText : 'Accessories'}
          onTap={doNothing}
        />
      ))}
    </CardStrip>
  ),
  'ItemListView, grid': (
    <ItemListView title="Accessories" layout="grid">
      {boxes}
    </ItemListView>
  ),
  ResponsiveGrid: <ResponsiveGrid columns={2}>{boxes}</ResponsiveGrid>,
};
