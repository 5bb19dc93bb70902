/*
 * Checks how failures of the two attachment requests are judged, with stubs in place of the
 * network: which failed deletions still count as done, and when a failed upload ends without
 * asking the user.
 */
import { expect, test, vi } from 'vitest';
import { failure } from '#core/Result.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { AttachmentRepository } from './AttachmentRepository.ts';
import { sendPhoto } from './sendPhoto.ts';

// sendPhoto asks the NavigationService for the current place before it uploads, so it must be
// registered even though no page is opened here.
registerSingle(NavigationService, () => new NavigationService());

test.each([
  ['counts as deleted when only the answer is lost', { kind: 'unexpected' }, true],
  ['counts as deleted when it is gone', { kind: 'server', status: 404 }, true],
  ['stays when the backend refuses', { kind: 'server', status: 422 }, false],
])('a photo %s', async (_, refusal, isDeleted) => {
  // Stubbing ask alone is enough, as deleteAttachment uses nothing else of the client.
  const api = { ask: async () => failure(refusal) } as unknown as ApiClient;
  expect((await new AttachmentRepository(api).deleteAttachment(12)).ok).toBe(isDeleted);
});

test('a photo whose session ends on its way is not offered to be sent again', async () => {
  const uploadAttachment = vi.fn(async () => failure({ message: '' }));
  expect(await sendPhoto({ uploadAttachment } as never, {} as never, {} as never)).toBeNull();
  // Null is also the answer when the user declines to try again, so this makes sure that no dialog
  // was put up.
  expect(modals.state).toEqual([]);
});
