import type { Attachment } from '#data/models/attachment.ts';
import type { Photo } from '#data/models/photo.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import type { AttachmentPurpose, AttachmentRepository } from './AttachmentRepository.ts';

/** Uploads a photo. When that fails, the user can have the same one sent again in place of taking a new one. */
export async function sendPhoto(
  attachments: AttachmentRepository,
  photo: Photo,
  purpose: AttachmentPurpose,
): Promise<Attachment | null> {
  const isStillHere = get(NavigationService).watchPlace();
  const result = await attachments.uploadAttachment(photo, purpose);
  if (result.ok) return result.value;
  const { message } = result.failure;
  // The session has ended, and with it what the photo was for.
  if (!message) return null;
  const sendsAgain = isStillHere()
    ? await showConfirmationDialog({ message, proceedText: text('tryAgain') })
    : showToastMessage(message);
  return sendsAgain ? sendPhoto(attachments, photo, purpose) : null;
}
