import type { ApiClient } from '#frame/network/ApiClient.ts';
import { ignoreReply, withQuery } from '#frame/network/requests.ts';
import type { HttpRequest, Query } from '#platform/http.ts';

export class TradeInRepository {
  readonly #api: ApiClient;

  constructor(api: ApiClient) {
    this.#api = api;
  }

  submitTradeIn = (request: Query, video: File | null, onProgress: HttpRequest['onProgress']) =>
    this.#api.ask({
      ...withQuery('POST', '/trade_ins', request, ignoreReply),
      body: video && formOf(video),
      onProgress,
    });
}

function formOf(video: File): FormData {
  const form = new FormData();
  const ending = video.name.split('.').at(-1)?.toLowerCase() ?? '';
  // The film itself stays on the disk until it is sent, piece by piece.
  const part = new Blob([video], { type: typesByEnding[ending] ?? 'video/mp4' });
  form.append('video', part, video.name.replace(/[^\w\s.-]/g, '_'));
  return form;
}

const typesByEnding: Partial<Record<string, string>> = { mov: 'video/quicktime', webm: 'video/webm' };
