import { Cubit } from '#core/Cubit.ts';
import { Latest } from '#core/Latest.ts';
import { get } from './locator.ts';
import { NavigationService } from './navigation/NavigationService.ts';

/** Whether the page that the user sees is covered, since he waits for what he has tapped there. */
class PageCover extends Cubit<boolean> {
  readonly #waits = new Latest();

  async during<Value>(request: Promise<Value>): Promise<Value> {
    const isLatest = this.#waits.begin();
    const cover = (isCovered: boolean) => isLatest() && this.emit(isCovered);
    const navigation = get(NavigationService);
    const isStillHere = navigation.watchPlace();
    const stopFollowing = navigation.subscribe(() => cover(isStillHere()));
    cover(true);
    const result = await request;
    stopFollowing();
    cover(false);
    return result;
  }
}

export const pageCover = new PageCover(false);
