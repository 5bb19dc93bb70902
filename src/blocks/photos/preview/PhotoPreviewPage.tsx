/*
 * Shows one photo and ends by handing a chosen action, together with the photo held at that
 * moment, back to whoever opened the page. The photo starts as the one in the route arguments and
 * is replaced when the cropper returns a new one, so each later step, from the picture check to
 * the closing, works on the held copy. Cropping takes over the whole view for a while, but the
 * state lives in the page and outlasts it.
 */
import { useState } from 'react';
import { type AttachmentType, ImagePickFrom, PreviewPageAction } from '#data/models/enumerations.ts';
import type { PreviewPageOptions, PreviewPageResult } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { usePhotoCheck } from '#ui/controls/pictures/usePhotoCheck.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { PhotoCropper } from './PhotoCropper.tsx';
import css from './PhotoPreviewPage.module.css';

export default page('/previewCameraImage', { view: PhotoPreviewPage });

/**
 * Other kinds, like a missing kind, fall back to the general title where the page is drawn.
 */
const titles: Partial<Record<AttachmentType, TextKey>> = {
  front: 'registrationCardFront',
  back: 'registrationCardBack',
};

/** Lets the user accept a photo, cropped or as it is, take another or delete it, and closes with what he has decided. */
function PhotoPreviewPage({ args: { photo: original, kind, compactActions } }: { args: PreviewPageOptions }) {
  const { text } = useTexts();
  const closePage = useClosePage();
  const [photo, setPhoto] = useState(original);
  const [isCropping, setCropping] = useState(false);
  const { isShowable, onError } = usePhotoCheck(photo.url);

  // This early return has to stay below all hooks, since React needs them called in the same order
  // on each render.
  if (isCropping) {
    // The cropper gets the original, not the held photo, so a second cropping starts from the full
    // picture and can widen the first.
    return (
      <PhotoCropper
        photo={original}
        onDone={cropped => {
          // Without a result the held photo stays, including one cropped earlier.
          if (cropped) setPhoto(cropped);
          setCropping(false);
        }}
      />
    );
  }
  // Retake and delete carry the photo along too, as the result has the same shape for each action.
  const closeWith = (action: PreviewPageAction) => {
    const result: PreviewPageResult = { action, photo };
    closePage(result);
  };
  // Retaking is offered by the source of the held photo, so a cropped one must carry its source
  // over to keep that button.
  const newPhotoActions = (
    <div className={css.actions}>
      <SecondaryButton label={text('resize')} enabled={isShowable} onPressed={() => setCropping(true)} />
      {photo.source === ImagePickFrom.camera && (
        <SecondaryButton label={text('btnRetake')} onPressed={() => closeWith(PreviewPageAction.retake)} />
      )}
      <PrimaryButton label={text('btnDone')} onPressed={() => closeWith(PreviewPageAction.done)} />
    </div>
  );
  return (
    <BrandScaffold
      title={text((kind && titles[kind]) ?? 'previewPhoto')}
      showBackButton
      uncappedBody
      body={
        isShowable ? (
          <img className={css.photo} src={photo.url} alt={text('previewPhoto')} draggable={false} onError={onError} />
        ) : (
          <ErrorMessageView message={text('photoUnreadable')} />
        )
      }
      bottomPanel={
        <BottomActionPanel
          isPlain
          content={compactActions ? <ExistingPhotoActions onAction={closeWith} /> : newPhotoActions}
        />
      }
    />
  );
}

function ExistingPhotoActions({ onAction }: { onAction: (action: PreviewPageAction) => void }) {
  const { text } = useTexts();
  // Only a truthy answer closes the page. After any other the user is back at the photo with
  // nothing changed.
  const askToDelete = async () => {
    const question = {
      title: text('deleteImage'),
      message: text('deleteImageQuestion'),
      proceedText: text('btnDelete'),
    };
    if (await showConfirmationDialog(question)) onAction(PreviewPageAction.delete);
  };
  return (
    <div className={css.iconBar}>
      <IconButton
        icon="assets/images/icons/manage_profile/ic_camera_new.svg"
        label={text('btnRetake')}
        onTap={() => onAction(PreviewPageAction.retake)}
      />
      <IconButton
        icon="assets/images/icons/manage_profile/ic_delete.svg"
        label={text('btnDelete')}
        onTap={() => void askToDelete()}
      />
    </div>
  );
}
