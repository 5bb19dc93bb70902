/*
 * Defines a start page that is nothing but a long scrolling list of 300 cards of two kinds. It is
 * registered under '/prelogin', which makes it replace the specimen list when its group is chosen.
 */
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { page } from '#frame/navigation/routes.ts';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { ItemListView } from '#ui/controls/lists/ItemListView.tsx';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { doNothing, longText, vehiclePictures } from '#ui/gallery/samples.ts';

/** A list as long as any in the app, to scroll through. */
export const manyCards = page('/prelogin', {
  // Every third index, from 0 on, gives a picture card, so there are 100 of them among 200 order
  // cards. Only there is index / 3 whole, which the lookup relies on: index 9 takes picture 3,
  // index 12 starts again at 0. The 4 must match the length of vehiclePictures. The index after
  // the question mark makes each address different, so no two cards ask for the same one.
  view: () => (
    <BrandScaffold
      title="Many cards"
      scrollBody={
        <ItemListView>
          {Array.from({ length: 300 }, (_, index) =>
            index % 3 ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
              <TitledCard key={index} title={`Order ${index}`} action="Track" onAction={doNothing}>
                <TitleDescriptionTile
                  icon="assets/images/icons/shared/ic_location.svg"
                  title="Address"
                  description={longText}
                  badge={<VerifiedBadge isVerified onVerify={doNothing} />}
                />
              </TitledCard>
            ) : (
              <ImageTitleCard
                // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is
                key={index}
                picture={vehicleFromJson({
                  id: index,
                  default_image_url: `${vehiclePictures[(index / 3) % 4]}?${index}`,
                })}
                title={`Model ${index}`}
                onTap={doNothing}
              />
            ),
          )}
        </ItemListView>
      }
    />
  ),
});
