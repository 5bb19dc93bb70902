import { failure, success } from '#core/Result.ts';
import { type LocaleTexts, localeTextsFromJson } from '#data/models/appContent.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { DownloadedTexts } from '#l10n/texts.ts';

const key = 'dynamic_localization';

/** The backend may write a language in capitals or with a region. */
const languageOf = (locale: string) => locale.toLowerCase().split(/[-_]/)[0];

/** The texts that the backend wants said otherwise, a set for each language. */
export class AppContentLocaleLoader {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  async fetchDynamicTexts(): Promise<ApiResult<LocaleTexts[]>> {
    const result = await this.#api.ask({
      method: 'GET',
      path: '/localization',
      query: { locale: null },
      read: body => body,
      isForEverybody: true,
    });
    if (!result.ok) return result;
    const sets = result.value;
    if (typeof sets !== 'object' || sets === null || Array.isArray(sets)) {
      return failure({ kind: 'server', message: 'Unexpected response type.', code: null });
    }
    return success(Object.entries(sets).flatMap(([locale, data]) => this.#readSet(locale, data)));
  }

  /** Answers whether the device has kept them. */
  storeDynamicTexts(sets: readonly LocaleTexts[]): Promise<boolean> {
    return preferences.set(
      key,
      sets.map(set => JSON.stringify(set)),
    );
  }

  /** The stored texts of a language; of several sets the last one wins. */
  textsOf(language: string): DownloadedTexts | null {
    return this.#readStored(locale => languageOf(locale) === language).at(-1)?.data ?? null;
  }

  /** A set arrives as JSON inside a JSON text. A language whose set can't be read keeps its earlier one. */
  #readSet(locale: string, data: unknown): LocaleTexts[] {
    try {
      return [localeTextsFromJson({ locale, data: JSON.parse(String(data)) })];
    } catch {
      return this.#readStored(stored => stored === locale);
    }
  }

  /** The sets are large: only the wanted ones are decoded. */
  #readStored(isWanted: (locale: string) => boolean): LocaleTexts[] {
    const wanted = preferences.texts(key).filter(set => isWanted(set.match(/^{"locale":"([^"]*)"/)?.[1] ?? ''));
    return wanted.flatMap(set => {
      try {
        return [localeTextsFromJson(JSON.parse(set))];
      } catch {
        return [];
      }
    });
  }
}
