/*
 * Covers what one member can do to another, and how profiles and posts behave when requests fail.
 * Most steps pair a refused request with a repeated one, and compare the page with what the API or
 * the sandbox has stored. Screens opened earlier can remain in the document, so the waits are
 * limited to visible elements or to one screen. The journeys also separate a failure that may
 * pass, which offers another try, from something that does not exist, which leads to a "not found"
 * text or screen.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { CommunityUserResponse } from '@/api/community/userRecords';
import type { CommunityReport } from '@sandbox/data/community/records';

import { findButton, untilDisabled } from '../../support/buttons';
import { delayRequests } from '../../support/delayRequests';
import { journey } from '../../support/journey';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { waitForTransient } from '../../support/transients';

/**
 * The number must match in full, so 1 is not found in 11. Hidden copies of the same counter are
 * left out.
 */
const waitForCount = (page: Page, list: 'FOLLOWERS' | 'FOLLOWING', count: number) =>
  page
    .getByTestId(`PROFILE_${list}`)
    .getByText(String(count), { exact: true })
    .filter({ visible: true })
    .waitFor();

journey('a user follows, blocks and reports a member, each after a failed request', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of (404|503)/);
  const failOnce = (path: string, message: string) =>
    control('faults', {
      path: `/community/v3/profile/${path}`,
      method: 'POST',
      status: 503,
      body: { message },
      times: 1,
    });
  const button = (name: string) => findButton(page, name);
  const dialog = page.getByRole('dialog');
  // Waits for an earlier dialog to close, opens the menu and returns the option once it can be
  // pressed. The trial click makes all the checks of a click but does not press.
  const findOption = async (name: string) => {
    await dialog.waitFor({ state: 'hidden' });
    await button('Profile options').click();
    const option = dialog.getByRole('button', { name });
    await option.click({ trial: true });
    return option;
  };
  const pick = async (name: string) => (await findOption(name)).click();
  // "Спам" has 4 characters, one below the minimum of 5, so the button must be disabled. The
  // exclamation mark makes it 5. The number of clicks lets a caller press twice in a row.
  const complain = async (clickCount = 1) => {
    await pick('Report');
    const form = page.getByTestId('REPORT_FORM');
    await form.getByRole('radio', { name: 'Рассылает спам' }).click();
    await form.getByRole('textbox').fill('Спам');
    await form.getByText('must be at least 5').waitFor();
    await untilDisabled(form.getByRole('button'));
    await form.getByRole('textbox').fill('Спам!');
    await form.getByRole('button').click({ clickCount });
  };

  await page.clock.install();
  const callApi = await startAt(app, 'CommunityProfile', { id: 'member-dealer' });
  await page.getByTestId('PROFILE_TILE.post-dealer').waitFor();

  await failOnce('followings/add', 'Не вышло подписаться');
  await waitForTransient(page.getByText('Не вышло подписаться'), { cause: () => button('Follow').click() });
  // The wait for the answer begins before the click, so a quick answer is not missed.
  await Promise.all([page.waitForResponse(/followings\/add/), button('Follow').click()]);
  await button('You subscribed').waitFor();
  await waitForCount(page, 'FOLLOWERS', 1);

  await failOnce('*/add-to-blacklist', 'Не вышло заблокировать');
  // Found beforehand, so that the click alone is the cause of the short-lived message, and opening
  // the menu is not part of it.
  const block = await findOption('Block');
  await waitForTransient(page.getByText('Не вышло заблокировать'), { cause: () => block.click() });
  // Waits for the member's own record to say that it is blocked, not just for the request to
  // block. An answer without readable JSON counts as a no and does not break the wait.
  const isBlockedResponse = async (response: { url(): string; json(): Promise<CommunityUserResponse> }) =>
    response.url().endsWith('/users/member-dealer') &&
    !!(await response.json().catch(() => undefined))?.isBlocked;
  await Promise.all([page.waitForResponse(isBlockedResponse), pick('Block')]);

  await failOnce('*/set-report', '');
  await complain();
  await dialog.getByText('Could not send the report').waitFor();
  await dialog.getByRole('button', { name: 'Close' }).click();
  // The request is held back, so the second click of the pair comes while the first report is
  // still on its way.
  const letThrough = await delayRequests(page, '**/set-report');
  await complain(2);
  letThrough();
  await dialog.getByText('Thank you!').waitFor();
  await dialog.getByRole('button', { name: 'Close' }).click();
  const reports = await control<CommunityReport[]>('community/reports');
  // One refused report and one double click must leave a single record, with the longer text.
  assert.deepEqual(
    reports.map(({ subjectId, reason, description }) => [subjectId, reason, description]),
    [['member-dealer', 'reason-spam', 'Спам!']],
  );

  await Promise.all([page.waitForResponse(/remove-from-blacklist/), pick('Unlock')]);
  // Blocking and unblocking must not end the subscription made earlier.
  const { isFollow, isBlocked } = await callApi<CommunityUserResponse>('/community/v1/users/member-dealer');
  assert.deepEqual({ isFollow, isBlocked }, { isFollow: true, isBlocked: false });

  await openRoute(page, 'CommunityProfile', { id: 'member-of-nothing' });
  await page.getByText("Looks like this user doesn't exist").waitFor();
  await button('Back').click();
  await page.waitForURL(/\/community$/);
});

journey('during an outage no profile or post is shown as deleted', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of (404|503)/);
  const callApi = await startAt(app, 'Community');
  // Has no limit on the number of failures, so the outage lasts until the faults are deleted
  // below.
  await control('faults', { path: '/community/v3/*', method: 'GET', status: 503 });
  // Looks at visible buttons, since each screen opened during the outage may have one.
  const retry = page.getByRole('button', { name: texts.common.tryAgain }).filter({ visible: true });
  await openRoute(page, 'CommunityProfile', { id: 'member-rita' });
  await retry.waitFor();
  await openRoute(page, 'CommunityCreateRepost', { postId: 'post-5' });
  await page.getByTestId('CREATE_REPOST').getByRole('button', { name: texts.common.tryAgain }).waitFor();
  await openRoute(page, 'CommunityPostDetail', { id: 'post-5' });
  const detail = page.getByTestId('POST_DETAIL');
  await detail.getByRole('button', { name: texts.common.tryAgain }).waitFor();

  // Ends the outage. The post is then loaded by the button on the same screen, without opening it
  // again.
  await fetch(`${app.sandboxUrl}/sandbox/faults`, { method: 'DELETE' });
  await detail.getByRole('button', { name: texts.common.tryAgain }).click();
  await detail.getByTestId('LIKE_ICON').waitFor();
  // The contrast to the outage: here the server does answer, and the text about a missing post is
  // right.
  await openRoute(page, 'CommunityPostDetail', { id: 'no-such-post' });
  await page.getByText(texts.community.notFound).waitFor();

  // A repost or a comment for a post that was deleted meanwhile leads to the "not found" screen.
  const deletePost = (id: string) => callApi(`/community/v3/posts/${id}`, undefined, 'DELETE');
  await openRoute(page, 'CommunityCreateRepost', { postId: 'post-album' });
  const repost = page.getByTestId('CREATE_REPOST').filter({ hasText: 'Выходные в пяти' });
  // The post must be on the screen before it is deleted, otherwise the journey would test the
  // opening of a missing post and not the sending.
  await repost.waitFor();
  await deletePost('post-album');
  await findButton(repost, texts.community.repost.post).click();
  await untilAt(page, 'NotFound');
  await openRoute(page, 'PostComments', { postId: 'post-3' });
  const field = page.getByTestId('COMMENT_INPUT');
  await field.fill('Ещё здесь?');
  // Deleted after the text is typed, so sending is the first action that can meet the missing
  // post.
  await deletePost('post-3');
  await page.getByTestId('SEND_MESSAGE_BUTTON').click();
  await field.waitFor({ state: 'detached' });
  await untilAt(page, 'NotFound');
});

journey('a profile keeps the chosen view, and followers stay listed if removal fails', async (app) => {
  const { page, control, expectConsoleErrors } = app;
  expectConsoleErrors(/status of 503/);
  const callApi = await startAt(app, 'CommunityMyProfile');
  const button = (name: string) => findButton(page, name);

  // The wheel acts where the mouse is, so the pointer is first put on the tiles. Then they are
  // moved sideways by 390 px to the other view.
  await page.getByTestId('PROFILE_TILE.post-album').hover();
  await page.mouse.wheel(390, 0);
  // The choice must be stored before the profile is left, as the end of the journey relies on it.
  await page.waitForFunction(() => localStorage.getItem('general:profileView') === '1');

  await page.getByTestId('PROFILE_FOLLOWERS').click();
  await control('faults', {
    path: '/community/v3/profile/followers/remove',
    method: 'POST',
    status: 503,
    times: 1,
  });
  // The refused answer is awaited first, so the 8 is read after the attempt and is not just the
  // number from before it.
  await Promise.all([page.waitForResponse(/followers\/remove/), button('Delete: Тихий Глеб').click()]);
  await waitForCount(page, 'FOLLOWERS', 8);
  // The same button again: the follower must still be listed, and now the count falls from 8 to 7.
  await Promise.all([page.waitForResponse(/followers\/remove/), button('Delete: Тихий Глеб').click()]);
  await waitForCount(page, 'FOLLOWERS', 7);

  await page.getByTestId('COMMUNITY_PEOPLE_LIST').getByTestId('PROFILE_FOLLOWING').click();
  await button('Команда ARVEL').waitFor();
  // count() does not wait, so the row is awaited above. Otherwise 0 could just mean that the list
  // is still empty.
  assert.equal(await button('Unfollow: Команда ARVEL').count(), 0);
  await Promise.all([page.waitForResponse(/followings\/remove/), button('Unfollow: Озёрная Рита').click()]);
  await waitForCount(page, 'FOLLOWING', 2);
  const me = await callApi<CommunityUserResponse>('/community/v3/profile');
  // The stored numbers must agree with the two shown on the page.
  assert.deepEqual([me.amountFollowers, me.amountFollowings], [7, 2]);

  await button('Back').click();
  const card = page.getByTestId('PROFILE_CARD.post-album');
  await card.waitFor();
  // A card that begins left of 390 lies within the first screen's width. In the view that was not
  // chosen it would be off to the side.
  assert.ok((await card.boundingBox())!.x < 390, 'the view with rows must still be selected');
  await card.getByText('#выходные').first().click();
  await page.waitForURL(/\/community$/);
});

journey(
  "unfollowing an author in a post's menu changes the count on the user's profile at once",
  async (app) => {
    const { page, texts, control } = app;
    await startAt(app, 'CommunityMyProfile');
    // The starting number is confirmed, so that the 2 at the end is known to be a change.
    await waitForCount(page, 'FOLLOWING', 3);
    await openRoute(page, 'CommunityPostDetail', { id: 'post-portrait' });
    await page.getByRole('button', { name: 'Post options' }).filter({ visible: true }).first().click();
    // The request is left hanging, so the new number cannot wait for the server's consent: 3 must
    // become 2 by the app's own doing.
    await control('faults', {
      path: '/community/v3/profile/followings/remove',
      method: 'POST',
      kind: 'hang',
    });
    await page.getByRole('dialog').getByText(texts.community.profile.cancelSubscription).click();
    await openRoute(page, 'CommunityMyProfile');
    await waitForCount(page, 'FOLLOWING', 2);
  },
);
