/**
 * To a browser, typing on the screen is the same as on a real keyboard, whose user sees a ring where the focus goes. Keys
 * that move it tell them apart.
 */
export function followTouch(): void {
  const { dataset } = document.documentElement;
  const tell = (isTouching: boolean) => {
    dataset.touching = String(isTouching);
  };
  // Each change restyles the whole page, which the first tap on a phone need not wait for.
  tell(matchMedia('(pointer: coarse)').matches);
  window.addEventListener('pointerdown', ({ pointerType }) => tell(pointerType === 'touch'), true);
  window.addEventListener('keydown', ({ key }) => /^(Tab|Arrow)/.test(key) && tell(false), true);
}
