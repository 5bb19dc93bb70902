/*
 * Shows the importer's pictures of one vehicle in sections, with a large preview of the marked one
 * and a button that saves it as the vehicle's picture. The route creates the bloc from the vehicle
 * it is opened with and starts loading at once. Taps on tiles and the save button become events of
 * that bloc, and the page draws itself from the state that comes back. Once a save has succeeded
 * the page closes itself.
 */
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { garageTitleText } from '#blocks/vehicles/vehicleTitles.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { CarGallerySection, VehicleGalleryImage } from '#data/models/vehicleGallery.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { spoken, text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { VehicleHeroImage } from '#ui/controls/pictures/VehicleHeroImage.tsx';
import { ownImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { VehicleGalleryApi } from './VehicleGalleryApi.ts';
import { VehicleGalleryBloc } from './VehicleGalleryBloc.ts';
import css from './VehicleGalleryPage.module.css';

export default page('/vehicleGalleryHome', {
  // The bloc gets the same vehicle object that the view receives as args, so the question about
  // the own photo and its later deletion refer to the same picture.
  holders: (vehicle: UserVehicle) => ({
    gallery: new VehicleGalleryBloc(vehicle, {
      gallery: get(VehicleGalleryApi),
      repository: get(MyVehiclesRepository),
      user: get(UserDataCubit),
      analytics: get(AnalyticsService),
    }),
  }),
  start: ({ gallery }) => gallery.add({ type: 'LoadVehicleGalleryEvent' }),
  view: VehicleGalleryPage,
});

interface VehicleGalleryPageProps {
  gallery: VehicleGalleryBloc;
  args: UserVehicle;
}

function VehicleGalleryPage({ gallery, args: vehicle }: VehicleGalleryPageProps) {
  // This text hides the imported one within the component. The import serves confirmLossOfPhoto,
  // which is no component and can't call a hook.
  const { text, upper } = useTexts();
  const { sections, selectedImage, status, isSaving } = useHolder(gallery);
  const closePage = useClosePage();
  // The bloc raises isSaved after success only, so a failed save leaves the page open with the
  // selection intact for another try.
  useHolderListener(gallery, ({ isSaved }) => isSaved && closePage());
  const save = async () => {
    // Without an own photo the check stops at its first half and saves unasked. With one, the user
    // must agree first; if he declines, no event is sent and nothing changes.
    if (!ownImageUrl(vehicle) || (await confirmLossOfPhoto())) gallery.add({ type: 'UpdateMainImageEvent' });
  };
  // The body has three forms: the load status until loading has succeeded, a message when no
  // sections came, else the gallery. The save panel hangs on the sections alone, which are empty
  // until the first success, so it does not show beside a failed first load.
  return (
    <BrandScaffold
      title={text('galleryScreenTitle')}
      showBackButton
      uncappedBody
      isLoading={isSaving}
      bottomPanel={
        sections.length > 0 && (
          <BottomActionPanel
            primaryText={text('btnSave')}
            onPrimary={() => void save()}
            primaryDisabled={!selectedImage}
          />
        )
      }
      scrollBody={
        status !== RequestStatus.completedWithSuccess ? (
          <LoadStatusView status={status} onTryAgain={() => gallery.add({ type: 'LoadVehicleGalleryEvent' })} />
        ) : sections.length === 0 ? (
          <EmptyStateView message={text('emptyGalleryMessage')} />
        ) : (
          <div className={css.gallery}>
            <div className="column16">
              <LineFittedText as="h2" autoLines className={css.title} text={upper(garageTitleText(vehicle))} />
              <VehicleHeroImage url={selectedImage?.url} fit={fitOf(selectedImage)} className={css.preview} />
            </div>
            <div className="column24">
              {sections.map((section, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: they don't move, and a type may come twice
                <GallerySection key={index} section={section} gallery={gallery} />
              ))}
            </div>
          </div>
        )
      }
    />
  );
}

/**
 * Tiles are numbered from 1 for screen readers, so the first in a section titled "Exterior" is
 * read as "Exterior 1". The pressed tile is found by object identity. That works because the bloc
 * takes the selected image out of the same sections, or gets it back from a tile's tap; a copied
 * image would leave no tile marked.
 */
function GallerySection({ section, gallery }: { section: CarGallerySection; gallery: VehicleGalleryBloc }) {
  const { text } = useTexts();
  // Read straight from the bloc, so the page need not hand the selection down.
  const selectedImage = useHolder(gallery, state => state.selectedImage);
  // The type doubles as the key of its text. An unknown type has none, and its section goes
  // without a title.
  const title = section.type === 'unknown' ? undefined : text(section.type);
  return (
    <TitledSection title={title}>
      <ul className={css.tiles}>
        {section.items?.map((image, index) => (
          <li key={image.id ?? image.url}>
            <PlainButton
              className={css.tile}
              aria-label={`${title ?? ''} ${index + 1}`}
              aria-pressed={image === selectedImage}
              onTap={() => gallery.add({ type: 'SelectGalleryImageEvent', image })}
            >
              <VehicleHeroImage url={image.url} fit={fitOf(image)} className={css.picture} />
            </PlainButton>
          </li>
        ))}
      </ul>
    </TitledSection>
  );
}

/** The owner's own photo gives way to the picture that he has chosen. */
const confirmLossOfPhoto = () =>
  showConfirmationDialog({ title: text('deleteVehicleImageTitle'), message: spoken('ownPhotoGoes'), isFinal: true });

/** A vehicle stands whole in the studio; its inside has a background of its own. */
const fitOf = (image: VehicleGalleryImage | null) => (image?.type === 'interior' ? 'cover' : 'contain');
