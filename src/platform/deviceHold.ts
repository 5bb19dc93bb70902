import { Capacitor } from '@capacitor/core';
import type { Turn } from '#core/geometry.ts';

/** Tells by how much a picture has to be turned to stand upright, whenever the device is held another way. */
export function followDeviceHold(tell: (turn: Turn) => void): () => void {
  const measure = ({ accelerationIncludingGravity: pull }: DeviceMotionEvent) => {
    // iOS counts in the opposite direction.
    const sign = Capacitor.getPlatform() === 'ios' ? -1 : 1;
    tell(uprightTurn(sign * (pull?.x ?? 0), sign * (pull?.z ?? 0)));
  };
  window.addEventListener('devicemotion', measure);
  return () => window.removeEventListener('devicemotion', measure);
}

/**
 * iOS tells nothing unasked, and may be asked only during a tap: that which opens a camera is over before the camera is
 * there, so the first one of all serves. The shell answers for the user.
 */
export function askForMotion(): void {
  // Not every browser knows of motion.
  const { requestPermission } = (window.DeviceMotionEvent ?? {}) as { requestPermission?: () => Promise<unknown> };
  const ask = () => void requestPermission?.().catch(() => undefined);
  if (requestPermission) window.addEventListener('click', ask, { capture: true, once: true });
}

/** From the acceleration to the device's right and out of its screen. One that looks straight up is held upright. */
function uprightTurn(x: number, z: number): Turn {
  if (z < -8 || Math.abs(x) <= 5) return 0;
  return x > 0 ? 270 : 90;
}
