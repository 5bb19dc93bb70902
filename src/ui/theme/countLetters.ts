import type { CSSProperties } from 'react';

/** With it, a style sheet can draw a text as large as there is room for it. */
export const countLetters = (text: string) => ({ '--letters': text.length }) as CSSProperties;
