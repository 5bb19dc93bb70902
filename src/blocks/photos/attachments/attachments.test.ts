import { expect, test } from 'vitest';
import { failure } from '#core/Result.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { AttachmentRepository } from './AttachmentRepository.ts';

test.each([
  ['counts as deleted when only the answer is lost', 'unexpected', true],
  ['stays when the backend refuses', 'server', false],
])('a photo %s', async (_, kind, isDeleted) => {
  const api = { ask: async () => failure({ kind }) } as unknown as ApiClient;
  expect((await new AttachmentRepository(api).deleteAttachment(12)).ok).toBe(isDeleted);
});
