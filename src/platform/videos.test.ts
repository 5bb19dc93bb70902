/*
 * Builds a tiny MP4 in memory with a picture and a sound track, and expects compressVideo to
 * answer null rather than a film of sound alone.
 */
import {
  BufferTarget,
  EncodedAudioPacketSource,
  EncodedPacket,
  EncodedVideoPacketSource,
  Mp4OutputFormat,
  Output,
} from 'mediabunny';
import { expect, test } from 'vitest';
import { compressVideo } from './videos.ts';

test('of a film whose picture cannot be decoded not even the sound is written', async () => {
  const output = new Output({ format: new Mp4OutputFormat(), target: new BufferTarget() });
  const [picture, sound] = [new EncodedVideoPacketSource('vp9'), new EncodedAudioPacketSource('opus')];
  output.addVideoTrack(picture);
  output.addAudioTrack(sound);
  await output.start();
  // A hundred zero bytes are no real frame, but the container stores them undecoded, so both
  // tracks can share them.
  const packet = new EncodedPacket(new Uint8Array(100), 'key', 0, 1);
  await picture.add(packet, { decoderConfig: { codec: 'vp09.00.10.08', codedWidth: 640, codedHeight: 360 } });
  await sound.add(packet, { decoderConfig: { codec: 'opus', numberOfChannels: 1, sampleRate: 48_000 } });
  await output.finalize();
  const film = new File([output.target.buffer ?? ''], 'film.mp4');
  const writing = { onProgress: () => undefined, signal: new AbortController().signal };
  // The packets come to just 200 bytes, so the limit of 10,000 isn't what is tested here.
  expect(await compressVideo(film, 10_000, writing)).toBeNull();
});
