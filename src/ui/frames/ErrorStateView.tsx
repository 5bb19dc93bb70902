/*
 * Picks the words for one of two failures and hands them to BrandMessagePage, whose button checks
 * the connection before it leads back to the start.
 */
import { textAboutApp } from '#frame/brandTexts.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { tellIfOffline } from '#ui/dialogs/tellIfOffline.ts';
import { BrandMessagePage } from './BrandMessagePage.tsx';

/** Shown while the app can't work: without a connection, or while the backend is down. */
export function ErrorStateView({ serviceDown }: { serviceDown: boolean }) {
  const { text } = useTexts();
  // Only the offline words have a title, so with serviceDown the message becomes the heading of
  // the page.
  const words = serviceDown
    ? { message: text('serviceTemporarilyUnavailableMessage') }
    : { title: text('noInternetTitle'), message: textAboutApp('noInternetMessage') };
  return <BrandMessagePage {...words} buttonLabel={text('tryAgain')} onButton={startAgain} />;
}

/**
 * Goes to '/' only after tellIfOffline has answered false; on true the route stays as it is.
 */
async function startAgain(): Promise<void> {
  if (!(await tellIfOffline())) get(NavigationService).goToRoute('/');
}
