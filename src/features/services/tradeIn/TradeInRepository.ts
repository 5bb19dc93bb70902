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

/** The backend knows every film as an MP4. */
function formOf(video: File): FormData {
  const form = new FormData();
  const name = video.name.replace(/\.[^.]*$/, '').replace(/[^\w\s.-]/g, '_');
  // The film itself stays on the disk until it is sent, piece by piece.
  form.append('video', new Blob([video], { type: 'video/mp4' }), `${name}.mp4`);
  return form;
}
