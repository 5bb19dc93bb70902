/*
 * Settles once, at load, whether requests leave through the phone's sender or the browser's.
 */
import { Capacitor } from '@capacitor/core';
import { type HttpSend, sendFromBrowser } from './http.ts';
import { sendFromPhone } from './phoneHttp.ts';

export const sendRequest: HttpSend = Capacitor.isNativePlatform() ? sendFromPhone : sendFromBrowser;
