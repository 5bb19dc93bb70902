import { Cubit } from './Cubit.ts';

/** One handler for each event type: the compiler finds a missing or an unknown one. */
export type Handlers<Event extends { type: string }> = {
  [Type in Event['type']]: (event: Extract<Event, { type: Type }>) => void | Promise<void>;
};

/** A holder that is driven by events. Handlers start in the order of their events and then run side by side. */
export abstract class Bloc<Event extends { type: string }, State> extends Cubit<State> {
  protected abstract readonly on: Handlers<Event>;

  add(event: Event): void {
    queueMicrotask(() => {
      if (this.isClosed) return;
      const handle = this.on[event.type as Event['type']] as (event: Event) => void | Promise<void>;
      return handle(event);
    });
  }
}
