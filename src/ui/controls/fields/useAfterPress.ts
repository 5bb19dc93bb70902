import { useLayoutEffect, useState } from 'react';

/** Follows a value, but not while a finger or the mouse is down: what is being pressed must not move away. */
export function useAfterPress(value: string | null): string | null {
  const [shown, setShown] = useState(value);
  useLayoutEffect(() => {
    let frame = 0;
    const follow = () => {
      if (document.querySelector(':active')) frame = requestAnimationFrame(follow);
      else setShown(value);
    };
    follow();
    return () => cancelAnimationFrame(frame);
  }, [value]);
  return shown;
}
