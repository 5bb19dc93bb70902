/*
 * Checks the order and number of emissions through a small counter driven both by events and by
 * direct calls.
 */
import { expect, test } from 'vitest';
import { Bloc, type Handlers } from './Bloc.ts';

type Event = { type: 'Added'; by: number } | { type: 'Asked' };

class Counter extends Bloc<Event, { count: number; message: string | null }> {
  protected override readonly oneShot = { message: null };
  protected readonly on: Handlers<Event> = {
    Added: ({ by }) => this.emit(this.copy({ count: this.state.count + by })),
    Asked: () => this.announce(),
  };

  announce() {
    this.emit(this.copy({ message: 'now' }));
    // A copy without changes still lowers message to null, so this emits unless a listener has
    // already lowered it.
    this.emit(this.copy({}));
  }

  double() {
    this.emit(this.copy({ count: this.state.count * 2 }));
  }
}

const counter = () => new Counter({ count: 0, message: null });

test('every listener hears each emission once and in order, also what a listener emits', () => {
  const holder = new Counter({ count: 1, message: null });
  const heard: string[] = [];
  holder.subscribe(({ count, message }) => {
    heard.push(`a${count}${message ?? ''}`);
    if (message) holder.double();
  });
  holder.subscribe(({ count, message }) => heard.push(`b${count}${message ?? ''}`));
  holder.announce();
  // The first listener doubles 1 to 2 while "now" is being delivered, so that state waits until
  // the second has heard "now". The last emission of announce then equals the current state and is
  // dropped.
  expect(heard).toEqual(['a1now', 'b1now', 'a2', 'b2']);
});

test('an equal state and anything after closing are not emitted', async () => {
  const holder = counter();
  let heard = 0;
  holder.subscribe(() => heard++);
  holder.add({ type: 'Added', by: 0 });
  // Handlers run in microtasks, which are done before setImmediate calls back.
  await new Promise(setImmediate);
  holder.close();
  holder.add({ type: 'Added', by: 1 });
  await new Promise(setImmediate);
  expect([heard, holder.state.count]).toEqual([0, 0]);
});
