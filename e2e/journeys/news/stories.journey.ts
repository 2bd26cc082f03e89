/*
 * Drives the story viewer in a browser on a stopped clock and checks how slides advance, pause and
 * count as read. Every journey installs the page clock before it starts at News, because timers
 * created earlier would run on real time. Then openStory leaves the story with its current slide
 * partly filled. From there a test moves time itself: runFor for a known span, advanceClockUntil
 * for a state that takes an unknown one. Results are read from the bars, the route name and the
 * sandbox API.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { StoryResponse } from '@/api/content/storyRecords';
import { users } from '@sandbox/data/users';

import { whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { returnWhenLocked } from '../../support/lock';
import { getRouteName, openRoute, startAt } from '../../support/startAt';
import { advanceClockUntil, stopClock } from '../../support/transients';

/** This user has no WebSocket. A jump of the clock would close one, and a toast would cover the story. */
const user = users[1];
/**
 * In the first journey a tap on the left goes back a slide and a tap on the right goes forward.
 * The right point is also where the mouse is held down to pause.
 */
const LEFT = { x: 60, y: 400 };
const RIGHT = { x: 330, y: 400 };

const slide = (page: Page, title: string) => page.getByTestId('STORY.SLIDE').getByText(title);

/** Reads the progress in slides from the bars: 1.5 is the middle of the second slide. */
const readProgress = (page: Page) =>
  page
    .getByTestId('STORY.BAR')
    .evaluateAll((bars) => bars.reduce((sum, bar) => sum + parseFloat(bar.style.width) / 100, 0));

/** Opens a story with a stopped clock, so that no slide ends too early on a slow machine. */
async function openStory(page: Page, id: string, title: string) {
  await stopClock(page);
  // The opening itself needs the clock to move.
  const opening = openRoute(page, 'Story', { id });
  // The opening is awaited after the title is visible. Awaited first, it would hang, because
  // nothing would move the stopped clock.
  await advanceClockUntil(page, () => slide(page, title).isVisible());
  await opening;
  // A remainder above 0 means that the current bar is partly filled: 0.02 passes, while 0 is a
  // slide that has not begun. Without this wait a test could measure or pause a slide before it
  // runs.
  await advanceClockUntil(page, async () => (await readProgress(page)) % 1 > 0);
}

async function tap(page: Page, { x, y }: typeof LEFT) {
  await page.touchscreen.tap(x, y);
  // Timers started by the tap stand still until the clock moves, so each tap also spends 100 ms.
  await page.clock.runFor(100);
}

journey(
  'a user taps through a story, pauses it by a hold, and it counts as read at its end',
  async (app) => {
    const { page } = app;
    await page.clock.install();
    const callApi = await startAt(app, 'News', undefined, { user });
    await openStory(page, 'story-welcome', 'Добро пожаловать!');

    await tap(page, RIGHT);
    await slide(page, 'Гараж всегда под рукой').waitFor();
    await tap(page, LEFT);
    await slide(page, 'Добро пожаловать!').waitFor();

    await page.mouse.move(RIGHT.x, RIGHT.y);
    await page.mouse.down();
    await page.clock.runFor(100);
    // The 100 ms before this reading let the hold take effect, so the later comparison can be
    // exact.
    const held = await readProgress(page);
    // A run of 6000 ms further down is enough to bring up the next slide, so 7000 ms would show a
    // hold that does not pause.
    await page.clock.runFor(7000);
    assert.equal(await readProgress(page), held);
    assert.equal(await page.getByTestId('STORY.HEADER').evaluate(({ style }) => style.opacity), '0');
    await page.mouse.up();
    await page.clock.runFor(1000);
    const released = await readProgress(page);
    // Above the held value means that the slide runs again. Below 1 means that it is still the
    // first slide: a release taken for a tap on the right would have moved on.
    assert.ok(released > held && released < 1, 'the slide must continue where it was paused');

    await tap(page, RIGHT);
    const like = page.getByRole('button', { name: 'Like', exact: true });
    await like.tap();
    await like.and(page.locator('[aria-pressed="true"]')).waitFor();

    // No tap here: the second slide has to end by itself after the like.
    await page.clock.runFor(6000);
    await slide(page, 'Присоединяйтесь к сообществу').waitFor();
    await tap(page, RIGHT);
    await page.clock.runFor(5000);
    // Three full bars add up to 3. The story is still open at its end, and goes back to News only
    // as more time passes.
    assert.deepEqual([await readProgress(page), await getRouteName(page)], [3, 'Story']);
    await advanceClockUntil(page, async () => (await getRouteName(page)) === 'News');

    const readStory = () => callApi<StoryResponse>('/content/v1/stories/story-welcome');
    // The server is polled, because the request that marks the story as read may still be under
    // way when News appears.
    await advanceClockUntil(page, async () => (await readStory()).isRead);
    // Pages count from zero, so this is the second slide, where the like was given.
    assert.equal((await readStory()).pages[1]?.reaction, 1);
  },
  // With reduced motion an animation would end at once, but a slide must still take its time.
  { context: { reducedMotion: 'reduce' } },
);

journey('typing a comment pauses the story, and a refused comment can be sent again', async (app) => {
  const { page, texts, control } = app;
  await page.clock.install();
  await startAt(app, 'News', undefined, { user });
  await openStory(page, 'story-garage', 'Запуск из дома');

  const field = page.getByPlaceholder(texts.about.comment);
  const send = page.getByRole('button', { name: texts.about.send });
  await field.fill('Очень удобно');
  await advanceClockUntil(page, () => send.isVisible());
  // The clock runs on with text in the field. A story that did not pause could reach its end and
  // leave the route.
  await page.clock.runFor(7000);
  assert.equal(await getRouteName(page), 'Story');

  app.expectConsoleErrors(/status of 503/);
  // The fault applies once, so the first attempt gets the 503 and the second reaches the real
  // handler.
  await control('faults', {
    path: '*/comment*',
    status: 503,
    body: { message: 'Попробуйте позже' },
    times: 1,
  });
  await send.tap();
  await advanceClockUntil(page, () => page.getByText('Попробуйте позже').isVisible());
  assert.equal(await field.inputValue(), 'Очень удобно');

  await whenNotBusy(send).tap();
  await advanceClockUntil(page, () => page.getByText(texts.about.sentComment).isVisible());
  assert.equal(await field.inputValue(), '');
  // Clearing the field after a successful send must not count as leaving it empty.
  assert.equal(await page.getByText(texts.about.thisFieldRequired).count(), 0);
  const requests = await control<{ status: number }[]>('requests?path=/content/v1/stories/story-garage/');
  // Other requests under the same path may come earlier, so just the last two are compared: the
  // refused attempt, then the accepted one.
  assert.deepEqual(requests.map(({ status }) => status).slice(-2), [503, 204]);
});

journey('a story pauses while the app is locked, and does not close the lock', async (app) => {
  const { page } = app;
  await page.clock.install();
  await startAt(app, 'News', undefined, { user });
  await openStory(page, 'story-shop', 'Подарки автолюбителям');

  await returnWhenLocked(page);
  await advanceClockUntil(page, async () => (await getRouteName(page)) === 'Lock');
  // A story that kept running behind the lock could end in this time and navigate away from it.
  await page.clock.runFor(7000);
  assert.equal(await getRouteName(page), 'Lock');
});

journey(
  'a story whose first picture does not load still runs, and counts as read when it is closed',
  async (app) => {
    const { page, texts, control } = app;
    // Set before the app starts, so that no picture can load ahead of the fault.
    await control('faults', { path: '/images/1080x2340/*', kind: 'hang' });
    await page.clock.install();
    await startAt(app, 'News', undefined, { user });
    const cover = page.getByRole('button', { name: 'Обмен с выгодой' });
    const readBorder = () => cover.evaluate((box) => getComputedStyle(box).borderColor);
    // The colour of the cover's border tells read from unread. It is compared with its own earlier
    // value, so the test does not depend on a theme.
    const unreadBorder = await readBorder();

    await openStory(page, 'story-tradein', 'Меняем старый на новый');
    await tap(page, RIGHT);
    await slide(page, 'Выгода до 200 000 ₽').waitFor();
    await page.getByTestId('STORY.HEADER').getByRole('button', { name: texts.common.close }).tap();
    await advanceClockUntil(
      page,
      async () => (await cover.isVisible()) && (await readBorder()) !== unreadBorder,
    );
  },
);

journey('a like is undone when its request fails, and an unsafe exit link closes the story', async (app) => {
  const { page, control } = app;
  app.expectConsoleErrors(/status of 503/);
  await page.clock.install();
  const callApi = await startAt(app, 'News', undefined, { user });
  const path = '/content/v1/stories/story-shop';
  const story = await callApi<StoryResponse>(path);
  // The story is cut to its first page, so the end of that slide is the end of the story, where
  // the exit link comes into play.
  const pages = [{ ...story.pages[0], isFeedback: true, exitLink: 'javascript:alert(1)' }];
  await control('faults', { path, status: 200, body: { ...story, pages } });
  // Without a limit on times, each reaction request fails, and the saved reaction stays as it was.
  await control('faults', { path: '*/reaction*', status: 503 });
  await openStory(page, 'story-shop', 'Подарки автолюбителям');

  const like = page.getByRole('button', { name: 'Like', exact: true });
  // The wait for the response starts together with the tap, since a wait begun afterwards could
  // miss a fast answer.
  await Promise.all([page.waitForResponse((response) => response.status() === 503), like.tap()]);
  // Hold the slide, so that it does not end before the refetch restores the saved reaction.
  await page.mouse.move(RIGHT.x, RIGHT.y);
  await page.mouse.down();
  await page.clock.runFor(1000);
  await advanceClockUntil(page, async () => (await like.getAttribute('aria-pressed')) === 'false');
  await page.mouse.up();

  await page.clock.runFor(6000);
  await advanceClockUntil(page, async () => (await getRouteName(page)) === 'News');
});
