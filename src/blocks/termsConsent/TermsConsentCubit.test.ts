/*
 * Tests the consent holder against a replaced repository: when an untick becomes an error, and how
 * often a text or a message reaches the listeners.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { TermsConsentCubit, type TermsConsentState } from './TermsConsentCubit.ts';

const content: LegalContent = { description: '<p>Be kind.</p>', kind: 'terms', version: 3 };
const fetchLegalContent = vi.fn();

function consentWith(listener = (_: TermsConsentState) => {}) {
  const consent = new TermsConsentCubit({ fetchLegalContent } as unknown as LegalContentRepository);
  consent.subscribe(listener);
  return consent;
}

test('agreed to from the start; an untick is only told of when the request is to be sent', () => {
  const consent = consentWith();
  expect(consent.check()).toBe(true);
  consent.setAccepted(false);
  expect(consent.state.error).toBeNull();
  expect(consent.check()).toBe(false);
  expect(consent.state.error).toBe('acceptTermsValidationMessage');
  consent.setAccepted(true);
  expect(consent.state.error).toBeNull();
});

test('a text opens once for each time that it was asked for; without one, the user is told and can ask again', async () => {
  const seen: unknown[] = [];
  // Emissions with neither a text nor a message are skipped, so seen holds just the one-time
  // values, in order.
  const consent = consentWith(({ opened, message }) => (opened || message) && seen.push(opened?.content ?? message));
  fetchLegalContent
    .mockResolvedValueOnce(success(null))
    .mockResolvedValueOnce(failure({ kind: 'server', message: 'No connection.', code: null }))
    .mockResolvedValue(success(content));
  for (let time = 0; time < 3; time++) {
    // The second call finds isLoading true and returns without fetching. Three rounds therefore
    // use three answers: no text, a failure, then the content.
    await Promise.all([consent.openText('terms'), consent.openText('privacy_policy')]);
    // This further emission would put the last text or message into seen twice if the state still
    // carried it.
    consent.setAccepted(time > 0);
  }
  expect(seen).toEqual([expect.stringMatching(/unavailable/), 'No connection.', content]);
});
