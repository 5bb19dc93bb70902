/*
 * Tests the two trade-in blocs and the repository without a network. Plain objects and mock
 * functions take the place of the attachment repository and the API client, and the video module
 * is mocked, so a test decides what compression gives. Events take effect asynchronously, so the
 * tests let a microtask pass or wait for a condition before they read the state.
 */
import { expect, test, vi } from 'vitest';
import type { AttachmentRepository } from '#blocks/photos/attachments/AttachmentRepository.ts';
import { failure, success } from '#core/Result.ts';
import type { Photo } from '#data/models/photo.ts';
import type { TradeInMedia } from '#data/models/tradeIn.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { registerServices } from '#frame/registerServices.ts';
import { compressVideo } from '#platform/videos.ts';
import { TradeInAttachmentsBloc } from './TradeInAttachmentsBloc.ts';
import { TradeInFormBloc, tradeInRequestFields } from './TradeInFormBloc.ts';
import { TradeInRepository } from './TradeInRepository.ts';

// Vitest lifts this above the imports, so the bloc gets the mocked compressVideo too. With no
// factory given, the mock returns undefined until a test sets a result.
vi.mock('#platform/videos.ts');
registerServices();

/**
 * The file is an object with nothing but a size, so a film of 40 MB costs no memory. The same
 * shape serves as a picked video.
 */
const photo = (url: string, size = 1): Photo => ({ url, source: 'camera', file: { size } as File });

/**
 * The repository can be an empty object because no test submits a form made here.
 */
function newForm() {
  const analytics = { executeEvent: () => undefined } as unknown as AnalyticsService;
  return new TradeInFormBloc({} as TradeInRepository, analytics, null);
}

test.each([
  ['', 'mileageEmptyErrorMessage'],
  ['00', 'mileageTradeInErrorMessage'],
  ['1', null],
])('a mileage of "%s" has the fault %s', async (mileage, fault) => {
  const form = newForm();
  form.add({ type: 'TradeInMileageChangedEvent', mileage });
  await Promise.resolve();
  // False even for a mileage of "1", because model and showroom are still missing. The fault in
  // the next line is what tells the three cases apart.
  expect(form.check()).toBe(false);
  expect(form.state.faults.mileage).toBe(fault);
});

test('the request names the photos that are left, as text, and no vehicle when there is none', async () => {
  const form = newForm();
  const photos = [12, 15].map(id => ({ id, angle: 'dashboard' as const, photo: photo(`blob:${id}`) }));
  form.add({ type: 'TradeInMediaChangedEvent', media: { photos, video: null } });
  await Promise.resolve();
  // No vehicle was given to the form, hence the undefined car_id. The ids are compared as one
  // string, including the space after the comma.
  expect(tradeInRequestFields(form.state)).toMatchObject({ attachment_ids: '[12, 15]', car_id: undefined });
  form.add({ type: 'TradeInPhotoDeletedEvent', id: 12 });
  form.add({ type: 'TradeInPhotoDeletedEvent', id: 15 });
  await Promise.resolve();
  expect(tradeInRequestFields(form.state)).toMatchObject({ attachment_ids: '[]' });
});

/**
 * Each call starts counting ids at 1, so an id tells which upload of the test it came from. The
 * delete mock is typed as unknown so that a test can make it answer with a failure.
 */
function mediaOf(media: TradeInMedia = { photos: [], video: null }) {
  let id = 1;
  const repository = {
    uploadAttachment: vi.fn(async () => success({ id: id++ })),
    deleteAttachment: vi.fn(async (_: number) => success(undefined) as unknown),
  };
  const onPhotoDeleted = vi.fn();
  const args = { media, onDone: () => undefined, onPhotoDeleted };
  return {
    ...{ repository, onPhotoDeleted },
    attachments: new TradeInAttachmentsBloc(repository as unknown as AttachmentRepository, args),
  };
}

test('a second photo of a side takes the place of the first, which the backend keeps', async () => {
  const { attachments, repository, onPhotoDeleted } = mediaOf();
  for (const url of ['blob:1', 'blob:2']) {
    attachments.add({ type: 'TradeInPhotoPickedEvent', angle: 'dashboard', photo: photo(url) });
    // Waits until each photo is in the state before adding the next, so the uploads can't overlap
    // and the second one surely gets id 2.
    await vi.waitFor(() => expect(attachments.state.media.photos[0]?.photo.url).toBe(url));
  }
  expect(attachments.state.media.photos).toMatchObject([{ id: 2 }]);
  expect(repository.deleteAttachment).not.toHaveBeenCalled();

  const [last] = attachments.state.media.photos as [never];
  repository.deleteAttachment.mockResolvedValueOnce(failure({ kind: 'server', message: 'No', code: null }));
  attachments.add({ type: 'TradeInPhotoDeletedEvent', photo: last });
  await vi.waitFor(() => expect(attachments.state.message).toBe('No'));
  expect(attachments.state.media.photos).toHaveLength(1);

  // The user may be gone before the answer is there.
  attachments.add({ type: 'TradeInPhotoDeletedEvent', photo: last });
  // Lets the handler start its request before the bloc is closed. The callback must still come
  // with id 2, or the form would keep a deleted photo.
  await Promise.resolve();
  attachments.close();
  await vi.waitFor(() => expect(onPhotoDeleted).toHaveBeenCalledWith(2));
});

test('only a large video is made smaller; where that fails, what was there stays', async () => {
  const photos = [{ id: 1, angle: 'dashboard' as const, photo: photo('blob:1') }];
  const { attachments } = mediaOf({ photos, video: null });
  const mostBytes = 40 * 1024 * 1024;
  // Exactly at the limit, which must still pass without compression; the next video is one byte
  // larger.
  attachments.add({ type: 'TradeInVideoPickedEvent', video: photo('blob:film', mostBytes) });
  await vi.waitFor(() => expect(attachments.state.media.video?.url).toBe('blob:film'));
  expect(compressVideo).not.toHaveBeenCalled();

  // Null stands for a compression that yields nothing small enough. The earlier film and the
  // photos have to survive it, and the progress has to return to null.
  vi.mocked(compressVideo).mockResolvedValue(null);
  attachments.add({ type: 'TradeInVideoPickedEvent', video: photo('blob:long', mostBytes + 1) });
  await vi.waitFor(() => expect(attachments.state.message).toContain('too large'));
  expect(attachments.state).toMatchObject({ media: { photos, video: { url: 'blob:film' } }, videoProgress: null });
});

// Only the last extension is cut, so the dots of a date survive. Then each bracket becomes an
// underscore: "my video (1).mov" turns into "my video (1)", then "my video _1_", and finally gets
// .mp4. A name without a dot just gets the ending.
test.each([
  ['my video (1).mov', 'my video _1_.mp4'],
  ['2026.05.01.WEBM', '2026.05.01.mp4'],
  ['film', 'film.mp4'],
])('the backend gets the film %s as %s', async (name, sentName) => {
  const ask = vi.fn();
  await new TradeInRepository({ ask } as unknown as ApiClient).submitTradeIn({}, new File(['film'], name), undefined);
  // The mocked ask sends nothing, so the form is read from the request object that it was called
  // with.
  const video = ask.mock.lastCall?.[0].body.get('video');
  expect(video).toMatchObject({ name: sentName, type: 'video/mp4' });
  expect(await video.text()).toBe('film');
});
