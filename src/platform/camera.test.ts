/*
 * Checks that openCamera passes on the refusal itself when the browser can't tell whether only the
 * sound was refused.
 */
import { expect, test, vi } from 'vitest';
import { openCamera } from './camera.ts';

test('a refused camera counts as refused in a browser that tells nothing about it', async () => {
  const getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  // Left uncaught, this error would come out in place of the refusal.
  const query = () => Promise.reject(new TypeError("'camera' is not a valid value for enumeration PermissionName"));
  vi.stubGlobal('navigator', { mediaDevices: { getUserMedia }, permissions: { query } });
  await expect(openCamera('environment', true)).rejects.toMatchObject({ name: 'NotAllowedError' });
});
