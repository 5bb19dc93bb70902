import { Capacitor } from '@capacitor/core';

/** Which way a camera looks: at the user or away from him. */
export type CameraFacing = 'user' | 'environment';

/** Starts the camera that looks this way, else any. The user is asked unless he has decided before. */
export async function openCamera(facing: CameraFacing, withSound = false): Promise<MediaStream> {
  // Browsers hide their cameras from pages that came over an unsafe connection.
  if (!navigator.mediaDevices) throw new DOMException('There is no camera.', 'NotFoundError');
  const video = { facingMode: facing, width: { ideal: 1920 }, height: { ideal: 1080 } };
  try {
    return await navigator.mediaDevices.getUserMedia({ video, audio: withSound });
  } catch (error) {
    // A film without sound is better than none, but who has refused the camera isn't asked again.
    if (!withSound || (isNotAllowed(error) && !(await isOnlySoundRefused()))) throw error;
    return navigator.mediaDevices.getUserMedia({ video });
  }
}

export const isNotAllowed = (error: unknown): boolean =>
  error instanceof DOMException && error.name === 'NotAllowedError';

async function isOnlySoundRefused(): Promise<boolean> {
  if (Capacitor.isNativePlatform()) {
    const { Camera } = await import('@capacitor/camera');
    return (await Camera.checkPermissions()).camera === 'granted';
  }
  const isRefused = async (name: PermissionName) => (await navigator.permissions.query({ name })).state === 'denied';
  try {
    return (await isRefused('microphone')) && !(await isRefused('camera'));
  } catch {
    // Not every browser tells.
    return false;
  }
}

export function closeCamera(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}
