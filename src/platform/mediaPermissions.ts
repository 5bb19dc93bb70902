import { Capacitor } from '@capacitor/core';

export type MediaPermission = 'camera' | 'photos';

/** Asks for access, unless the user has decided before. Access to some of the photos is access. */
export async function requestMediaPermission(permission: MediaPermission): Promise<boolean> {
  // In a browser and on Android the user picks photos without giving access to the others.
  if (permission === 'photos' && Capacitor.getPlatform() !== 'ios') return true;
  if (!Capacitor.isNativePlatform()) return askForCamera();
  const { Camera } = await import('@capacitor/camera');
  return (await Camera.requestPermissions({ permissions: [permission] }))[permission] !== 'denied';
}

/** A browser asks when the camera is started. That there is none is no refusal. */
async function askForCamera(): Promise<boolean> {
  try {
    const camera = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of camera.getTracks()) track.stop();
    return true;
  } catch (error) {
    return !(error instanceof DOMException && error.name === 'NotAllowedError');
  }
}
