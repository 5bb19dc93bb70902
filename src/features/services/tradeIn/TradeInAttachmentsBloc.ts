/*
 * Keeps the photos and the video of one trade-in while they are edited, apart from the form that
 * opened the page. A picked photo enters the list only after its upload, with the id that the
 * backend gave it. A video is merely held, after compression if it is over the limit. A deletion
 * is reported through a callback as soon as the backend confirms it.
 */
import type { AttachmentRepository } from '#blocks/photos/attachments/AttachmentRepository.ts';
import { sendPhoto } from '#blocks/photos/attachments/sendPhoto.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { type Photo, type PickedVideo, photoOf } from '#data/models/photo.ts';
import type { TradeInImageUpload, TradeInMedia, TradeInPhoto } from '#data/models/tradeIn.ts';
import type { TradeInMediaArgs } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { compressVideo } from '#platform/videos.ts';

type TradeInAttachmentsEvent =
  | { type: 'TradeInPhotoPickedEvent'; angle: TradeInImageUpload; photo: Photo }
  | { type: 'TradeInPhotoDeletedEvent'; photo: TradeInPhoto }
  | { type: 'TradeInVideoPickedEvent'; video: PickedVideo }
  | { type: 'TradeInVideoRemovedEvent' };

interface TradeInAttachmentsState {
  readonly media: TradeInMedia;
  /** A photo is on its way to the backend, or out of it. */
  readonly isRequesting: boolean;
  /** From 0 to 1 while a video is made smaller. */
  readonly videoProgress: number | null;
  /** What has failed, for one emission. */
  readonly message: string | null;
}

/** The backend takes no larger video. */
const mostBytes = 40 * 1024 * 1024;

/** The photos and the video of a trade-in. Photos are uploaded at once; the video goes with the request. */
export class TradeInAttachmentsBloc extends Bloc<TradeInAttachmentsEvent, TradeInAttachmentsState> {
  protected override readonly oneShot = { message: null };
  readonly #attachments: AttachmentRepository;
  readonly #onPhotoDeleted: TradeInMediaArgs['onPhotoDeleted'];
  /**
   * Its signal goes to the video compression, which close() thereby tells to stop.
   */
  readonly #leaving = new AbortController();

  constructor(attachments: AttachmentRepository, { media, onPhotoDeleted }: TradeInMediaArgs) {
    super({ media, isRequesting: false, videoProgress: null, message: null });
    this.#attachments = attachments;
    this.#onPhotoDeleted = onPhotoDeleted;
  }

  override close(): void {
    this.#leaving.abort();
    super.close();
  }

  protected readonly on: Handlers<TradeInAttachmentsEvent> = {
    TradeInPhotoPickedEvent: async ({ angle, photo }) => {
      this.emit(this.copy({ isRequesting: true }));
      const sent = await sendPhoto(this.#attachments, photo, { attachable_type: 'TradeIn', category: angle });
      // Without an uploaded photo the list stays as it was, and no message is set here.
      if (!sent) return this.emit(this.copy({ isRequesting: false }));
      // The backend keeps the earlier photo: the user may still go back to it.
      const others = this.state.media.photos.filter(other => other.angle !== angle);
      // The new photo goes to the end: replacing the first of three makes it the third. The list
      // is read after the upload, so changes made meanwhile are kept.
      this.#change({ photos: [...others, { id: sent.id, angle, photo }] }, { isRequesting: false });
    },

    TradeInPhotoDeletedEvent: async ({ photo: { id } }) => {
      this.emit(this.copy({ isRequesting: true }));
      const result = await this.#attachments.deleteAttachment(id);
      // On failure the photo stays listed and the callback isn't called, so both sides still hold
      // an id that can be sent.
      if (!result.ok) return this.emit(this.copy({ isRequesting: false, message: result.failure.message }));
      // This runs even when the bloc was closed during the request; otherwise the form would go on
      // naming a photo that is deleted.
      this.#onPhotoDeleted(id);
      const photos = this.state.media.photos.filter(photo => photo.id !== id);
      this.#change({ photos }, { isRequesting: false });
    },

    TradeInVideoPickedEvent: async ({ video }) => {
      // A file of exactly 41,943,040 bytes is taken as it is; one byte more is compressed first.
      const fitting = video.file.size <= mostBytes ? video : await this.#compressed(video);
      const message = fitting ? null : text('videoTooLargeMessage');
      // The one before is better than none.
      this.#change({ video: fitting ?? this.state.media.video }, { videoProgress: null, message });
    },

    TradeInVideoRemovedEvent: () => this.#change({ video: null }),
  };

  /**
   * Null means that no smaller video came out; the handler then sets the message and keeps the
   * earlier video.
   */
  async #compressed({ file, source }: PickedVideo): Promise<PickedVideo | null> {
    const onProgress = (videoProgress: number) => this.emit(this.copy({ videoProgress }));
    // Zero already counts as progress, unlike null, so the page shows the progress line before the
    // first report arrives.
    onProgress(0);
    const smaller = await compressVideo(file, mostBytes, { onProgress, signal: this.#leaving.signal });
    return smaller && photoOf(smaller, source);
  }

  /**
   * Merges into the current media, so that a change of photos leaves the video alone and the other
   * way round.
   */
  #change(media: Partial<TradeInMedia>, changes: Partial<TradeInAttachmentsState> = {}): void {
    this.emit(this.copy({ ...changes, media: { ...this.state.media, ...media } }));
  }
}
