import type { CSSProperties } from 'react';

/** With it, a style sheet can draw a text as large as there is room for it. Capitals are a quarter wider. */
export const countLetters = (text: string) =>
  ({ '--letters': text.length + (text.match(/\p{Lu}/gu)?.length ?? 0) / 4 }) as CSSProperties;
