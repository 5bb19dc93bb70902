/*
 * Pages through the attachments that the opener passed as route arguments and deletes the one on
 * show. The list on screen belongs to an AttachmentListCubit made for this page; swiping, the dots
 * and the delete button all go through it, and the view redraws from its state. A deletion takes
 * effect in that list first and is then reported through args.onDelete, so the opener does the
 * actual work. When the list runs empty, a listener closes the page.
 */
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import type { Attachment } from '#data/models/attachment.ts';
import type { AttachmentPreviewArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { PageDots } from '#ui/controls/PageDots.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { usePhotoCheck } from '#ui/controls/pictures/usePhotoCheck.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useTapShield } from '#ui/pages/useTapShield.ts';
import { AttachmentListCubit } from './AttachmentListCubit.ts';
import css from './AttachmentPreviewPage.module.css';

export default page('/multipleAttachmentsPreview', {
  // The cubit starts from the attachments as they were at opening. What the opener does to its own
  // list later does not reach this page.
  holders: ({ attachments }: AttachmentPreviewArgs) => ({ list: new AttachmentListCubit(attachments) }),
  view: AttachmentPreviewPage,
});

/** Shows the photos of a request one at a time and lets the user delete them. It closes with the last one. */
function AttachmentPreviewPage({ list, args }: { list: AttachmentListCubit; args: AttachmentPreviewArgs }) {
  const { text } = useTexts();
  const closePage = useClosePage();
  const { attachments, index } = useHolder(list);
  // A length of 0 is falsy and lets closePage run; with one or more left, the expression stops at
  // the length.
  useHolderListener(list, state => state.attachments.length || closePage());
  useTapShield(attachments.length);
  const remove = () => {
    // The picture goes at once, whatever the opener still has to do. With three photos and the
    // third on show, index 2 is removed and index 1 comes up; at index 0 the index stays, so the
    // next photo moves into its place.
    const removed = list.remove();
    // On a list that is already empty, remove answers undefined, so a further tap on delete
    // reports nothing.
    if (removed) args.onDelete(removed);
  };
  const showAt = (next: number) => list.show(next);
  return (
    <BrandScaffold
      title={text('preview')}
      showBackButton
      uncappedBody
      topInset={0}
      sideInset={0}
      body={
        <div className={css.preview}>
          <div className={css.pictures}>
            <Carousel label={text('photos')} currentIndex={index} onIndexChanged={showAt} hideDots>
              {attachments.map(attachment => (
                <AttachmentPicture key={attachment.id} attachment={attachment} />
              ))}
            </Carousel>
          </div>
          <div className={css.bar}>
            {attachments.length > 1 && (
              <PageDots
                label={text('photos')}
                count={attachments.length}
                currentIndex={index}
                onIndexChanged={showAt}
                activeColor="var(--on-dark)"
                inactiveColor="rgb(255 255 255 / 50%)"
              />
            )}
            <div className={css.actions}>
              <IconButton
                icon="assets/images/icons/manage_profile/ic_delete.svg"
                label={text('btnDelete')}
                color="var(--on-dark)"
                onTap={remove}
              />
            </div>
          </div>
        </div>
      }
    />
  );
}

/**
 * An attachment uploaded from this device carries its local photo, which is shown directly. One
 * without it is drawn from file_url.
 */
function AttachmentPicture({ attachment: { attachment: photo, file_url } }: { attachment: Attachment }) {
  const { text } = useTexts();
  // Called even when there is no photo, since hooks must run in the same order on every render.
  const { isShowable, onError } = usePhotoCheck(photo?.url);
  if (photo && !isShowable) return <ErrorMessageView message={text('photoUnreadable')} />;
  return photo ? (
    <img className={css.picture} src={photo.url} alt={text('previewPhoto')} draggable={false} onError={onError} />
  ) : (
    <NetworkSvgImage className={css.picture} url={file_url} fit="contain" label={text('previewPhoto')} />
  );
}
