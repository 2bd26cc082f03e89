/*
 * Shares a publication where the browser has no share sheet, and checks the short message for a
 * copied link and then for a failed copy. The page's clock is installed before the start, so that
 * the brief messages can be observed under its control.
 */
import { journey } from '../../support/journey';
import { startAt } from '../../support/startAt';
import { waitForTransient } from '../../support/transients';

journey('without a share sheet the browser copies the link and reports success or failure', async (app) => {
  const { page, texts } = app;
  const { linkCopied, linkNotShared } = texts.common;
  await page.clock.install();
  await startAt(app, 'PublicationDetails', { id: 'news-winter' });
  const share = page.getByRole('button', { name: texts.common.share, exact: true });
  // The click is passed as the cause, so the helper controls when it happens and the message
  // cannot appear and vanish before the wait.
  await waitForTransient(page.getByText(linkCopied), { cause: () => share.click() });

  await page.evaluate(() => {
    // Both ways of copying have to fail: the clipboard API rejects and the older command returns
    // false. With `?? {}` the line also works in a page without `navigator.clipboard`.
    Object.assign(navigator.clipboard ?? {}, { writeText: () => Promise.reject(new Error('Refused')) });
    document.execCommand = () => false;
  });
  await waitForTransient(page.getByText(linkNotShared), { cause: () => share.click() });
});
