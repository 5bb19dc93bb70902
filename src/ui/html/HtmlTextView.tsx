import { type MouseEvent, type ReactNode, type SyntheticEvent, useEffect, useMemo, useState } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { openUrlOrShowMessage } from '#ui/links/openLink.ts';
import css from './HtmlTextView.module.css';

interface HtmlTextViewProps {
  html: string;
  className?: string;
  /** What follows the text, and waits for it to be there. */
  children?: ReactNode;
}

/** Shows a text that the backend sends as HTML, or now and then as plain lines. */
export function HtmlTextView({ html, className, children }: HtmlTextViewProps) {
  const clean = useCleanHtml(html);
  const { directionOf } = useTexts();
  if (clean === null) return null;
  return (
    <>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: the links in it are what is tapped */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: on links the Enter key makes a click */}
      <div
        className={`${css.text} ${className ?? ''}`}
        data-plain={!hasParagraphs.test(html)}
        dir={directionOf(clean)}
        onClick={openLink}
        onErrorCapture={hidePicture}
        // biome-ignore lint/security/noDangerouslySetInnerHtml: it has just been cleaned
        dangerouslySetInnerHTML={{ __html: clean }}
      />
      {children}
    </>
  );
}

type Cleaner = (html: string) => string;

/** Once it is here, texts are there as soon as their page. */
let cleaner: Cleaner | null = null;

/** The cleaner is no part of the first screen. */
export async function fetchHtmlCleaner(): Promise<Cleaner> {
  try {
    cleaner = (await import('./cleanHtml.ts')).cleanHtml;
    return cleaner;
  } catch {
    return wordsOf;
  }
}

/** Null until the cleaner has come, if there is anything to clean. */
function useCleanHtml(html: string): string | null {
  const [clean, setClean] = useState(() => cleaner);
  const isClean = onlyWords.test(html);
  useEffect(() => {
    if (!clean && !isClean) void fetchHtmlCleaner().then(fetched => setClean(() => fetched));
  }, [clean, isClean]);
  return useMemo(() => (isClean ? html : (clean?.(html) ?? null)), [clean, html, isClean]);
}

const hasParagraphs = /<(?:p|div|br|li|tr|h[1-6])\b/i;

/** Words, and marks that can carry nothing else. */
const onlyWords = /^(?:[^<&]|<\/?(?:p|b|strong|i|em)>|<br ?\/?>)*$/;

/** Without the cleaner. */
function wordsOf(html: string): string {
  const words = document.createElement('p');
  words.textContent = new DOMParser().parseFromString(html, 'text/html').body.textContent;
  return words.outerHTML;
}

/** A picture without an address isn't shown. */
function hidePicture({ target }: SyntheticEvent): void {
  if (target instanceof HTMLImageElement) target.removeAttribute('src');
}

function openLink(event: MouseEvent): void {
  const link = event.target instanceof Element ? event.target.closest('a') : null;
  if (!link) return;
  event.preventDefault();
  void openUrlOrShowMessage(link.getAttribute('href') ?? '');
}
