/** Line drawings in one colour, so that the app can tint them. */
export const icons: Record<string, string> = {
  regular:
    '<path d="M3 15v-3l2-1 2.5-4h8L18 11l3 1.2V15h-2M5 15H3m4 0h10"/><circle cx="6.5" cy="15.5" r="1.8"/><circle cx="17.5" cy="15.5" r="1.8"/>',
  demo: '<circle cx="12" cy="12" r="9"/><path d="M15.5 8.5l-2 5-5 2 2-5z"/>',
  remote:
    '<rect x="8" y="3" width="8" height="18" rx="4"/><circle cx="12" cy="8" r="1.4"/><path d="M10.5 13h3M10.5 16h3"/>',
  virava: '<path d="M4 6l5 12 4-9M13 9l2.5 9L20 6"/>',
  guides: '<path d="M12 6v14M12 6a5 5 0 0 0-4-2H3v13h5a5 5 0 0 1 4 2 5 5 0 0 1 4-2h5V4h-5a5 5 0 0 0-4 2z"/>',
  trade_in: '<path d="M4 8h14l-4-4M20 16H6l4 4"/>',
  zovir: '<path d="M6 6h12L6 18h12"/><path d="M9 12h6"/>',
};

/**
 * The stroke and the missing fill are set on the root and inherited, so an icon's shapes need no
 * colour of their own. They are laid out on a grid of 24 and shown four times as large, which
 * makes the stroke 8 wide.
 */
export const drawIcon = (lines: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="96" height="96" fill="none" stroke="#3c3c3b" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${lines}</svg>`;
