import { failure, success } from '#core/Result.ts';
import type { ContentPage } from '#data/models/contentPage.ts';
import type { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import type { ContentPageArgs } from '#frame/navigation/routeArgs.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';

/** Any content page of the backend, whatever it is about: by its id, unless the link to it has brought it along. */
export class ExtendedWarrantyCubit extends LoadingCubit<ContentPage> {
  constructor(repository: CustomerServicesRepository, { contentId, content }: ContentPageArgs) {
    super(async () => {
      if (contentId !== null) return repository.fetchContent(contentId);
      return content ? success(content) : failure({ kind: 'server', message: '', code: null });
    });
  }
}
