/*
 * Tests pictures and videos with touches: playing, stopping, enlarging and turning pages. What
 * counts as playing is read from the video elements themselves, and each change is awaited as an
 * exact number of playing videos, so an extra one fails as well as a missing one. The clips are
 * made to loop before the app starts, because a count of 0 must mean that the app stopped them.
 * Gestures use coordinates measured on the page, which hold only while the picture stands still.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { getMiddle, getTouchscreen } from '../../support/fingers';
import { journey } from '../../support/journey';
import { returnWhenLocked } from '../../support/lock';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { startAt, untilAt } from '../../support/startAt';
import { untilStill } from '../../support/untilStill';

const findPost = (page: Page, text: string) =>
  page.getByTestId('FEED_POST').filter({ hasText: text }).first();
const playButton = (scope: Locator) => scope.getByRole('button', { name: 'Play the video' }).first();

/**
 * A video counts once it has moved past its first moment, so one that was merely asked to play
 * does not. With 0 the wait also passes if there is no video element at all.
 */
const waitForPlaying = (page: Page, count: number) =>
  page.waitForFunction(
    (expected) =>
      [...document.querySelectorAll('video')].filter((video) => !video.paused && video.currentTime > 0)
        .length === expected,
    count,
  );

/** The picture is lower than its box. The button must be 16 px above the end of the picture, not of the box. */
const untilSoundButtonIsOnPicture = async (post: Locator) =>
  post.page().waitForFunction(
    ([image, button]) => {
      // The picture is scaled to fit and centred. One of 600 × 300 in a box of 300 × 300 is shown
      // 150 high, so it ends 225 px below the top of the box, and the button must end at 209. The
      // check that the picture is at least 20 px lower than the box keeps the test from passing
      // when the two ends coincide.
      const { naturalHeight, naturalWidth } = image as HTMLImageElement;
      const { top, width, height } = image!.getBoundingClientRect();
      const shownHeight = naturalHeight * Math.min(width / naturalWidth, height / naturalHeight);
      const distance = top + (height + shownHeight) / 2 - button!.getBoundingClientRect().bottom;
      return shownHeight < height - 20 && Math.abs(distance - 16) < 1;
    },
    [
      await post.getByTestId('COMMUNITY.VIDEO').locator('img').first().elementHandle(),
      await post.getByRole('button', { name: 'Turn the sound on' }).first().elementHandle(),
    ],
  );

/** Without a loop a clip could end by itself, and the journey would take that for a stop by the app. */
const loopVideos = (page: Page) =>
  page.addInitScript("addEventListener('play', ({ target }) => (target.loop = true), true)");

journey(
  'a guest scrolls the feed, plays one video at a time, and must sign in to like a post',
  async (app) => {
    const { page, control } = app;
    // Must come before the start, as the script is added to pages that are loaded afterwards.
    await loopVideos(page);
    // Makes the video's picture lower than its box.
    await page.route(/road-E4574C-clip/, async (route) => {
      // Replaces the first size in the address, so "300x300" becomes "600x300" and the picture is
      // twice as wide as high.
      const url = route
        .request()
        .url()
        .replace(/\d+x\d+/, '600x300');
      await route.continue({ url });
    });
    await startAt(app, 'Community', undefined, { user: 'guest' });
    const first = findPost(page, 'Утро, пустая трасса');
    await playButton(first).scrollIntoViewIfNeeded();
    // No video element may exist until someone asks to play.
    assert.equal(await page.locator('video').count(), 0);
    await untilSoundButtonIsOnPicture(first);

    app.expectConsoleErrors(/\/clips\//);
    await control('faults', { path: '/clips/*', status: 503, times: 1 });
    // The wait is set up before the tap. It shows that the refused request was made, so the second
    // tap is a true retry.
    const refusal = page.waitForRequest(/\/clips\//);
    await playButton(first).tap();
    await refusal;
    await playButton(first).tap();
    await waitForPlaying(page, 1);

    // The repost shows the same video.
    const fingers = await getTouchscreen(page);
    const scrollOn = () => fingers.swipe({ x: 200, y: 650 }, { x: 200, y: 250 });
    const repost = findPost(page, 'Вот так и надо');
    // Each swipe moves the feed up by as much as 400 px. The loop goes on until the repost is
    // drawn, and the first video must have stopped by then.
    while (!(await repost.isVisible())) await scrollOn();
    await waitForPlaying(page, 0);
    await playButton(repost).tap();
    await waitForPlaying(page, 1);

    const countPages = async () =>
      (await control<unknown[]>('requests?operation=communityPostV3ControllerFindMany')).length;
    // Scrolls until the feed has asked for three pages, which takes the playing repost far out of
    // view.
    while ((await countPages()) < 3) await scrollOn();
    await waitForPlaying(page, 0);

    await page.getByTestId('LIKE_ICON').last().click();
    await page.waitForURL(/onboarding/);
  },
);

journey(
  'a pinch enlarges a photo, a double tap likes it, and a video stops at a swipe and at the lock',
  async (app) => {
    const { page } = app;
    await loopVideos(page);
    await startAt(app, 'CommunityPostDetail', { id: 'post-album' });
    const post = findPost(page, 'Выходные в пяти кадрах');
    const photo = post.getByTestId('COMMUNITY.PHOTO').first();
    await untilStill(photo);
    const frame = (await photo.boundingBox())!;
    const { x, y } = await getMiddle(photo);
    const fingers = await getTouchscreen(page);

    // The fingers start 80 px apart and end 160 px apart, which doubles the picture. Their middle
    // goes down by 30 px, and the picture must follow it.
    await fingers.putDown({ x: x - 40, y }, { x: x + 40, y });
    await fingers.moveTo({ x: x - 80, y: y + 30 }, { x: x + 80, y: y + 30 });
    const lifted = page.getByTestId('COMMUNITY.LIFTED_PHOTO');
    await page.waitForFunction(
      ([view, width]) => Math.abs(view!.getBoundingClientRect().width - 2 * width) < 2,
      [await lifted.elementHandle(), frame.width] as const,
    );
    await retryUntilPasses(async () => {
      const middle = await getMiddle(lifted);
      // Rounding a small negative number gives -0, which the strict comparison tells apart from 0.
      // The "|| 0" turns it into 0.
      assert.deepEqual([Math.round(middle.x - x) || 0, Math.round(middle.y - y)], [0, 30]);
    });
    await fingers.lift();
    // The enlarged copy must be gone, or it would receive the double tap.
    await lifted.waitFor({ state: 'detached' });

    await page.mouse.dblclick(x, y);
    await post.locator('[data-testid="LIKE_ICON"][aria-pressed="true"]').waitFor();

    // With 1 the finger goes 300 px to the left, to the next picture, and with -1 it goes back.
    const turnPage = (direction: number) =>
      fingers.swipe({ x: x + 150 * direction, y }, { x: x - 150 * direction, y });
    await turnPage(1);
    await playButton(post).tap();
    await waitForPlaying(page, 1);
    await turnPage(-1);
    await waitForPlaying(page, 0);

    await playButton(post).tap();
    await waitForPlaying(page, 1);
    await returnWhenLocked(page);
    await waitForPlaying(page, 0);
    await untilAt(page, 'Lock');
  },
);
