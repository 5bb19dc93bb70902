interface Pull {
  /** Whether a finger that comes down there pulls, and doesn't scroll or mark something. */
  mayBegin: (target: EventTarget) => boolean;
  /** How far the element goes for a finger that has gone so far, both in pixels. */
  shift?: (distance: number) => number;
  /** Answers whether the element stays where the finger has left it, else it goes back. */
  onLetGo: (distance: number, milliseconds: number) => boolean;
}

/** Lets a finger on the surface pull an element down. Answers what ends that. */
export function followPull(
  surface: HTMLElement,
  element: HTMLElement,
  { mayBegin, shift = distance => distance, onLetGo }: Pull,
): () => void {
  const listeners = new AbortController();
  const { signal } = listeners;
  let start: { x: number; y: number; time: number } | null = null;
  let distance = 0;

  const begin = ({ touches: [finger, another], target, timeStamp: time }: TouchEvent) => {
    start = finger && !another && target && mayBegin(target) ? { x: finger.clientX, y: finger.clientY, time } : null;
  };
  const pull = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!start || !finger) return;
    const down = finger.clientY - start.y;
    // Upwards and sideways belongs to what is below the finger.
    if (distance === 0 && down <= Math.abs(finger.clientX - start.x)) {
      start = null;
      return;
    }
    event.preventDefault();
    distance = Math.max(1, down);
    element.style.transition = 'none';
    element.style.translate = `0 ${shift(distance)}px`;
  };
  const letGo = ({ type, timeStamp }: TouchEvent) => {
    if (!distance) return;
    element.style.transition = '';
    // A second finger has ended the pull.
    const stays = start && type === 'touchend' && onLetGo(distance, timeStamp - start.time);
    if (!stays) element.style.translate = '';
    start = null;
    distance = 0;
  };

  surface.addEventListener('touchstart', begin, { passive: true, signal });
  surface.addEventListener('touchmove', pull, { passive: false, signal });
  surface.addEventListener('touchend', letGo, { signal });
  surface.addEventListener('touchcancel', letGo, { signal });
  return () => listeners.abort();
}
