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
    const isZoomed = visible && visible.scale !== 1;
    const covered = keyboard?.boundingRect.height || (visible && !isZoomed ? window.innerHeight - visible.height : 0);
    document.documentElement.style.setProperty('--keyboard', `${Math.round(covered)}px`);
    if (covered > 0) document.activeElement?.scrollIntoView({ block: 'nearest' });
  };
  if (keyboard) keyboard.overlaysContent = true;
  keyboard?.addEventListener('geometrychange', measure);
  visible?.addEventListener('resize', measure);
}
