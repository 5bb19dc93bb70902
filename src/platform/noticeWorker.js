// Browsers run this file as it is, apart from the app and also while the app is closed.

/** What was tapped while no page was open: for the one that opens now. */
let tapped = null;

self.onnotificationclick = event => {
  event.notification.close();
  event.waitUntil(open(event.notification.data));
};

async function open(data) {
  const [page] = await self.clients.matchAll({ type: 'window', includeUncontrolled: true });
  if (page) {
    page.postMessage(data);
    await page.focus();
  } else {
    tapped = data;
    await self.clients.openWindow('/');
  }
}

self.onmessage = ({ source }) => {
  if (tapped) source.postMessage(tapped);
  tapped = null;
};
