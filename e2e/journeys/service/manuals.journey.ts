/*
 * Two guest journeys use the manual of one car model. The first searches its text and follows a
 * hit into a section, and the second fetches the file itself, then falls back to the stored copy
 * when a newer edition cannot be fetched. The sandbox publishes the new edition and injects the
 * failure on request.
 */
import assert from 'node:assert/strict';

import { findButton } from '../../support/buttons';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { startAt } from '../../support/startAt';
import { findBanner } from '../../support/toasts';

journey('a guest searches the manual for two words, and a section opens at that paragraph', async (app) => {
  const { page, texts } = app;
  const manual = page.getByTestId('MANUAL');
  const section = page.getByTestId('MANUAL_SECTION');
  await startAt(app, 'ManualSearchSection', { modelId: 'model-12' }, { user: 'guest' });
  await manual.getByText('Органы управления').waitFor();

  await manual.getByPlaceholder(texts.manual.enterTitle).pressSequentially('Большую дистанцию');
  await manual.getByText('Трогайтесь плавно').click();
  const block = await section.getByText('Трогайтесь плавно').elementHandle();
  // The paragraph has been reached when its bottom edge lies above the lower edge of the window.
  await page.waitForFunction((text) => text!.getBoundingClientRect().bottom < innerHeight, block);
  // A negative y means that this text has scrolled off the top, so the section did move and the
  // paragraph was not simply in view from the start. The scroll may still be running, hence the
  // retry.
  await retryUntilPasses(async () =>
    assert.ok((await section.getByText('Мороз, снег').boundingBox())!.y < 0),
  );

  await section.getByRole('button', { name: 'Обкатка' }).click();
  await page.getByText('Первые 1500 км').waitFor();
  assert.equal(await section.count(), 2, 'the previous section must stay open below');
});

journey('a manual is downloaded once, and its old copy opens when the new version fails', async (app) => {
  const { page, texts, control } = app;
  const button = (name: string) => findButton(page, name);
  const open = () => startAt(app, 'ManualSearchSection', { modelId: 'model-12' }, { user: 'guest' });
  // Waits for the download and presses at the same time, then joins the chunks of the file into
  // one string, in which the edition can be matched.
  const readAfter = async (press: () => Promise<void>) => {
    const [file] = await Promise.all([page.waitForEvent('download'), press()]);
    return Buffer.concat(await (await file.createReadStream()).toArray()).toString();
  };
  let fetches = 0;
  // A matching address counts as 1 and another as 0. The counter still stands at 1 after the
  // manual has been opened a second time, so that copy came from storage.
  page.on('request', (request) => (fetches += Number(request.url().includes('/downloads/'))));
  app.expectConsoleErrors(/status of 404.*\/downloads\//, /Error downloading manual/);
  // When new tabs are blocked, the app downloads the file, so that the journey can read it.
  await page.addInitScript('window.open = () => null');

  await open();
  assert.match(await readAfter(() => button('Download the manual').click()), /^%PDF.*Edition 1/s);
  assert.match(await readAfter(() => button('Open the manual').click()), /Edition 1/);
  assert.equal(fetches, 1);

  await control('manuals', { id: 'manual-12' });
  // One failure is enough: the first tap on the update gets the 404, and the later one receives
  // Edition 2.
  await control('faults', { path: '/downloads/*', status: 404, times: 1 });
  await open();
  const notice = page.getByText(texts.manual.manualOutdated);
  const update = button('Download the new version of the manual');
  await notice.waitFor();
  await update.click();
  const offer = findButton(findBanner(page), texts.manual.openOldVersion);
  await offer.waitFor();
  // A trial click checks that the button can be pressed without pressing it, so the update stays
  // available beside the offer of the old copy.
  await update.click({ trial: true });
  assert.match(await readAfter(() => offer.click()), /Edition 1/);

  assert.match(await readAfter(() => update.click()), /Edition 2/);
  await button('Open the manual').waitFor();
  assert.equal(await notice.count(), 0);
});
