import { Capacitor } from '@capacitor/core';
import { Network } from '@capacitor/network';

/** Android calls a cable, or a connection by Bluetooth, "unknown". */
export async function isOffline(): Promise<boolean> {
  if (!Capacitor.isNativePlatform()) return !(navigator.onLine || (await reachesOwnServer()));
  const { connectionType } = await Network.getStatus();
  return connectionType === 'none';
}

/** A machine without a network still reaches the app's server on itself, though its browser says that it is offline. */
async function reachesOwnServer(): Promise<boolean> {
  try {
    await fetch('/', { method: 'HEAD', cache: 'no-store', signal: AbortSignal.timeout(3000) });
    return true;
  } catch {
    return false;
  }
}

/** Whether anything answers at an address. What that is, the browser tells of the app's own server only. */
export async function canReach(url: string): Promise<boolean> {
  try {
    const reply = await fetch(url, { method: 'HEAD', mode: 'no-cors' });
    return reply.type === 'opaque' || reply.ok;
  } catch {
    return false;
  }
}
