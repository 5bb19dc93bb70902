import type { ConversionOptions, InputVideoTrack, StreamTargetChunk } from 'mediabunny';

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
export const trimVideo = (video: File, clip: Clip, writing: Writing): Promise<File> =>
  convert(video, writing, { trim: clip });

/** Writes a video anew in the best quality that stays below a size, in bytes. Answers null when none does. */
export async function compressVideo(video: File, mostBytes: number, writing: Writing): Promise<File | null> {
  const { QUALITY_LOW, QUALITY_MEDIUM } = await import('mediabunny');
  const settings = [
    { quality: QUALITY_MEDIUM },
    { quality: QUALITY_MEDIUM, longestSide: 960 },
    { quality: QUALITY_MEDIUM, longestSide: 640 },
    { quality: QUALITY_LOW, longestSide: 640 },
  ];
  for (const { quality, longestSide = Number.POSITIVE_INFINITY } of settings) {
    if (writing.signal.aborted) return null;
    const look = async (track: InputVideoTrack) => {
      const [width, height] = [await track.getDisplayWidth(), await track.getDisplayHeight()];
      const scale = Math.min(1, longestSide / Math.max(width, height));
      return { quality, frameRate: 30, width: even(width * scale), height: even(height * scale), fit: 'fill' } as const;
    };
    const smaller = await convert(video, writing, { video: look }, mostBytes).catch(() => null);
    if (smaller) return smaller;
  }
  return null;
}

/** Films are coded in pairs of lines. */
const even = (length: number): number => 2 * Math.round(length / 2);

type Conversions = Pick<ConversionOptions, 'trim' | 'video'>;

async function convert(
  video: File,
  { onProgress, signal }: Writing,
  changes: Conversions,
  mostBytes = Number.POSITIVE_INFINITY,
): Promise<File> {
  const { Conversion, input, Mp4OutputFormat, Output, StreamTarget } = await open(video);
  // The browser keeps what is long on the disk, and drops it once nobody needs it.
  let written = new Blob();
  const writable = new WritableStream<StreamTargetChunk>({
    write({ data, position }) {
      written = new Blob([written.slice(0, position), data, written.slice(position + data.length)]);
      if (written.size > mostBytes) void conversion.cancel();
    },
  });
  const output = new Output({ format: new Mp4OutputFormat(), target: new StreamTarget(writable, { chunked: true }) });
  const conversion = await Conversion.init({ input, output, showWarnings: false, ...changes });
  // It would write the sound alone.
  if (!conversion.utilizedTracks.some(track => track.isVideoTrack())) throw new Error('The picture cannot be read.');
  conversion.onProgress = onProgress;
  signal.addEventListener('abort', () => void conversion.cancel());
  await conversion.execute();
  if (written.size > mostBytes) throw new Error('The video is too large.');
  return new File([written], video.name.replace(/\.\w+$/, '.mp4'), { type: 'video/mp4' });
}

/** The library comes with the first video. */
async function open(video: Blob) {
  const library = await import('mediabunny');
  const { ALL_FORMATS, BlobSource, Input } = library;
  return { ...library, input: new Input({ formats: ALL_FORMATS, source: new BlobSource(video) }) };
}
