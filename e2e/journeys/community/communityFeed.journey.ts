/*
 * Drives the feed, the comments, the reposts and the search as a user would, and makes chosen
 * requests fail in between. A fault is set just before the action that has to meet it, then the
 * action is repeated and must succeed. Helpers at the top deal with gestures and with the question
 * whether something is really visible, since an element can be in the document and still be
 * covered. Where the page alone proves too little, the API is asked as well.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';

import { users } from '@sandbox/data/users';

import { findButton, whenNotBusy } from '../../support/buttons';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, prepareStart, start, startAt, untilAt } from '../../support/startAt';
import { waitForTransient } from '../../support/transients';
import { untilStill } from '../../support/untilStill';

const PHOTO = 'sandbox/pictures/carWash.jpg';

/** Starts at the right edge, where the row has no buttons. */
async function swipeLeft(row: Locator): Promise<void> {
  // The order matters: scrolling moves the row, and a box measured before it rests would send the
  // mouse to an old place.
  await row.scrollIntoViewIfNeeded();
  await untilStill(row);
  const { mouse } = row.page();
  const { x, y, width } = (await row.boundingBox())!;
  // For a row at x = 0 that is 390 wide, the mouse goes down at 382 and is released at 60, a drag
  // of 322 px to the left. The 12 steps produce moves in between, as a gesture needs more than one
  // jump.
  await mouse.move(x + width - 8, y + 8);
  await mouse.down();
  await mouse.move(x + 60, y + 8, { steps: 12 });
  await mouse.up();
}

/** Waits until the text is on the screen and not covered. */
const untilSeen = (text: Locator) =>
  retryUntilPasses(async () =>
    assert.ok(
      await text.evaluate((element) => {
        // Looks 4 px inside the top left corner. Off the screen elementFromPoint gives null, and
        // contains(null) is false, so both a covered and a scrolled-away element fail.
        const { left, top } = element.getBoundingClientRect();
        return element.contains(document.elementFromPoint(left + 4, top + 4));
      }),
      `${String(text)} is covered or off the screen`,
    ),
  );

journey('a user rates and reports a comment, replies with a photo and deletes the reply', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 500/, /Warning on delete comment/);
  // Installed before the app starts, so that the timers the app sets run on this clock.
  await page.clock.install();
  await startAt(app, 'PostComments', { postId: 'post-3' });
  const comment = (text: string) => page.getByTestId('COMMENT').filter({ hasText: text }).first();
  // Without a message the body stays undefined, and the answer carries just the status.
  const failNext = (path: string, method: string, message?: string) =>
    control('faults', { path, method, status: 500, times: 1, body: message && { message } });
  const greeting = comment('Собаке привет!');

  await findButton(greeting, 'Dislike').click();
  await greeting.getByText('Dislikes: 1').waitFor();
  await findButton(greeting, 'Like').click();
  // Text is otherwise matched by part and without regard to case, so "Dislikes: 1" would pass for
  // "Likes: 1".
  await greeting.getByText('Likes: 1', { exact: true }).waitFor();
  await greeting.getByText('Dislikes: 0').waitFor();

  const send = page.getByTestId('SEND_MESSAGE_BUTTON');
  // Nothing has been typed yet, so this press must bring up the message about a required field.
  await send.click();
  await page.getByText('This field is required').waitFor();
  await findButton(greeting, 'Answer').click();
  await page.getByText('Ваш ответ @Озёрная Рита').waitFor();
  await page.getByTestId('COMMENT_INPUT').fill('Передам! #собака');
  // The wait for the chooser begins together with the click, otherwise the event could pass before
  // anyone listens.
  const [library] = await Promise.all([
    page.waitForEvent('filechooser'),
    findButton(page, 'Add a photo').click(),
  ]);
  await library.setFiles([PHOTO, PHOTO]);
  // Both photos have the same file name, and only one must be removed.
  await findButton(page.getByTestId('COMMENT_INPUT.PHOTO').nth(1), 'Delete').click();

  // The first press is refused and the second must succeed with the same text and photo, which are
  // not entered again.
  await failNext('/community/v3/posts/post-3/comments', 'POST');
  await waitForTransient(page.getByText(texts.connection.unconfirmed), { cause: () => send.click() });
  await send.click();
  await page.getByText('Ваш ответ @').waitFor({ state: 'detached' });
  const reply = comment('Передам!');
  await untilSeen(reply.getByText('Передам!'));
  // count() does not wait, so it comes after the reply is seen. Two photos were picked and one was
  // deleted, which leaves 1.
  assert.equal(await reply.getByTestId('COMMENT.PHOTO').count(), 1);

  await findButton(greeting, 'Report').click();
  await findButton(page.getByTestId('REPORT_FORM'), 'Report').click();
  await page.getByText('We will check your report and review comment').waitFor();
  await page.getByRole('dialog').getByText('Close').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  await swipeLeft(reply);
  await page.getByText('Are you sure you want to delete').waitFor();
  // This failure has its own message, because the toast of the first one may still be there.
  await failNext('/community/v3/comments/*', 'DELETE', 'Not deleted');
  await waitForTransient(page.getByText('Not deleted'), { cause: () => findButton(page, 'Delete').click() });
  // The keyboard opens the same confirmation.
  await findButton(page, 'Delete comment').first().and(page.locator(':enabled')).press('Enter');
  // The single refusal was used up by the press above, so this deletion goes through.
  await findButton(page, 'Delete').click();
  await page.getByText('Передам!').waitFor({ state: 'detached' });
});

for (const length of [15, 400]) {
  journey(`a new comment scrolls into view below ${length} others`, async (app) => {
    const { page } = app;
    // Gives access to the API before the app is opened, so the comments exist by the time the list
    // first loads.
    const callApi = await prepareStart(app, {});
    // The sentence is repeated 1, 4, 7, 10, 13, 16 and 19 times, and then the cycle starts again
    // at 1.
    for (let count = 0; count < length; count++) {
      // Rows of very different heights, so that the list cannot estimate its length.
      const comment = 'Ещё одна дорога, ещё одна собака. '.repeat(1 + (count % 7) * 3);
      await callApi('/community/v3/posts/post-3/comments', { comment });
    }
    await start(app, {});
    await openRoute(page, 'PostComments', { postId: 'post-3' });
    // The list must have rows before the new comment is sent, or there would be nothing to scroll
    // past.
    await page.getByTestId('COMMENT').first().waitFor();
    await page.getByTestId('COMMENT_INPUT').fill('И кот!');
    await page.getByTestId('SEND_MESSAGE_BUTTON').click();
    const comment = page.getByTestId('COMMENT').filter({ hasText: 'И кот!' });
    await untilSeen(findButton(comment, 'Answer'));
    // It must also be visible when the scrolling has ended.
    await untilStill(comment);
    await untilSeen(findButton(comment, 'Answer'));
  });
}

journey('a user likes a post, finds it by a hashtag, reposts it and deletes the repost', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of (404|503)/, /net::ERR_.*\/community\/v3\/posts\//);
  const callApi = await startAt(app, 'CommunityPostDetail', { id: 'post-5' }, { user: users[1] });
  const detail = page.getByTestId('POST_DETAIL');
  const heart = detail.getByTestId('LIKE_ICON');
  // Read from the page, so the journey works whether or not the post is liked at the start: it
  // expects the opposite each time.
  const wasLiked = (await heart.getAttribute('aria-pressed')) === 'true';

  // A preflight request has the same address. Without the check of the method its answer could end
  // the wait before the like is stored, and the API would be read too early.
  const saved = page.waitForResponse(
    (response) => response.url().endsWith('/post-5/like') && response.request().method() !== 'OPTIONS',
  );
  await heart.click();
  // The icon, the answer and then the stored value: the three waits show that the press reached
  // both the page and the server.
  await heart.and(page.locator(`[aria-pressed="${!wasLiked}"]`)).waitFor();
  await saved;
  assert.equal((await callApi<{ isLike: boolean }>('/community/v3/posts/post-5')).isLike, !wasLiked);

  await detail.getByRole('link', { name: '#город' }).first().click();
  const feed = page.getByTestId('POST_FEED');
  await findButton(feed, '#город').waitFor();
  const post = (text: string) => feed.getByTestId('FEED_POST').filter({ hasText: text }).first();
  await post('Ночной город после дождя').getByTestId('REPOST_ICON').click();

  const form = page.getByTestId('CREATE_REPOST');
  await form.getByRole('textbox').fill('Какие огни! #город');
  // The form is not filled again after this refusal, so the repost found below also proves that
  // the text was kept.
  await control('faults', { path: '/community/v2/reposts', method: 'POST', status: 503, times: 1 });
  await findButton(form, 'Post').click();
  await page.getByText('Failed on demand').waitFor();
  await page.getByRole('dialog').getByText('Close').click();
  await whenNotBusy(findButton(form, 'Post')).click();
  await findButton(page, 'Great').click();
  await post('Какие огни!').getByTestId('CARD_REPOST').waitFor();

  // The interface does not show the id, so it is looked up by the words. The first result is
  // taken, which relies on these words being found in the new repost first.
  const { data: newest } = await callApi<{ data: { id: string }[] }>(
    '/community/v3/find?filter[type]=post&filter[str]=Какие огни',
  );
  await openRoute(page, 'CommunityPostDetail', { id: newest[0]!.id });
  const remove = async () => {
    await detail.getByTestId('COMMUNITY.MORE_BUTTON').click();
    await findButton(page.getByRole('dialog'), 'Delete').click();
  };
  await control('faults', {
    path: '/community/v3/posts/*',
    method: 'DELETE',
    kind: 'drop-response',
    times: 1,
  });
  // The failure is awaited along with the deletion, so that the second attempt does not start
  // while the first is still open.
  await Promise.all([
    page.waitForEvent('requestfailed', (request) => request.method() === 'DELETE'),
    remove(),
  ]);
  // The same steps again from the same screen: the post must still be open after the failure, and
  // this time it must close and leave the feed.
  await remove();
  await detail.waitFor({ state: 'detached' });
  await post('Какие огни!').waitFor({ state: 'detached' });
  await untilAt(page, 'Community');
});

journey(
  'the search lists followed members first, then results, and the list of likes loads page by page',
  async (app) => {
    const { page, control, expectConsoleErrors } = app;
    expectConsoleErrors(/status of 503/);
    await startAt(app, 'Community');
    await page.getByTestId('COMMUNITY.SEARCH_BUTTON').click();
    const members = page.getByTestId('SEARCH_RESULTS.USER');
    const field = page.getByTestId('COMMUNITY_SEARCH').getByRole('textbox');
    await members.getByTestId('MEMBER_ROW').first().waitFor();

    // Set before the typing, because the search for the new words is what has to fail.
    await control('faults', { path: '/community/v3/find', method: 'GET', status: 503, times: 4 });
    await field.fill('Тимур');
    await findButton(members, 'Try again').click();
    await members.getByText('Северов Тимур').waitFor();

    await field.fill('пустая трасса');
    await members.getByText('No results found').waitFor();
    await page.getByText('Posts', { exact: true }).click();
    // Listens before the list is opened. The pattern is the encoded form of a parameter that ends
    // in "skip]=20", the request that begins after the first 20 people.
    const lastLikers = page.waitForResponse(/\/likes\?.*skip%5D=20/);
    await page.getByTestId('SEARCH_RESULTS.POST').getByText('and more 23').getByRole('link').first().click();

    // Two pages do not fill the screen, so the list loads the third one without scrolling.
    await lastLikers;
    // Counted from zero, so this is the eleventh row.
    await page.getByTestId('POST_LIKERS').getByTestId('MEMBER_ROW').nth(10).waitFor();
  },
);
