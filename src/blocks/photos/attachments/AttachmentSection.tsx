/*
 * Offers a button to add a photo and, once there are some, one to look through them. The
 * attachments belong to the parent: a chosen photo goes up through onPhoto, and the preview page
 * gets onDelete to call for each photo that it removes.
 */
import { choosePhoto } from '#blocks/photos/choosePhoto.ts';
import type { Attachment } from '#data/models/attachment.ts';
import { AttachmentType } from '#data/models/enumerations.ts';
import type { Photo } from '#data/models/photo.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { UploadActions } from './UploadActions.tsx';

interface AttachmentSectionProps {
  attachments: readonly Attachment[];
  /** Called with a new photo, which is to be uploaded. */
  onPhoto: (photo: Photo) => void;
  onDelete: (attachment: Attachment) => void;
}

/**
 * With four attachments one more can be added; from five on the upload button is disabled, while
 * the preview button stays usable for deleting some.
 */
const mostAttachments = 5;

/** Where the user adds photos to a request and looks at those that he has added. */
export function AttachmentSection({ attachments, onPhoto, onDelete }: AttachmentSectionProps) {
  const { text } = useTexts();
  const add = async () => {
    // Photos of this kind have no frame in frameOf, so the camera takes them whole.
    const photo = await choosePhoto({ kind: AttachmentType.attachments });
    if (photo) onPhoto(photo);
  };
  const preview = () => get(NavigationService).pushRoute('/multipleAttachmentsPreview', { attachments, onDelete });
  return (
    <div className="column8">
      <p className="text12">{text('uploadAttachmentMessage')}</p>
      <UploadActions
        count={attachments.length}
        onPreview={() => void preview()}
        onUpload={() => void add()}
        isFull={attachments.length >= mostAttachments}
      />
    </div>
  );
}
