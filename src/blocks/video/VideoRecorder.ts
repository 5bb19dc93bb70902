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

  /** Answers the video once it is stopped, at the latest after a minute. Fails when nothing can be filmed. */
  record(camera: MediaStream): Promise<File> {
    return new Promise((resolve, reject) => {
      const recorder = new MediaRecorder(camera, { mimeType: formats.find(MediaRecorder.isTypeSupported) });
      const parts: Blob[] = [];
      let clock: number | undefined;
      const end = () => {
        clearInterval(clock);
        this.emit(null);
      };
      recorder.addEventListener('start', () => {
        clock = window.setInterval(() => this.#count(), 1000);
      });
      recorder.addEventListener('dataavailable', ({ data }) => parts.push(data));
      recorder.addEventListener('error', () => {
        // Once it runs, it stops after a fault and hands over what it has.
        if (clock) return;
        end();
        reject(new Error('The recorder does not start.'));
      });
      recorder.addEventListener('stop', () => {
        end();
        const [, ending] = recorder.mimeType.match(/^video\/(\w+)/) ?? [];
        const film = new File(parts, `${Date.now()}.${ending}`, { type: recorder.mimeType });
        if (film.size) resolve(film);
        else reject(new Error('The film is empty.'));
      });
      recorder.start();
      this.#recorder = recorder;
      this.emit(0);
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
