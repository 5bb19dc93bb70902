import { Cubit } from '#core/Cubit.ts';
import { longestClip } from './clip.ts';

/** What most devices play comes first. */
const formats = ['video/mp4;codecs=avc1,mp4a.40.2', 'video/mp4', 'video/webm'];

/** Films what a camera sees. Its state is the number of seconds so far, or null while it rests. */
export class VideoRecorder extends Cubit<number | null> {
  #recorder: MediaRecorder | null = null;

  constructor() {
    super(null);
  }

  /** Answers the video once it is stopped, at the latest after a minute. */
  record(camera: MediaStream): Promise<File> {
    const recorder = new MediaRecorder(camera, { mimeType: formats.find(MediaRecorder.isTypeSupported) });
    const parts: Blob[] = [];
    this.#recorder = recorder;
    this.emit(0);
    const clock = setInterval(() => this.#count(), 1000);
    recorder.addEventListener('dataavailable', ({ data }) => parts.push(data));
    recorder.start();
    return new Promise(resolve => {
      recorder.addEventListener('stop', () => {
        clearInterval(clock);
        this.emit(null);
        const [, ending] = recorder.mimeType.match(/^video\/(\w+)/) ?? [];
        resolve(new File(parts, `${Date.now()}.${ending}`, { type: recorder.mimeType }));
      });
    });
  }

  stop = (): void => {
    if (this.#recorder?.state === 'recording') this.#recorder.stop();
  };

  override close(): void {
    this.stop();
    super.close();
  }

  #count(): void {
    const seconds = (this.state ?? 0) + 1;
    this.emit(seconds);
    if (seconds >= longestClip) this.stop();
  }
}
