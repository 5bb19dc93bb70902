import { success } from '#core/Result.ts';
import { type Attachment, attachmentFromJson } from '#data/models/attachment.ts';
import type { Photo } from '#data/models/photo.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';

/** For what a photo is sent before the request itself. */
export interface AttachmentPurpose {
  attachable_type: 'Service' | 'TradeIn';
  /** What it shows, or the service that it is about. */
  category: string;
}

/** The photos of requests, each of which names its own by their ids. */
export class AttachmentRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  uploadAttachment(photo: Photo, { category, attachable_type }: AttachmentPurpose) {
    const body = new FormData();
    // The backend takes files of this name only.
    body.append('file', photo.file, 'image_0.jpg');
    const read = (reply: unknown): Attachment => ({ ...attachmentFromJson(reply), attachment: photo });
    return this.#api.ask({ ...withQuery('POST', '/attachments', { category, attachable_type }, read), body });
  }

  /**
   * When the answer is lost, the photo counts as deleted: no request will name it any more. So does one that is gone, as
   * for an iPhone that has sent the request twice by itself.
   */
  async deleteAttachment(id: number): Promise<ApiResult<undefined>> {
    const result = await this.#api.ask(withQuery('DELETE', `/attachments/${id}`, {}, ignoreReply));
    if (result.ok) return result;
    const { failure } = result;
    const isGone = failure.kind === 'server' && failure.status === 404;
    return isGone || mayHaveBeenDone(failure) ? success(undefined) : result;
  }
}
