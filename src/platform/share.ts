import { Share } from '@capacitor/share';

export const canShare = async (): Promise<boolean> => (await Share.canShare()).value;

/** Opens the device's share sheet. Answers whether it did; the user may still have closed it. */
export async function share(text: string, title: string): Promise<boolean> {
  try {
    await Share.share({ text, title });
    return true;
  } catch (error) {
    return /abort|cancel/i.test(String(error));
  }
}
