import { flushSync } from 'react-dom';

interface Place {
  readonly x: number;
  readonly y: number;
}

interface Held extends Place {
  readonly item: HTMLElement;
  readonly pointerId: number;
  readonly from: number;
  to: number;
}

/** How far a mouse goes before it takes an item along, in pixels, and how long a finger rests on it, in milliseconds. */
const start = { distance: 6, rest: 350 };

/**
 * Lets the user take an item to another place in its list: by mouse, by a finger that has rested on it, or with Shift
 * and the arrow keys. `onMoved` changes the list at once. Answers how to end it.
 */
export function arrangeList(list: HTMLElement, onMoved: (from: number, to: number) => void): () => void {
  let held: Held | null = null;
  /** Where the items stood when one was lifted; null until then. */
  let places: readonly Place[] | null = null;
  let resting: ReturnType<typeof setTimeout> | undefined;
  let hasDragged = false;

  const items = () => [...list.children] as HTMLElement[];
  const indexOf = (target: EventTarget | null) => items().findIndex(item => item.contains(target as Node));

  const hold = ({ target, isPrimary, button, pointerType, pointerId, clientX: x, clientY: y }: PointerEvent) => {
    const from = indexOf(target);
    const item = items()[from];
    hasDragged = false;
    if (!item || !isPrimary || button !== 0) return;
    held = { item, pointerId, x, y, from, to: from };
    if (pointerType !== 'mouse') resting = setTimeout(lift, start.rest);
  };

  const lift = () => {
    if (!held) return;
    hasDragged = true;
    places = items().map(centreOf);
    held.item.dataset.lifted = '';
    list.setPointerCapture(held.pointerId);
  };

  const carry = ({ clientX, clientY, pointerType }: PointerEvent) => {
    if (!held) return;
    const way = { x: clientX - held.x, y: clientY - held.y };
    if (!places && Math.hypot(way.x, way.y) < start.distance) return;
    // A finger that moves on at once wants to scroll.
    if (!places && pointerType !== 'mouse') return letGo();
    if (!places) lift();
    if (places) makeRoom(items(), places, held, way);
  };

  const drop = () => {
    if (held && places) move(held.from, held.to);
    letGo();
  };

  const putBack = () => {
    if (held && places) move(held.from, held.from);
    letGo();
  };

  const letGo = () => {
    clearTimeout(resting);
    held = null;
    places = null;
  };

  const move = (from: number, to: number) => {
    const before = new Map(items().map(item => [item, centreOf(item)]));
    if (from !== to) flushSync(() => onMoved(from, to));
    glideFrom(before);
  };

  const moveByKey = (event: KeyboardEvent) => {
    const from = indexOf(event.target);
    const isRightToLeft = getComputedStyle(list).direction === 'rtl';
    const to = event.shiftKey ? neighbour(items().map(centreOf), from, event.key, isRightToLeft) : -1;
    if (to < 0) return;
    event.preventDefault();
    move(from, to);
    // Its button may have lost the focus on the way.
    (event.target as HTMLElement).focus();
  };

  const stopScrolling = (event: Event) => places && event.preventDefault();
  const stopMenu = (event: Event) => held && event.preventDefault();
  /** What was carried was not tapped. A click by keyboard has no detail. */
  const stopClick = (event: MouseEvent) => hasDragged && event.detail > 0 && event.stopPropagation();

  const listening = new AbortController();
  const { signal } = listening;
  list.addEventListener('pointerdown', hold, { signal });
  list.addEventListener('pointermove', carry, { signal });
  list.addEventListener('pointerup', drop, { signal });
  list.addEventListener('pointercancel', putBack, { signal });
  list.addEventListener('touchmove', stopScrolling, { signal, passive: false });
  list.addEventListener('contextmenu', stopMenu, { signal });
  list.addEventListener('click', stopClick, { signal, capture: true });
  list.addEventListener('keydown', moveByKey, { signal });
  return () => listening.abort();
}

function centreOf(item: HTMLElement): Place {
  const { x, y, width, height } = item.getBoundingClientRect();
  return { x: x + width / 2, y: y + height / 2 };
}

/** The held item follows the pointer; the others show how the list would be if it were let go now. */
function makeRoom(items: readonly HTMLElement[], places: readonly Place[], held: Held, way: Place): void {
  const home = places[held.from] ?? way;
  held.to = nearest(places, { x: home.x + way.x, y: home.y + way.y });
  const order = places.map((_, index) => index);
  order.splice(held.to, 0, ...order.splice(held.from, 1));
  items.forEach((item, index) => {
    const [was, is] = [places[index], places[order.indexOf(index)]];
    if (item === held.item) shift(item, way);
    else if (was && is) shift(item, { x: is.x - was.x, y: is.y - was.y });
  });
}

function nearest(places: readonly Place[], { x, y }: Place): number {
  const distances = places.map(place => Math.hypot(place.x - x, place.y - y));
  return distances.indexOf(Math.min(...distances));
}

function shift(item: HTMLElement, { x, y }: Place): void {
  item.style.translate = `${x}px ${y}px`;
}

/** Lets each item move from where it was seen to where it now belongs. */
function glideFrom(before: ReadonlyMap<HTMLElement, Place>): void {
  for (const item of before.keys()) {
    delete item.dataset.lifted;
    item.style.transition = 'none';
    item.style.translate = '';
  }
  const ways = [...before].map(([item, was]) => {
    const is = centreOf(item);
    return { item, way: { x: was.x - is.x, y: was.y - is.y } };
  });
  for (const { item, way } of ways) shift(item, way);
  // Measuring makes the browser take note of the start.
  for (const { item } of ways) centreOf(item);
  for (const { item } of ways) {
    item.style.transition = '';
    item.style.translate = '';
  }
}

/** The place next to one, or -1 where there is none. */
function neighbour(places: readonly Place[], from: number, key: string, isRightToLeft: boolean): number {
  const isAbove = ({ x }: Place) => Math.abs(x - (places[from]?.x ?? 0)) < 1;
  switch (key) {
    case 'ArrowUp':
      return places.findLastIndex((place, index) => index < from && isAbove(place));
    case 'ArrowDown':
      return places.findIndex((place, index) => index > from && isAbove(place));
    case 'ArrowLeft':
    case 'ArrowRight': {
      const to = (key === 'ArrowRight') === isRightToLeft ? from - 1 : from + 1;
      return to < places.length ? to : -1;
    }
    default:
      return -1;
  }
}
