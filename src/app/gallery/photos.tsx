/*
 * Shows the photo blocks in the gallery, where they can be tried without a form around them. Each
 * specimen keeps its photos or its number in local React state and hands them back to the block as
 * props, so everything is gone after a reload. The camera, preview and scan pages belong to the
 * same group as the specimens.
 */
import { useState } from 'react';
import scanVinPage from '#blocks/chassisScanner/ScanVinPage.tsx';
import attachmentPreviewPage from '#blocks/photos/attachments/AttachmentPreviewPage.tsx';
import { AttachmentSection } from '#blocks/photos/attachments/AttachmentSection.tsx';
import { type CardPhotos, CardPhotoTiles } from '#blocks/photos/CardPhotoTiles.tsx';
import cameraPage from '#blocks/photos/capture/CameraPage.tsx';
import { choosePhoto, openPhotoPreview } from '#blocks/photos/choosePhoto.ts';
import photoPreviewPage from '#blocks/photos/preview/PhotoPreviewPage.tsx';
import { type Attachment, attachmentFromJson } from '#data/models/attachment.ts';
import type { Photo } from '#data/models/photo.ts';
import type { CameraCaptureOptions } from '#frame/navigation/routeArgs.ts';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { ChassisNumberField } from '#ui/controls/fields/ChassisNumberField.tsx';
import type { Group } from '#ui/gallery/groups/index.ts';
import { vehiclePictures } from '#ui/gallery/samples.ts';

/**
 * The three uses of choosePhoto differ in their kind, and only the trade-in one brings an overlay
 * image.
 */
export const photos: Group = {
  specimens: {
    choosePhoto: (
      <>
        <ChosenPhoto name="Vehicle" options={{ kind: 'vehicle' }} />
        <ChosenPhoto name="Portrait" options={{ kind: 'user' }} />
        <ChosenPhoto
          name="Trade-in"
          options={{ kind: 'attachments', overlayImage: 'assets/images/icons/trade_in/ic_left_side_Vesmar.svg' }}
        />
      </>
    ),
    CardPhotoTiles: <Card />,
    ChassisNumberField: <ChassisNumber />,
    AttachmentSection: <Attachments />,
  },
  pages: {
    '/camera': cameraPage,
    '/previewCameraImage': photoPreviewPage,
    '/scanVin': scanVinPage,
    '/multipleAttachmentsPreview': attachmentPreviewPage,
  },
};

function ChosenPhoto({ name, options }: { name: string; options: CameraCaptureOptions }) {
  const [photo, setPhoto] = useState<Photo | null>(null);
  // When choosePhoto comes back with nothing, the photo chosen before stays.
  const choose = async () => setPhoto((await choosePhoto(options)) ?? photo);
  const check = async () => {
    // Without a photo the preview isn't opened and the answer is null. Of the answers, only
    // "delete" changes anything here; after any other the photo stays.
    const answer = photo && (await openPhotoPreview({ photo, compactActions: true }));
    if (answer?.action === 'delete') setPhoto(null);
  };
  return (
    <>
      <PrimaryButton label={name} onPressed={() => void choose()} />
      {photo && <img src={photo.url} alt={`${name}, ${photo.source}`} />}
      {photo && <SecondaryButton label={`Check ${name}`} onPressed={() => void check()} />}
    </>
  );
}

function Card() {
  const [photos, setPhotos] = useState<CardPhotos>({ front: null, back: null });
  // Only the front is required: with a back alone the error still shows, and it goes as soon as
  // there is a front.
  return (
    <CardPhotoTiles photos={photos} onChanged={setPhotos} errorText={photos.front ? null : 'The front is missing'} />
  );
}

function ChassisNumber() {
  const [number, setNumber] = useState('');
  // A scan without a result leaves the last number in place. A successful one returns to the field
  // as its initial text.
  return <ChassisNumberField initialText={number} onScanned={scanned => scanned && setNumber(scanned)} />;
}

function Attachments() {
  // The function form builds the samples once, not at each drawing. The position in the list
  // serves as the id, so the first picture gets 0 and the second 1.
  const [attachments, setAttachments] = useState(() =>
    vehiclePictures.map((file_url, id) => attachmentFromJson({ id, file_url })),
  );
  const add = (photo: Photo) =>
    setAttachments(all => [...all, { ...attachmentFromJson({ id: all.length }), attachment: photo }]);
  const remove = ({ id }: Attachment) => setAttachments(all => all.filter(attachment => attachment.id !== id));
  return (
    <>
      <AttachmentSection attachments={attachments} onPhoto={add} onDelete={remove} />
      <p>Photos: {attachments.map(({ id }) => id).join(', ')}</p>
    </>
  );
}
