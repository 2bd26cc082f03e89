/*
 * Checks that the feed keeps its place when another screen covers it, and gives the place up when
 * a hashtag is chosen. The first journey compares the top of a post at the press with its top
 * after the return, the second leaves in the middle of a scroll, and the third expects the very
 * beginning of the list. Values that exist only for a moment are noted inside the page, because a
 * question from outside would come too late.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { RoutesByName } from '@/shell/developer/routesByName';

import { findButton } from '../../support/buttons';
import { getFingers } from '../../support/fingers';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { untilStill } from '../../support/untilStill';

/**
 * The point where the middle post is looked up. The swipes share its x and replace its y.
 */
const MIDDLE = { x: 195, y: 420 };

/** Of the page. */
declare const appRoutes: RoutesByName;

/** The words of the post in the middle of the screen, once there is one. */
const readMiddlePost = async (page: Page): Promise<string> => {
  // Keeps asking until a post with some text lies at that point, so a gap between two posts just
  // prolongs the wait.
  const text = await page.waitForFunction(
    ({ x, y }) => document.elementFromPoint(x, y)?.closest('[data-testid="FEED_POST"]')?.textContent,
    MIDDLE,
  );
  return (await text.jsonValue())!;
};

/** Of the page: the post that was pressed last, and how far down it began. */
declare const pressed: { text: string; top: number };

/** Playwright may scroll before it presses, so the place is noted at the press itself. */
const notePresses = (page: Page) =>
  page.evaluate(() =>
    addEventListener(
      'touchstart',
      ({ target }) => {
        const post = (target as Element).closest('[data-testid="FEED_POST"]');
        // A press outside the posts leaves the last note as it was.
        if (!post) return;
        const { top } = post.getBoundingClientRect();
        // Kept as a global of the page, where the journey reads it later. The top is rounded here
        // and again at the comparison, so fractions of a pixel do not matter.
        Object.assign(globalThis, { pressed: { text: post.textContent, top: Math.round(top) } });
      },
      true,
    ),
  );

journey('the feed is where it was when one returns from the comments of a post', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  const posts = feed.getByTestId('FEED_POST');
  await posts.first().waitFor();
  const { swipe } = await getFingers(page);
  for (let screen = 0; screen < 8; screen++) {
    await swipe({ ...MIDDLE, y: 650 }, { ...MIDDLE, y: 200 });
    await untilStill(posts.first());
  }

  // Added after the swipes, which also begin with a touch on a post and are of no interest.
  await notePresses(page);
  const post = posts.filter({ hasText: await readMiddlePost(page) }).first();
  await post.getByTestId('COMMENT_ICON').tap();
  await untilAt(page, 'PostComments');
  await page.getByTestId('POST_COMMENTS').getByTestId('COMMENT_INPUT').waitFor();
  const { text, top } = await page.evaluate(() => pressed);
  await findButton(page, 'Back').tap();
  await untilAt(page, 'Community');
  // The place is measured anew in each attempt, since the feed may need a moment to settle after
  // the return.
  await retryUntilPasses(async () => {
    await untilStill(posts.first());
    // One that is shown periodically may be there twice.
    const tops = await posts
      .filter({ hasText: text })
      .evaluateAll((all) => all.map((shown) => Math.round(shown.getBoundingClientRect().top)));
    assert.ok(tops.includes(top), `the post began at ${top}, and now at ${tops.join(' and ')}`);
  });
});

journey('the feed is drawn where it was hidden in the middle of a scroll', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  await feed.getByTestId('FEED_POST').first().waitFor();
  for (let time = 0; time < 6; time++) {
    await feed.evaluate((list) => {
      const scroll = () => {
        // A hidden list has no height, and that ends the loop. Without this check the scrolling
        // would go on behind the comments and after the return.
        if (!list.clientHeight) return;
        list.scrollTop += 50;
        requestAnimationFrame(scroll);
      };
      // One jump, then 50 px a frame, and the other screen is opened in the same call. The feed is
      // therefore hidden while it is still moving.
      list.scrollTop += 500;
      scroll();
      appRoutes.open('PostComments', { postId: 'post-3' });
    });
    await page.getByTestId('POST_COMMENTS').getByTestId('COMMENT_INPUT').waitFor();
    await findButton(page, 'Back').tap();
    await untilAt(page, 'Community');
    // A post must be found at three heights of the screen, so a feed that comes back blank or half
    // drawn fails.
    await page.waitForFunction(() =>
      [200, 400, 600].every((y) => document.elementFromPoint(195, y)?.closest('[data-testid="FEED_POST"]')),
    );
  }
});

journey('a hashtag that is pressed in a post leads to the top of its posts', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  const posts = feed.getByTestId('FEED_POST');
  await posts.first().waitFor();
  const { swipe } = await getFingers(page);
  for (let screen = 0; screen < 5; screen++) {
    await swipe({ ...MIDDLE, y: 650 }, { ...MIDDLE, y: 200 });
    await untilStill(posts.first());
  }
  // Without a scrolled feed the last check would pass even if the hashtag left the place alone.
  assert.notEqual(await feed.evaluate((list) => list.scrollTop), 0);

  await openRoute(page, 'CommunityPostDetail', { id: 'post-5' });
  await page.getByTestId('POST_DETAIL').getByRole('link', { name: '#город' }).first().tap();
  await untilAt(page, 'Community');
  await findButton(feed, '#город').waitFor();
  await page.waitForFunction((list) => list!.scrollTop === 0, await feed.elementHandle());
});
