/*
 * Draws moving squares on a canvas and encodes them in the browser as an MP4 file, for pages that
 * need a video.
 */
import { BufferTarget, CanvasSource, getFirstEncodableVideoCodec, Mp4OutputFormat, Output } from 'mediabunny';

/** A film made on the spot, faster than it plays. */
export async function drawFilm(seconds: number): Promise<File> {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
  const context = canvas.getContext('2d');
  const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
  const codec = (await getFirstEncodableVideoCodec(['avc', 'vp9'])) ?? 'avc';
  const film = new CanvasSource(canvas, { codec, bitrate: 500_000 });
  output.addVideoTrack(film);
  await output.start();
  // Ten frames a second: frame 3 starts at 0.3 s and lasts 0.1 s. The remainders keep the square
  // inside the canvas, as 599 + 40 is below 640 and 319 + 40 below 360.
  for (let frame = 0; frame < seconds * 10; frame++) {
    context?.fillRect((frame * 7) % 600, (frame * 3) % 320, 40, 40);
    await film.add(frame / 10, 1 / 10);
  }
  await output.finalize();
  return new File([output.target.buffer ?? ''], 'film.mp4', { type: 'video/mp4' });
}
