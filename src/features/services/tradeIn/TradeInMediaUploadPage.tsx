/*
 * Lets the user add, replace and remove the media of a trade-in, working on a bloc that starts
 * from the media in the route arguments. The angle tiles and the video card share that bloc and
 * send it their events. The opener learns the outcome in two ways: onDone gets the whole media
 * when the user finishes, and onPhotoDeleted is called by the bloc after each confirmed deletion.
 * Going back doesn't call onDone, so photos and a video added here don't reach the form.
 */
import { AttachmentRepository } from '#blocks/photos/attachments/AttachmentRepository.ts';
import { UploadActions } from '#blocks/photos/attachments/UploadActions.tsx';
import { pickVideo, pickVideoFrom } from '#blocks/video/pickVideo.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { PreviewPageAction } from '#data/models/enumerations.ts';
import type { PickedVideo } from '#data/models/photo.ts';
import { countOfMedia, TradeInImageUpload } from '#data/models/tradeIn.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { TradeInMediaArgs, VideoPreviewResult } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { ItemListView } from '#ui/controls/lists/ItemListView.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { ProgressLine } from '#ui/controls/ProgressLine.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useLeaveForm } from '#ui/pages/useLeaveForm.ts';
import { AngleTile } from './AngleTile.tsx';
import { TradeInAttachmentsBloc } from './TradeInAttachmentsBloc.ts';
import css from './TradeInMediaUploadPage.module.css';

export default page('/media_upload_page', {
  holders: (args: TradeInMediaArgs) => ({ attachments: new TradeInAttachmentsBloc(get(AttachmentRepository), args) }),
  view: TradeInMediaUploadPage,
});

interface AttachmentsProps {
  attachments: TradeInAttachmentsBloc;
}

/** Where the user shows his vehicle from all sides. */
function TradeInMediaUploadPage({ attachments, args }: AttachmentsProps & { args: TradeInMediaArgs }) {
  const { text } = useTexts();
  const { media, isRequesting, videoProgress } = useHolder(attachments);
  const close = useClosePage();
  useHolderListener(attachments, ({ message }) => showToastMessage(message ?? ''));
  const finish = () => {
    args.onDone(media);
    close();
  };
  // Tells whether leaving would lose something. Photos are compared by identity: untouched ones
  // are still the objects from the arguments, a retaken one is new. A deleted photo doesn't count,
  // because the opener has already been told. A changed or removed video counts, and so does one
  // still being compressed.
  const leave = useLeaveForm(() => {
    const { photos, video } = args.media;
    return media.photos.some(photo => !photos.includes(photo)) || media.video !== video || videoProgress !== null;
  });
  // The done button is disabled during compression because the media still holds the earlier
  // video, or none, until the new one is ready.
  return (
    <BrandScaffold
      title={text('uploadPhotos')}
      showBackButton
      onBack={leave}
      trailing={
        <PlainButton className={css.done} disabled={videoProgress !== null} onTap={finish}>
          {text('btnDone')} ({countOfMedia(media)})
        </PlainButton>
      }
      isLoading={isRequesting}
      scrollBody={
        <div className="column16">
          <RoundedBox padded>
            <ItemListView
              title={text('uploadPhotoTitle')}
              header={<p className={css.hint}>{text('clickEachAngle')}</p>}
              layout="grid"
              columns={3}
              spacing={8}
            >
              {Object.values(TradeInImageUpload).map(angle => (
                <AngleTile key={angle} angle={angle} attachments={attachments} />
              ))}
            </ItemListView>
          </RoundedBox>
          <VideoUpload attachments={attachments} />
        </div>
      }
    />
  );
}

function VideoUpload({ attachments }: AttachmentsProps) {
  const { text } = useTexts();
  const { media, videoProgress } = useHolder(attachments);
  const { video } = media;
  // Picking may end without a video; then no event is sent and the current one stays.
  const take = (picked: PickedVideo | undefined) =>
    picked && attachments.add({ type: 'TradeInVideoPickedEvent', video: picked });
  const upload = async () => {
    const question = { title: text('replaceVideoTitle'), message: text('replaceVideoMessage') };
    // The question is asked only when there is a video to lose; without one the picker opens
    // directly.
    if (!video || (await showConfirmationDialog(question))) take(await pickVideo());
  };
  const preview = async ({ file, source }: PickedVideo) => {
    const args = { video: file, source, isNew: false };
    const answer = await get(NavigationService).pushRoute<VideoPreviewResult>('/previewVideo', args);
    // Takes the new video from the same source as the old one and skips the question about
    // replacing, since the user has just asked for a retake. The old video stays if the new one
    // can't be made to fit.
    if (answer?.action === PreviewPageAction.retake) take(await pickVideoFrom(source));
    if (answer?.action === PreviewPageAction.delete) attachments.add({ type: 'TradeInVideoRemovedEvent' });
  };
  // The count is 0 or 1, as a trade-in holds a single video. The preview does nothing while there
  // is none.
  const actions = (
    <UploadActions
      count={video ? 1 : 0}
      onPreview={() => video && void preview(video)}
      onUpload={() => void upload()}
    />
  );
  // The progress line replaces the buttons, so no second video can be picked here while one is
  // being compressed. The comparison with null matters because progress starts at 0.
  return (
    <TitledCard
      title={text('uploadVideoTitle')}
      footer={videoProgress === null ? actions : <ProgressLine value={videoProgress} />}
    >
      <HtmlTextView html={text('uploadVideoDescriptionHTML')} className={css.hint} />
    </TitledCard>
  );
}
