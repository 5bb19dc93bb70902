import { Capacitor } from '@capacitor/core';
import { BrowserWebFrame } from './BrowserWebFrame.ts';
import { PhoneWebFrame } from './PhoneWebFrame.ts';
import type { WebFrame, WebFrameEvents } from './webFrame.ts';

export const openWebFrame = (place: HTMLElement, events: WebFrameEvents): WebFrame =>
  Capacitor.isNativePlatform() ? new PhoneWebFrame(place, events) : new BrowserWebFrame(place, events);
