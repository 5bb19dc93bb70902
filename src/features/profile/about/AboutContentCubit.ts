import { type AboutContent, aboutContentFromJson } from '#data/models/appContent.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';
import { withQuery } from '#frame/network/requests.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** What the backend tells about the app, in the second brand for the family that the user drives or likes. */
export class AboutContentCubit extends LoadingCubit<AboutContent> {
  constructor(api: ApiClient, user: UserDataCubit) {
    super(() => {
      const { currentCar, model } = user.state.user;
      const family_id = isVesmarBrand ? null : (currentCar?.model?.family_id ?? model?.family_id ?? null);
      // The backend knows one text for all phones.
      return api.ask(withQuery('GET', '/About/', { family_id, platform: 'android' }, aboutContentFromJson));
    });
  }
}
