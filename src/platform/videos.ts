/** In seconds. */
export interface Clip {
  readonly start: number;
  readonly end: number;
}

export async function videoLength(video: Blob): Promise<number> {
  const { input } = await open(video);
  return input.computeDuration();
}

/** Pictures of the video, evenly spread over its whole length, as each is ready. */
export async function* videoStills(video: Blob, count: number, height: number): AsyncGenerator<HTMLCanvasElement> {
  const { CanvasSink, input } = await open(video);
  const track = await input.getPrimaryVideoTrack();
  if (!track) return;
  const length = await input.computeDuration();
  const moments = Array.from({ length: count }, (_, index) => ((index + 0.5) * length) / count);
  for await (const still of new CanvasSink(track, { height }).canvasesAtTimestamps(moments)) {
    if (still?.canvas instanceof HTMLCanvasElement) yield still.canvas;
  }
}

interface Writing {
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  signal: AbortSignal;
}

/** Writes a part of a video into a file of its own. */
export async function trimVideo(video: File, clip: Clip, { onProgress, signal }: Writing): Promise<File> {
  const { BufferTarget, Conversion, input, Mp4OutputFormat, Output } = await open(video);
  const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
  const conversion = await Conversion.init({ input, output, trim: clip });
  conversion.onProgress = onProgress;
  signal.addEventListener('abort', () => void conversion.cancel());
  await conversion.execute();
  const { buffer } = output.target;
  if (!buffer) throw new Error('The video was not written.');
  return new File([buffer], video.name.replace(/\.\w+$/, '.mp4'), { type: 'video/mp4' });
}

/** The library comes with the first video. */
async function open(video: Blob) {
  const library = await import('mediabunny');
  const { ALL_FORMATS, BlobSource, Input } = library;
  return { ...library, input: new Input({ formats: ALL_FORMATS, source: new BlobSource(video) }) };
}
