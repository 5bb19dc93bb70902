/** Which way a camera looks: at the user or away from him. */
export type CameraFacing = 'user' | 'environment';

/** Starts the camera that looks this way, else any. The user is asked unless he has decided before. */
export function openCamera(facing: CameraFacing, withSound = false): Promise<MediaStream> {
  // Browsers hide their cameras from pages that came over an unsafe connection.
  if (!navigator.mediaDevices) return Promise.reject(new DOMException('There is no camera.', 'NotFoundError'));
  const video = { facingMode: facing, width: { ideal: 1920 }, height: { ideal: 1080 } };
  const silent = () => navigator.mediaDevices.getUserMedia({ video });
  // A film without sound is better than none.
  return withSound ? navigator.mediaDevices.getUserMedia({ video, audio: true }).catch(silent) : silent();
}

export const isRefusal = (error: unknown): boolean => error instanceof DOMException && error.name === 'NotAllowedError';

export function closeCamera(stream: MediaStream): void {
  for (const track of stream.getTracks()) track.stop();
}
