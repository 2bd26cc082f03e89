import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { findButton } from '../../support/buttons';
import { getFingers } from '../../support/fingers';
import { journey } from '../../support/journey';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { untilStill } from '../../support/untilStill';

const MIDDLE = { x: 195, y: 420 };

/** The post in the middle of the screen, and how far down it begins. */
const getPlace = (page: Page) =>
  page.evaluate(({ x, y }) => {
    const post = document.elementFromPoint(x, y)?.closest('[data-testid="FEED_POST"]');
    return { text: post?.textContent, top: Math.round(post?.getBoundingClientRect().top ?? NaN) };
  }, MIDDLE);

journey('the feed is where it was when one returns from the comments of a post', async (app) => {
  const { page } = app;
  await startAt(app, 'Community');
  const feed = page.getByTestId('POST_FEED');
  await feed.getByTestId('FEED_POST').first().waitFor();
  const { swipe } = await getFingers(page);
  for (let screen = 0; screen < 8; screen++) {
    await swipe({ ...MIDDLE, y: 650 }, { ...MIDDLE, y: 200 });
    await untilStill(feed.getByTestId('FEED_POST').first());
  }

  const { text } = await getPlace(page);
  assert.ok(text);
  const comments = feed.getByTestId('FEED_POST').filter({ hasText: text }).getByTestId('COMMENT_ICON');
  await comments.scrollIntoViewIfNeeded();
  const place = await getPlace(page);
  await comments.tap();
  await untilAt(page, 'PostComments');
  await page.getByTestId('POST_COMMENTS').getByTestId('COMMENT_INPUT').waitFor();
  await findButton(page, 'Back').tap();
  await untilAt(page, 'Community');
  await untilStill(feed.getByTestId('FEED_POST').first());
  assert.deepEqual(await getPlace(page), place);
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
  assert.notEqual(await feed.evaluate((list) => list.scrollTop), 0);

  await openRoute(page, 'CommunityPostDetail', { id: 'post-5' });
  await page.getByTestId('POST_DETAIL').getByRole('link', { name: '#город' }).first().tap();
  await untilAt(page, 'Community');
  await findButton(feed, '#город').waitFor();
  await page.waitForFunction((list) => list!.scrollTop === 0, await feed.elementHandle());
});
