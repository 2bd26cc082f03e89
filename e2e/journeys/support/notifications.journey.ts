/*
 * Checks the number on the notification bell and the saving of notification settings.
 * Notifications and pushes are simulated in the page, while `control` makes requests fail and
 * lists those that were sent. Both journeys look for the same behaviour on failure: the screen
 * shows a change, and takes it back when the server refuses. The mock is installed before the app
 * starts, and the count is read after going back from the list.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { delayRequests } from '../../support/delayRequests';
import { closeDialog } from '../../support/forms';
import { journey } from '../../support/journey';
import { mockNotifications, receivePush } from '../../support/pushes';
import { openRoute, startAt } from '../../support/startAt';

const refused = /status of 500/;

/**
 * Hovering first scrolls the row into view, so that its box has usable coordinates. The drag goes
 * 150 pixels to the left: in a row 390 wide at x = 0, from 360 to 210. The move is split into 12
 * steps to resemble a gesture, and the click on the uncovered panel then deletes.
 */
async function swipeAway(page: Page, row: Locator) {
  await row.hover();
  const { x, y, width, height } = (await row.boundingBox())!;
  await page.mouse.move(x + width - 30, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width - 180, y + height / 2, { steps: 12 });
  await page.mouse.up();
  await row.getByTestId('SWIPE_ROW.PANEL').click();
}

journey(
  'the bell counts unread notifications after pushes, taps and deletions; a failed deletion is undone',
  async (app) => {
    const { page, texts, control, expectConsoleErrors } = app;
    expectConsoleErrors(refused);
    await mockNotifications(page);
    await startAt(app, 'Notifications');
    const rows = page.getByTestId('NOTIFICATION');
    const row = (title: string) => rows.filter({ hasText: title }).first();
    const back = () => page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
    const bell = page.getByTestId('NOTIFICATIONS_BUTTON').filter({ visible: true });
    // The exact match keeps a count of 4 from being found in a number such as 44.
    const bellShows = (count: number) => bell.getByText(String(count), { exact: true }).waitFor();

    await row('Поздравляем').waitFor();
    await back();
    await bellShows(3);
    await receivePush(page, 'Новость', { type: 'news' });
    await bellShows(4);

    await bell.click();
    await page.getByRole('button', { name: texts.community.community, exact: true }).last().click();
    await row('Поздравляем').waitFor({ state: 'hidden' });
    // The wait for the response starts together with the double click, so a fast answer is not
    // missed. Two quick taps must send one request to mark the notification as read, which is
    // checked below.
    await Promise.all([
      page.waitForResponse(/notifications\/read$/),
      row('Новый комментарий').getByText('Новый комментарий').dblclick(),
    ]);
    await page.waitForURL(/post-3/);
    assert.equal((await control<unknown[]>('requests?operation=notificationControllerRead')).length, 1);
    await back();
    await page.waitForURL(/\/notifications/);
    await row('Новый комментарий').getByTestId('NOTIFICATION.UNREAD').waitFor({ state: 'detached' });
    await back();
    await bellShows(2);

    await bell.click();
    await page.getByText(texts.notifications.showRead).click();
    await page.getByText(texts.notifications.showUnread).click();
    await row('Начислены').waitFor({ state: 'hidden' });
    await control('faults', {
      path: '/notifications/v1/notifications/delete',
      status: 500,
      body: { message: 'Не удалось удалить' },
      times: 1,
    });
    // The planted fault refuses this deletion, so the row has to come back. It is then deleted
    // from the keyboard, which succeeds because the fault worked once.
    await swipeAway(page, row('Поздравляем'));
    await page.getByText('Не удалось удалить').waitFor();
    await row('Поздравляем').getByRole('button', { name: texts.common.delete }).press('Enter');
    await row('Поздравляем').waitFor({ state: 'hidden' });
    await back();
    await bellShows(1);

    await bell.click();
    await row('Как прошёл визит').waitFor();
    const clear = page.getByText('Очистить уведомления');
    await page.getByRole('button', { name: texts.news.news, exact: true }).last().click();
    await clear.click();
    // The user has 45 notifications and the push. Two of them are deleted above.
    await closeDialog(app, texts.notifications.clearConfirmation.replace('{0}', '44'), texts.common.cancel);
    // Cancelling the dialog must not send anything.
    assert.equal((await control<unknown[]>('requests?operation=notificationControllerDeleteAll')).length, 0);
    // The second click on the same tab brings the row about the visit back. Clearing from this
    // state is expected to empty the list with no dialog in between.
    await page.getByRole('button', { name: texts.news.news, exact: true }).last().click();
    await row('Как прошёл визит').waitFor();
    await clear.click();
    await page.getByText(texts.notifications.empty).waitFor();
    await back();
    // With nothing unread, the bell shows no number at all instead of 0.
    await bell.getByText(/\d/).waitFor({ state: 'detached' });
  },
);

journey('quick changes of the settings are saved in order, and a refused one is undone', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(refused);
  await mockNotifications(page);
  await startAt(app, 'SupportEntry');
  const { news, bonusAccrual, communityLikes } = texts.notifications;
  // Without `checked` the switch is found in either state; with it, waiting for the switch also
  // asserts its state.
  const findSwitch = (name: string, checked?: boolean) =>
    page.getByRole('switch', { name, exact: true, checked });

  // The first request is delayed until the second switch has been tapped.
  const isChange = (request: { method(): string }) => request.method() === 'PATCH';
  const release = await delayRequests(page, '**/v1/configs', isChange);
  await openRoute(page, 'NotificationSettings');
  await findSwitch(news.title, true).click();
  await findSwitch(bonusAccrual.title, true).click();
  await findSwitch(news.title, false).waitFor();
  // Registered before the release, or the response could be missed. Only the second change has
  // `bonuses` off, which tells the two requests apart.
  const second = page.waitForResponse(
    (response) => isChange(response.request()) && response.request().postDataJSON().bonuses === false,
  );
  release();
  const sent = (await second).request().postDataJSON();
  // The second request carries the full set of 7 settings and must include the first change, or it
  // would switch the news back on.
  assert.deepEqual([sent.news, sent.community_likes, Object.keys(sent).length], [false, true, 7]);

  const body = { message: 'Не сохранено' };
  await control('faults', { path: '/notifications/v1/configs', method: 'PATCH', status: 500, body });
  await findSwitch(communityLikes.title, true).click();
  await page.getByText(body.message).waitFor();
  // Only the refused switch returns to its old state; the change saved earlier stays.
  await findSwitch(communityLikes.title, true).waitFor();
  await findSwitch(bonusAccrual.title, false).waitFor();
});
