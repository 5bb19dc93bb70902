import { Cubit } from '#core/Cubit.ts';
import type { ContentPage } from '#data/models/contentPage.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import type { ContentPageArgs } from '#frame/navigation/routeArgs.ts';

interface ExtendedWarrantyState {
  readonly status: RequestStatus;
  readonly message: string | null;
  readonly content: ContentPage | null;
}

/** One content page of the backend, by its id unless the link to it has brought it along. */
export class ExtendedWarrantyCubit extends Cubit<ExtendedWarrantyState> {
  readonly #repository: CustomerServicesRepository;
  readonly #page: ContentPageArgs;

  constructor(repository: CustomerServicesRepository, page: ContentPageArgs) {
    super({ status: RequestStatus.notRequested, message: null, content: null });
    this.#repository = repository;
    this.#page = page;
  }

  load = async (): Promise<void> => {
    const { contentId, content = null } = this.#page;
    if (contentId === null) {
      const status = content ? RequestStatus.completedWithSuccess : RequestStatus.completedWithFailure;
      return this.emit(this.copy({ status, content }));
    }
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#repository.fetchContent(contentId);
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, content: result.value })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  };
}
