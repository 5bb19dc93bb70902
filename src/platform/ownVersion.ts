import { Capacitor } from '@capacitor/core';

/** Whether the site has another version of the app by now: the files of this one are gone, and only a reload helps. */
export async function isReplaced(): Promise<boolean> {
  if (Capacitor.isNativePlatform()) return false;
  const ownScript = document.querySelector('script[type="module"][src]')?.getAttribute('src');
  try {
    const reply = await fetch(window.location.href, { cache: 'no-store', signal: AbortSignal.timeout(3000) });
    return reply.ok && ownScript != null && !(await reply.text()).includes(ownScript);
  } catch {
    return false;
  }
}
