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
  // iOS tells nothing unasked. The shell answers for the user. Not every browser knows of motion.
  const { requestPermission } = (window.DeviceMotionEvent ?? {}) as { requestPermission?: () => Promise<unknown> };
  requestPermission?.().catch(() => undefined);
  return () => window.removeEventListener('devicemotion', measure);
}

/** From the acceleration to the device's right and out of its screen. One that looks straight up is held upright. */
function uprightTurn(x: number, z: number): Turn {
  if (z < -8 || Math.abs(x) <= 5) return 0;
  return x > 0 ? 270 : 90;
}
