import { Cubit } from '#core/Cubit.ts';

/** Whether the home page or one of the store is covered, since the user waits for what he has tapped there. */
class PageCover extends Cubit<boolean> {
  async during<Value>(request: Promise<Value>): Promise<Value> {
    this.emit(true);
    const result = await request;
    this.emit(false);
    return result;
  }
}

export const pageCover = new PageCover(false);
