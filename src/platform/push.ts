/*
 * Chooses once, at load, between the native shell's push messaging and the browser's.
 */
import { Capacitor } from '@capacitor/core';
import { browserPush } from './browserPush.ts';
import type { PushMessaging } from './PushMessaging.ts';
import { phonePush } from './phonePush.ts';

export const push: PushMessaging = Capacitor.isNativePlatform() ? phonePush : browserPush;
