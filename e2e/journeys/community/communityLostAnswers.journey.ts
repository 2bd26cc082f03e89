/*
 * Checks what happens when a request to publish fails on the network side. In the first journey
 * the answer is lost, and the app must finish as if it had arrived, without sending a post or a
 * repost twice. In the second a request fails before the same words are sent again, and they must
 * still become a second comment. Together they guard both errors: a duplicate, and a real comment
 * taken for one.
 */
import assert from 'node:assert/strict';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityPostResponse } from '@/api/community/postRecords';

import { findButton } from '../../support/buttons';
import { journey } from '../../support/journey';
import { soon } from '../../support/soon';
import { openRoute, startAt, untilAt } from '../../support/startAt';

journey('a post, a repost and a comment whose answers are lost are published once', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const { common, community } = texts;
  const loseAnswer = (path: string) =>
    control('faults', { path, method: 'POST', kind: 'drop-answer', times: 1 });
  const failToList = (path: string) => control('faults', { path, method: 'GET', status: 503, times: 1 });
  // Counts the requests that the sandbox has noted for one operation, so a silent repetition by
  // the app shows up as 2.
  const countSent = async (operation: string) =>
    (await control<unknown[]>(`requests?operation=${operation}`)).length;

  expectConsoleErrors(/net::ERR_.*\/community\//, /status of 503/);
  const ask = await startAt(app, 'CreatePost');
  await page.getByTestId('COMMUNITY.POST_DESCRIPTION').fill('Туман над рекой');
  await page.getByRole('checkbox', { name: 'Советы' }).click();
  await loseAnswer('/community/v3/posts');
  await findButton(page, common.share).click();
  // The dialog about success must come even though the answer to the post was lost.
  await findButton(page, common.great).click();
  await untilAt(page, 'Community');

  await openRoute(page, 'CommunityCreateRepost', { postId: 'post-3' });
  const repost = page.getByTestId('CREATE_REPOST');
  await repost.getByRole('textbox').fill('Какая собака');
  // The list of the user's own posts fails once too, so the repost has to get through both
  // troubles.
  await failToList('/community/v3/posts/profile');
  await loseAnswer('/community/v2/reposts');
  await findButton(repost, community.repost.post).click();
  await repost.waitFor({ state: 'detached' });

  await openRoute(page, 'PostComments', { postId: 'post-3' });
  await page.getByTestId('COMMENT_INPUT').fill('Отличный снимок');
  // The comments must have loaded before the next line. Their first request goes to the same
  // address and would otherwise use up the single failure.
  await page.getByTestId('COMMENT').first().waitFor();
  await failToList('/community/v3/posts/post-3/comments');
  await loseAnswer('/community/v3/posts/post-3/comments');
  await page.getByTestId('SEND_MESSAGE_BUTTON').click();
  // The wait accepts one match, so two rows with these words at this moment would fail it.
  await page.getByTestId('COMMENT').filter({ hasText: 'Отличный снимок' }).waitFor();
  await page.waitForFunction(
    (field) => (field as HTMLTextAreaElement).value === '',
    await page.getByTestId('COMMENT_INPUT').elementHandle(),
  );

  assert.equal(await countSent('communityPostV3ControllerCreate'), 1);
  assert.equal(await countSent('communityRepostControllerCreateRepost'), 1);
  const { data } = await ask<PagedListResponse<CommunityPostResponse>>('/community/v3/posts');
  // A repost is listed among the posts, so the two texts must give exactly 2 entries.
  assert.equal(data.filter(({ text }) => /^(Туман|Какая)/.test(text)).length, 2);
});

journey(
  'the same words again are a comment of their own, also when their first request is lost',
  async (app) => {
    const { page, control, expectConsoleErrors } = app;
    expectConsoleErrors(/net::ERR_.*\/community\//);
    await startAt(app, 'PostComments', { postId: 'post-3' });
    const field = page.getByTestId('COMMENT_INPUT');
    const send = page.getByTestId('SEND_MESSAGE_BUTTON');
    const sent = page.getByTestId('COMMENT').filter({ hasText: 'Отличный снимок' });

    await field.fill('Отличный снимок');
    await send.click();
    await sent.waitFor();
    // The field has to be empty before it is filled again, or a late clearing could wipe the
    // second text.
    await soon(async () => assert.equal(await field.inputValue(), ''));

    await field.fill('Отличный снимок');
    await control('faults', {
      path: '/community/v3/posts/post-3/comments',
      method: 'POST',
      kind: 'drop',
      times: 1,
    });
    const failure = page.waitForEvent('requestfailed', (request) => request.method() === 'POST');
    await send.click();
    await failure;
    // The text is not typed again: the field must have kept it after the failure.
    await send.click();
    // Waits for a second row, since the first comment has the same words and would satisfy a plain
    // wait.
    await sent.nth(1).waitFor();
  },
);
