import { useState } from 'react';

/** Finds out whether this device can show a photo: it may be damaged, or in the format of another device. */
export function usePhotoCheck(url: string | null | undefined) {
  const [unreadable, setUnreadable] = useState<string | null>();
  return { isShowable: Boolean(url) && url !== unreadable, onError: () => setUnreadable(url) };
}
