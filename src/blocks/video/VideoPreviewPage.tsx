/*
 * Shows a video before or after it has been accepted and closes with the user's decision. A new
 * video goes to the trimming view, whose finished clip becomes the result. One that isn't new is
 * played with the browser's controls and can be replaced or deleted. Either way the result goes
 * back to the opener through the navigation service.
 */
import { ImagePickFrom, PreviewPageAction } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { VideoPreviewArgs, VideoPreviewResult } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { TrimCubit } from './TrimCubit.ts';
import { TrimView } from './TrimView.tsx';
import { VideoFileView } from './VideoFileView.tsx';

export default page('/previewVideo', {
  holders: ({ video }: VideoPreviewArgs) => ({ trim: new TrimCubit(video) }),
  // Only trimming needs the length, so for other videos the cubit stays in its first state.
  start: ({ trim }, { isNew }) => void (isNew && trim.load()),
  view: VideoPreviewPage,
});

/** Closes with what the user has decided about a video. */
function VideoPreviewPage({ trim, args: { video, isNew, source } }: { trim: TrimCubit; args: VideoPreviewArgs }) {
  const { text } = useTexts();
  // Only the done action carries a file; retake and delete leave the next step to the opener.
  const closeWith = (result: VideoPreviewResult) => get(NavigationService).popIfPossible(result);
  if (isNew) {
    return (
      <TrimView trim={trim} video={video} onDone={clip => closeWith({ action: PreviewPageAction.done, video: clip })} />
    );
  }
  // The source changes just the label of the second button, replace for the gallery and retake
  // otherwise. Both close with the same retake action.
  return (
    <BrandScaffold
      title={text('previewVideoTitle')}
      showBackButton
      uncappedBody
      body={<VideoFileView video={video} controls />}
      bottomPanel={
        <BottomActionPanel
          secondaryText={text(source === ImagePickFrom.gallery ? 'replaceVideoTitle' : 'btnRetake')}
          onSecondary={() => closeWith({ action: PreviewPageAction.retake })}
          primaryText={text('btnDelete')}
          onPrimary={() => closeWith({ action: PreviewPageAction.delete })}
        />
      }
    />
  );
}
