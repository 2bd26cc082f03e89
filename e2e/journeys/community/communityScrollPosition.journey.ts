import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { RoutesByName } from '@/shell/developer/routesByName';

import { findButton } from '../../support/buttons';
import { getTouchscreen } from '../../support/fingers';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { untilStill } from '../../support/untilStill';

const MIDDLE = { x: 195, y: 420 };

/** A global of the page. */
declare const appRoutes: RoutesByName;

/** Waits until a post is in the middle of the screen. Returns its text. */
const readMiddlePost = async (page: Page): Promise<string> => {
  const text = await page.waitForFunction(
    ({ x, y }) => document.elementFromPoint(x, y)?.closest('[data-testid="FEED_POST"]')?.textContent,
    MIDDLE,
  );
  return (await text.jsonValue())!;
};

/** A global of the page: the text and the top edge of the post that was tapped last. */
declare const tapped: { text: string; top: number };

/** Playwright may scroll before it taps, so the position is recorded at the tap itself. */
const recordTaps = (page: Page) =>
  page.evaluate(() =>
    addEventListener(
      'touchstart',
      ({ target }) => {
        const post = (target as Element).closest('[data-testid="FEED_POST"]');
        if (!post) return;
        const { top } = post.getBoundingClientRect();
        Object.assign(globalThis, { tapped: { text: post.textContent, top: Math.round(top) } });
      },
      true,
    ),
  );

journey('the feed keeps its scroll position after Back from the comments of a post', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  const posts = feed.getByTestId('FEED_POST');
  await posts.first().waitFor();
  const { swipe } = await getTouchscreen(page);
  for (let screen = 0; screen < 8; screen++) {
    await swipe({ ...MIDDLE, y: 650 }, { ...MIDDLE, y: 200 });
    await untilStill(posts.first());
  }

  await recordTaps(page);
  const post = posts.filter({ hasText: await readMiddlePost(page) }).first();
  await post.getByTestId('COMMENT_ICON').tap();
  await untilAt(page, 'PostComments');
  await page.getByTestId('POST_COMMENTS').getByTestId('COMMENT_INPUT').waitFor();
  const { text, top } = await page.evaluate(() => tapped);
  await findButton(page, 'Back').tap();
  await untilAt(page, 'Community');
  await retryUntilPasses(async () => {
    await untilStill(posts.first());
    // The feed repeats some posts, so the post may be there twice.
    const tops = await posts
      .filter({ hasText: text })
      .evaluateAll((all) => all.map((shown) => Math.round(shown.getBoundingClientRect().top)));
    assert.ok(tops.includes(top), `the post was at ${top}, and is now at ${tops.join(' and ')}`);
  });
});

journey('the feed shows posts again after it was hidden in the middle of a scroll', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  await feed.getByTestId('FEED_POST').first().waitFor();
  for (let time = 0; time < 6; time++) {
    await feed.evaluate((list) => {
      const scroll = () => {
        if (!list.clientHeight) return;
        list.scrollTop += 50;
        requestAnimationFrame(scroll);
      };
      list.scrollTop += 500;
      scroll();
      appRoutes.open('PostComments', { postId: 'post-3' });
    });
    await page.getByTestId('POST_COMMENTS').getByTestId('COMMENT_INPUT').waitFor();
    await findButton(page, 'Back').tap();
    await untilAt(page, 'Community');
    await page.waitForFunction(() =>
      [200, 400, 600].every((y) => document.elementFromPoint(195, y)?.closest('[data-testid="FEED_POST"]')),
    );
  }
});

journey('a tap on a hashtag in a post opens the top of the feed for that hashtag', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  const posts = feed.getByTestId('FEED_POST');
  await posts.first().waitFor();
  const { swipe } = await getTouchscreen(page);
  for (let screen = 0; screen < 5; screen++) {
    await swipe({ ...MIDDLE, y: 650 }, { ...MIDDLE, y: 200 });
    await untilStill(posts.first());
  }
  assert.notEqual(await feed.evaluate((list) => list.scrollTop), 0);

  await openRoute(page, 'CommunityPostDetail', { id: 'post-5' });
  await page.getByTestId('POST_DETAIL').getByRole('link', { name: '#город' }).first().tap();
  await untilAt(page, 'Community');
  await findButton(feed, '#город').waitFor();
  await page.waitForFunction((list) => list!.scrollTop === 0, await feed.elementHandle());
});
