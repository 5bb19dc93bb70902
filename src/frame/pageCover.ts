import { Cubit } from '#core/Cubit.ts';

/** Whether home, the contact centre or a page of the store is covered: the user waits for what he has tapped there. */
class PageCover extends Cubit<boolean> {
  async during<Value>(request: Promise<Value>): Promise<Value> {
    this.emit(true);
    const result = await request;
    this.emit(false);
    return result;
  }
}

export const pageCover = new PageCover(false);
