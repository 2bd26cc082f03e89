/*
 * Covers the home screen with its news, stories and contests, along with the screens reached from
 * it. Offline mode and sandbox faults show what remains usable when requests fail. The journeys
 * that depend on time install Playwright's clock before the page opens, then move it or start it
 * at a fixed date, so that nothing has to wait for real hours. All times are in milliseconds and
 * built from the constants below.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';

import { journey } from '../../support/journey';
import { getRouteName, openRoute, prepareStart, startAt, untilAt } from '../../support/startAt';
import { pressBack } from '../../support/transients';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;

/**
 * Presses the mouse in the middle of the card, moves it by `distance` pixels and releases it; a
 * negative distance goes left. `hover` comes first, because it scrolls the card into view and
 * places the pointer, and the box measured afterwards fits the final position.
 */
async function dragSideways(card: Locator, distance: number): Promise<void> {
  const { mouse } = card.page();
  await card.hover();
  const { x, y, width, height } = (await card.boundingBox())!;
  await mouse.down();
  // React Native reports the touch start after a short delay. Without it the card cannot detect a drag.
  await card.page().evaluate(() => new Promise((resolve) => setTimeout(resolve, 100)));
  await mouse.move(x + width / 2 + distance, y + height / 2, { steps: 8 });
  await mouse.up();
}

journey('a guest reads the news, and offline only the articles that were opened before', async (app) => {
  const { page, texts, expectConsoleErrors } = app;
  expectConsoleErrors(/ERR_INTERNET_DISCONNECTED/);
  await startAt(app, 'News', undefined, { user: 'guest' });
  const first = page.getByTestId('NEWS_CAROUSEL.news-x12');
  const article = page.getByText('экран диагональю 14 дюймов');

  await first.click();
  await article.waitFor();
  await pressBack(page);

  await page.context().setOffline(true);
  // This article was opened while online, so it must show again without a connection.
  await first.click();
  await article.waitFor();
  await page.getByText(texts.connection.slowConnection).waitFor();
  // The toast stays, and must not cover the Back button.
  await page.getByTestId('BACK_BUTTON').click();

  await dragSideways(first, -150);
  assert.equal(await getRouteName(page), 'News', 'a drag must not open a card');
  // This one has not been opened before, so there is nothing to show offline and the journey ends
  // up at the `NoInternet` screen.
  await page.getByTestId('NEWS_CAROUSEL.news-winter').click();
  await untilAt(page, 'NoInternet');
  await page.context().setOffline(false);

  await openRoute(page, 'PublicationNews');
  const listed = page.getByRole('button', { name: 'Новая подвеска' });
  // A drag of 60 px to the right is much shorter than the one above and still must not count as a
  // click.
  await dragSideways(listed, 60);
  assert.equal(await getRouteName(page), 'PublicationNews', 'a drag must not open a card of the list');
  await listed.click();
  await article.waitFor();

  await openRoute(page, 'News');
  await page.getByTestId('SERVICE').click();
  await page.getByRole('button', { name: texts.modals.service.authRequest.submitText, exact: true }).click();
  await page.getByTestId('LOGIN_BY_PHONE').waitFor();
});

journey('when one request of the home screen fails, all other sections still show', async (app) => {
  const { page, control, open, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  const news = page.getByTestId('NEWS_CAROUSEL.news-x12');
  const stories = page.getByTestId('STORIES.mainSpecialOffers').getByRole('button').first();
  const contests = page.getByTestId('CONTESTS').getByRole('button').first();
  // Pairs each request with the one section that may disappear when it fails.
  const failures = [
    { path: '/content/v1/publication*', lost: news },
    { path: '/content/v1/stories', lost: stories },
    { path: '/users/v1/contest', lost: contests },
  ];
  await startAt(app, 'News');

  for (const { path, lost } of failures) {
    // Clears the fault of the previous round first, or two sections would be missing at once.
    await control('reset', {});
    await control('faults', { path, status: 503 });
    await open();
    for (const section of [news, stories, contests]) if (section !== lost) await section.waitFor();
    // `count` does not wait, so the loading indicator has to be gone first. Otherwise a section
    // that is still loading would pass as a missing one.
    await page.getByTestId('NEWS_SCREEN').getByRole('progressbar').first().waitFor({ state: 'detached' });
    assert.equal(await lost.count(), 0, path);
    await page.getByTestId('ORDER_CALL').waitFor();
  }
});

journey(
  'a contest card updates after a visit to another tab, and counts down to the start and the end',
  async (app) => {
    const { page, control, texts } = app;
    // The extra half hour leaves room for loading the page: with slightly less than 5.5 hours to
    // go, the card must show "5 h".
    const start = Date.now() + 5.5 * HOUR;
    const end = start + 2 * MINUTE;
    await control('contests', { id: 'contest-snow', dateStart: start, dateEnd: end });
    await page.clock.install();
    await startAt(app, 'News', undefined, { user: 'guest' });
    const card = page.getByTestId('CONTESTS.contest-snow');
    const shows = (text: string) => card.getByText(text, { exact: true }).waitFor();
    await shows('5 h');

    await page.getByTestId('TAB_COMMUNITY').click();
    // Stops the clock ten seconds before the start while another tab is open. The card must catch
    // up on return, and "10 seconds" cannot run on before it is checked.
    await page.clock.pauseAt(start - 10 * SECOND);
    await page.getByTestId('TAB_NEWS').click();
    await shows('Left before the start');
    await shows('10 seconds');

    // Twenty seconds take the clock from 10 s before the start to 10 s after it. The contest lasts
    // 120 s, so 110 remain.
    await page.clock.fastForward(20 * SECOND);
    await shows('Left');
    await shows('110 seconds');

    // Brings the clock exactly to the end of the contest.
    await page.clock.fastForward(110 * SECOND);
    await shows(texts.contests.winnersBeingSelected);
  },
);

journey('the brand history opens the calendar, and Back from there opens the news', async (app) => {
  const { page, texts } = app;
  await startAt(app, 'BrandHistory', undefined, { user: 'guest' });
  await page.getByRole('button', { name: texts.arvel.checkActualEvents }).click();
  await page.getByText('Встреча владельцев на набережной').waitFor();
  // The journey began at the brand history, yet Back must lead to the news and not to the page
  // before the calendar.
  await page.getByTestId('BACK_BUTTON').click();
  await untilAt(page, 'News');
});

journey('every third start shows the advertisement while its campaign lasts', async (app) => {
  const { page, texts, open } = app;
  // Months count from zero, so this is 1 October 2026. The fixed date keeps the result independent
  // of the day of the run.
  const time = new Date(2026, 9, 1);
  await page.clock.install({ time });
  // The stored values must be in place before `open`. A counter of 2 makes this start the third
  // one, for which the advertisement is due.
  await prepareStart(app, {
    store: {
      [`general:${GeneralStorageKeysEnum.CONTEST_MODAL_LAUNCH_COUNTER}`]: 2,
      // Must match the page's clock: an unlock that ends months ahead counts as invalid.
      [`general:${GeneralStorageKeysEnum.PINCODE_EXPIRE_TIME}`]: time.getTime() + HOUR,
    },
  });
  await open();
  await page.getByTestId('CONTEST_MODAL').getByRole('button', { name: texts.common.ok }).click();
  await untilAt(page, 'News');
});
