import { Capacitor } from '@capacitor/core';

/** Asks for access to the photos, unless the user has decided before. Access to some of them is access. */
export async function requestPhotosPermission(): Promise<boolean> {
  // In a browser and on Android the user picks photos without giving access to the others.
  if (Capacitor.getPlatform() !== 'ios') return true;
  const { Camera } = await import('@capacitor/camera');
  return (await Camera.requestPermissions({ permissions: ['photos'] })).photos !== 'denied';
}
