import { Cubit } from '#core/Cubit.ts';

/** Whether the home page is covered, since the user waits for what he has tapped there. */
class HomeCover extends Cubit<boolean> {
  async during<Value>(request: Promise<Value>): Promise<Value> {
    this.emit(true);
    const result = await request;
    this.emit(false);
    return result;
  }
}

export const homeCover = new HomeCover(false);
