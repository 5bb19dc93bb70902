/*
 * Opens the camera and a scanner for as long as a number is looked for, and closes with the number
 * found or typed, or with undefined if it is blank. Camera readings, photos and typing all end up
 * in the scanner's one number, which the field shows and the button returns. A number from a photo
 * is stored as if typed, so later camera readings don't replace it until the field is emptied.
 */
import { useState } from 'react';
import { CameraCubit } from '#blocks/camera/CameraCubit.ts';
import { pickPhoto } from '#blocks/photos/choosePhoto.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ChassisNumberField } from '#ui/controls/fields/ChassisNumberField.tsx';
import { showPermissionSettingsDialog } from '#ui/dialogs/permissionRequests.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { LiveVinScanner } from './LiveVinScanner.tsx';
import { ScannerCubit } from './ScannerCubit.ts';

export default page('/scanVin', {
  // Both are made together and handed to start and view alike, so the camera started below is the
  // one that the page shows.
  holders: () => ({ camera: new CameraCubit(), scanner: new ScannerCubit() }),
  start: ({ camera }) => {
    get(AnalyticsService).executeEvent('vehicleChassisNumberScanScreenViewed');
    void camera.start();
  },
  view: ScanVinPage,
});

/** Reads a chassis number with the camera or from a photo, lets the user correct it, and closes with it. */
function ScanVinPage({ camera, scanner }: { camera: CameraCubit; scanner: ScannerCubit }) {
  const { text } = useTexts();
  // Only the number is picked from the state; the words, which change with each reading, are left
  // to LiveVinScanner.
  const number = useHolder(scanner, state => state.number);
  const closePage = useClosePage();
  const [isReading, setReading] = useState(false);
  // A refusal can't be undone in the page itself, so the user is asked about the settings; the
  // preview shows its notice as well.
  useHolderListener(camera, ({ status }) => status === 'refused' && void showPermissionSettingsDialog('camera'));

  const readPhoto = async () => {
    const photo = await pickPhoto();
    // Nothing was picked, so there is neither a reading nor a message.
    if (!photo) return;
    setReading(true);
    // A photo that can't be drawn makes the call fail; taken as not found, it still reaches the
    // line that ends the loading state.
    const isFound = await scanner.readPhoto(photo.file).catch(() => false);
    if (!isFound) showToastMessage(text('noChassisNumberFound'));
    setReading(false);
  };
  return (
    <BrandScaffold
      title={text('scanChassisNumber')}
      showBackButton
      isLoading={isReading}
      scrollBody={
        <div className="column24">
          <LiveVinScanner camera={camera} scanner={scanner} />
          <ChassisNumberField initialText={number} inputAction="done" onChanged={typed => scanner.type(typed)} />
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          primaryText={text('btnDone')}
          onPrimary={() => closePage(number.trim() || undefined)}
          secondaryText={text('gallery')}
          onSecondary={() => void readPhoto()}
        />
      }
    />
  );
}
