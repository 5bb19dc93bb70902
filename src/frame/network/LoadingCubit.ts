import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { ApiResult } from './guardedApiCall.ts';

interface LoadingState<Content> {
  /** Null until it is there. */
  readonly content: Content | null;
  readonly status: RequestStatus;
  /** Why it can't be loaded. */
  readonly message: string | null;
}

/** What the backend answers to one request, for a page that only shows it. */
export class LoadingCubit<Content> extends Cubit<LoadingState<Content>> {
  readonly #request: () => Promise<ApiResult<Content>>;

  constructor(request: () => Promise<ApiResult<Content>>) {
    super({ content: null, status: RequestStatus.notRequested, message: null });
    this.#request = request;
  }

  load = async (): Promise<void> => {
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#request();
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, content: result.value, message: null })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  };
}
