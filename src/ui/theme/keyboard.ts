/** Not every browser has it. */
interface VirtualKeyboard extends EventTarget {
  overlaysContent: boolean;
  readonly boundingRect: DOMRect;
}

/** The on-screen keyboard lies over the page, which stays as it is. What is typed into moves out from under it. */
export function followKeyboard(): void {
  const { virtualKeyboard: keyboard } = navigator as Navigator & { virtualKeyboard?: VirtualKeyboard };
  const { visualViewport: visible } = window;
  const measure = () => {
    const covered = keyboard?.boundingRect.height || (visible?.scale === 1 ? belowVisible(visible) : 0);
    document.documentElement.style.setProperty('--keyboard', `${Math.round(covered)}px`);
    return covered;
  };
  const makeRoom = () => {
    if (measure() > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  };
  if (keyboard) keyboard.overlaysContent = true;
  keyboard?.addEventListener('geometrychange', makeRoom);
  visible?.addEventListener('resize', makeRoom);
  visible?.addEventListener('scroll', measure);
}

/** An iPhone may also move the page up to the field. */
const belowVisible = ({ offsetTop, height }: VisualViewport) => window.innerHeight - offsetTop - height;
