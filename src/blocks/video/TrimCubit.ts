import { Cubit } from '#core/Cubit.ts';
import { type Clip, trimVideo, videoLength } from '#platform/videos.ts';
import { wholeOrFirst, withEdge } from './clip.ts';

export interface TrimState {
  /** In seconds; 0 until it is known. */
  length: number;
  clip: Clip;
  /** From 0 to 1 while the clip is being written. */
  progress: number | null;
}

/** Cuts a clip out of a video. */
export class TrimCubit extends Cubit<TrimState> {
  readonly #video: File;
  readonly #writing = new AbortController();

  constructor(video: File) {
    super({ length: 0, clip: { start: 0, end: 0 }, progress: null });
    this.#video = video;
  }

  async load(): Promise<void> {
    // Of what can't be read, the page says so itself.
    const length = await videoLength(this.#video).catch(() => 0);
    this.emit(this.copy({ length, clip: wholeOrFirst(length) }));
  }

  moveEdge(edge: keyof Clip, to: number): void {
    this.emit(this.copy({ clip: withEdge(this.state.clip, edge, to, this.state.length) }));
  }

  /** Answers the clip as a file of its own, or null when it can't be written. */
  async write(): Promise<File | null> {
    const onProgress = (progress: number) => this.emit(this.copy({ progress }));
    onProgress(0);
    try {
      return await trimVideo(this.#video, this.state.clip, { onProgress, signal: this.#writing.signal });
    } catch {
      return null;
    } finally {
      this.emit(this.copy({ progress: null }));
    }
  }

  override close(): void {
    this.#writing.abort();
    super.close();
  }
}
