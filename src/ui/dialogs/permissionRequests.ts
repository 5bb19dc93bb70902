import { upperCase } from '#core/upperCase.ts';
import { textAboutApp } from '#frame/brandTexts.ts';
import { currentTexts, text } from '#l10n/texts.ts';
import { requestCalendarPermission } from '#platform/calendar.ts';
import { requestPhotosPermission } from '#platform/photosPermission.ts';
import { openSystemSettings, type SettingsPage } from '#platform/systemSettings.ts';
import { showConfirmationDialog } from './AppDialogs.tsx';

/** Answers whether photos may be chosen. A user who has refused is shown the way to the settings first. */
export async function requestGalleryPermission(): Promise<boolean> {
  const isGranted = await requestPhotosPermission();
  if (!isGranted) await showPermissionSettingsDialog('photos');
  return isGranted;
}

interface CalendarQuestion {
  /** Says why the calendar is needed, in place of the general words. */
  message?: string;
  /** Doesn't show a user who has refused the way to the settings. */
  isQuiet?: boolean;
}

/** Answers whether events can be put into the device's calendar. */
export async function ensureCalendarPermission({ message, isQuiet }: CalendarQuestion = {}): Promise<boolean> {
  if (await requestCalendarPermission()) return true;
  if (!isQuiet) {
    await showOpenSettingsDialog({
      title: text('enableCalendarPermissionTitle'),
      message: message ?? textAboutApp('enableCalendarPermissionMessage'),
      page: 'app',
    });
  }
  return false;
}

interface SettingsQuestion {
  title: string;
  /** Asks for the position unless given. */
  message?: string;
  page?: SettingsPage;
}

/** Sends the user to the phone's settings for something that is switched off or was refused. */
export async function showOpenSettingsDialog({ title, message, page = 'location' }: SettingsQuestion): Promise<void> {
  const wantsSettings = await showConfirmationDialog({
    title: upperCase(title, currentTexts().locale),
    message: message ?? textAboutApp('enableLocationServiceMessage'),
    proceedText: text('settings'),
  });
  if (wantsSettings) await openSystemSettings(page);
}

/** Tells a user who has refused access how to allow it after all. */
export function showPermissionSettingsDialog(permission: keyof typeof questions): Promise<void> {
  const { title, message } = questions[permission];
  return showOpenSettingsDialog({ title: text(title), message: textAboutApp(message), page: 'app' });
}

/** Whole sentences: in most languages the name of a permission changes with its place in them. */
const questions = {
  camera: { title: 'enableCameraPermissionTitle', message: 'enableCameraPermissionMessage' },
  photos: { title: 'enablePhotosPermissionTitle', message: 'enablePhotosPermissionMessage' },
} as const;
