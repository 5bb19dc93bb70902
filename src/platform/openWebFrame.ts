import { Capacitor } from '@capacitor/core';
import { BrowserWebFrame } from './BrowserWebFrame.ts';
import { type Ground, PhoneWebFrame } from './PhoneWebFrame.ts';
import type { WebFrame, WebFrameEvents } from './webFrame.ts';

/** A phone shows the ground until the content is drawn. In a browser, style sheets set it. */
export const openWebFrame = (place: HTMLElement, events: WebFrameEvents, ground: Ground = 'white'): WebFrame =>
  Capacitor.isNativePlatform() ? new PhoneWebFrame(place, events, ground) : new BrowserWebFrame(place, events);
