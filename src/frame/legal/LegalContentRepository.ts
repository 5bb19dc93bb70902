import type { LegalType } from '#data/models/enumerations.ts';
import { type LegalContent, legalContentsFromJson } from '#data/models/legalContent.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';

export class LegalContentRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  /** The text in force, or null when there is none of this kind. */
  async fetchLegalContent(kind: LegalType): Promise<ApiResult<LegalContent | null>> {
    return this.#api.ask({
      method: 'GET',
      path: '/legal_contents',
      query: { kind },
      read: body => legalContentsFromJson(body)[0] ?? null,
      isForEverybody: true,
    });
  }
}
