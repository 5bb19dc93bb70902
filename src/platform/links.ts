/** Hands an address to whatever on the device opens it: browser, dialler, mail, store. */
export function openOutside(address: string): void {
  window.open(address, '_blank', 'noopener');
}
