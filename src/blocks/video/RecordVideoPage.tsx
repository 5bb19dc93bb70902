/*
 * Films with the device's camera and closes with the finished file. The camera holder supplies the
 * stream, the recorder holder turns it into a file and counts the seconds, and the view takes its
 * recording state from that count. A tap on the shutter starts or stops the filming, but the file
 * arrives through the promise of the recorder's record method, so it makes no difference whether
 * the user or the time limit ended it. A file chosen from the device leaves by the same way.
 */
import { useRef } from 'react';
import { CameraCubit } from '#blocks/camera/CameraCubit.ts';
import { CameraStage } from '#blocks/camera/CameraStage.tsx';
import { useHolder } from '#core/useHolder.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { chooseFile } from '#platform/chooseFile.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useTapShield } from '#ui/pages/useTapShield.ts';
import { longestClip, timeText } from './clip.ts';
import css from './RecordVideoPage.module.css';
import { VideoRecorder } from './VideoRecorder.ts';

export default page('/recordVideo', {
  holders: () => ({ camera: new CameraCubit({ withSound: true }), recorder: new VideoRecorder() }),
  start: ({ camera }) => void camera.start(),
  view: RecordVideoPage,
});

/** Films for a minute at most and closes with the video. */
function RecordVideoPage({ camera, recorder }: { camera: CameraCubit; recorder: VideoRecorder }) {
  const { spoken, text } = useTexts();
  const seconds = useHolder(recorder);
  const preview = useRef<HTMLVideoElement>(null);
  // Compared with null because the count starts at 0, which already means that the camera is being
  // filmed.
  const isRecording = seconds !== null;
  useTapShield(isRecording);
  const closePage = useClosePage();
  const closeWith = (video?: File) => {
    // Without a file the page stays open, so the user can still film or choose another.
    if (video) closePage(video);
  };
  const record = () => {
    const { stream } = camera.state;
    // A failure that comes after the recorder was closed shows no message.
    const explain = () => !recorder.isClosed && showToastMessage(text('somethingWentWrong'));
    if (stream) recorder.record(stream).then(closeWith, explain);
  };
  // The timer cuts the hours off the text: 60 seconds give 00:01:00, of which 01:00 is shown.
  return (
    <CameraStage
      camera={camera}
      preview={preview}
      isBusy={isRecording}
      shutter={{
        label: spoken(isRecording ? 'stopRecording' : 'startRecording'),
        sign: <span className={css.sign} data-recording={isRecording} />,
        onTap: isRecording ? recorder.stop : record,
      }}
      unavailableText={spoken('filmingUnavailable')}
      onChooseFile={async () => closeWith(await chooseFile('video/*'))}
    >
      <p className={css.time} role="timer">
        <bdi dir="ltr">
          {timeText(seconds ?? 0).slice(3)} / {timeText(longestClip).slice(3)}
        </bdi>
      </p>
    </CameraStage>
  );
}
