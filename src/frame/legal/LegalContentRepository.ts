import { LegalType } from '#data/models/enumerations.ts';
import { type LegalContent, legalContentsFromJson } from '#data/models/legalContent.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';

export class LegalContentRepository {
  readonly #api: ApiClient;
  readonly #countryId: () => Promise<number>;

  constructor(api: ApiClient, countryId: () => Promise<number>) {
    this.#api = api;
    this.#countryId = countryId;
  }

  /** The text in force, or null when there is none of this kind. Each country's store takes goods back its own way. */
  async fetchLegalContent(kind: LegalType): Promise<ApiResult<LegalContent | null>> {
    const country_id = kind === LegalType.returnPolicy ? await this.#countryId() : null;
    return this.#api.ask({
      method: 'GET',
      path: '/legal_contents',
      query: { kind, country_id },
      read: body => {
        const [content] = legalContentsFromJson(body);
        // One that isn't translated yet says nothing.
        return content?.description ? content : null;
      },
      isForEverybody: true,
    });
  }
}
