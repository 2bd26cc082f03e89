import assert from 'node:assert/strict';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityPostResponse } from '@/api/community/postRecords';

import { findButton } from '../../support/buttons';
import { delayRequests } from '../../support/delayRequests';
import { journey } from '../../support/journey';
import { retryUntilPasses } from '../../support/retryUntilPasses';
import { openRoute, startAt, untilAt } from '../../support/startAt';
import { waitForTransient } from '../../support/transients';

journey('a comment that is sent twice is published twice, also after a missing response', async (app) => {
  const { page, texts, control, expectConsoleErrors } = app;
  const path = '/community/v3/posts/post-3/comments';
  expectConsoleErrors(/net::ERR_.*\/community\//, /status of 503/);
  await page.clock.install();
  await startAt(app, 'PostComments', { postId: 'post-3' });
  const field = page.getByTestId('COMMENT_INPUT');
  const send = page.getByTestId('SEND_MESSAGE_BUTTON');
  const sent = page.getByTestId('COMMENT').filter({ hasText: 'Отличный снимок' });
  await page.getByTestId('COMMENT').first().waitFor();

  await field.fill('Отличный снимок');
  // Sending must not depend on a request for the comments.
  await control('faults', { path, method: 'GET', status: 503, times: 1 });
  await send.click();
  await retryUntilPasses(async () => assert.equal(await field.inputValue(), ''));

  await field.fill('Отличный снимок');
  await control('faults', { path, method: 'POST', kind: 'drop-response', times: 1 });
  await waitForTransient(page.getByText(texts.connection.unconfirmed), { cause: () => send.click() });
  await sent.nth(1).waitFor();
  assert.equal(await field.inputValue(), 'Отличный снимок');
  await send.click();
  await sent.nth(2).waitFor();
  await retryUntilPasses(async () => assert.equal(await field.inputValue(), ''));
});

journey('a post and a repost appear in the feed also when the form was left while sending', async (app) => {
  const { page, texts, expectConsoleErrors, control } = app;
  const { common, community } = texts;
  expectConsoleErrors(/net::ERR_.*\/community\//);
  const callApi = await startAt(app, 'Community');
  const post = (text: string) => page.getByTestId('FEED_POST').filter({ hasText: text });
  await page.getByTestId('FEED_POST').first().waitFor();

  await openRoute(page, 'CreatePost');
  await page.getByTestId('COMMUNITY.POST_DESCRIPTION').fill('Туман над рекой');
  await page.getByRole('checkbox', { name: 'Советы' }).click();
  const letThrough = await delayRequests(
    page,
    '**/community/v3/posts',
    (request) => request.method() === 'POST',
  );
  const sending = page.waitForRequest(
    (request) => request.method() === 'POST' && /v3\/posts$/.test(request.url()),
  );
  await findButton(page, common.share).click();
  await sending;
  await page.getByTestId('BACK_BUTTON').filter({ visible: true }).last().click();
  await untilAt(page, 'Community');
  letThrough();
  await findButton(page, common.great).click();
  await post('Туман над рекой').waitFor();

  await openRoute(page, 'CommunityCreateRepost', { postId: 'post-3' });
  const repost = page.getByTestId('CREATE_REPOST');
  await repost.getByRole('textbox').fill('Какая собака');
  await control('faults', { path: '/community/v2/reposts', method: 'POST', kind: 'drop-response', times: 1 });
  const failure = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/reposts'));
  await findButton(repost, community.repost.post).click();
  await failure;
  await page.goBack();
  await repost.waitFor({ state: 'detached' });
  await post('Какая собака').waitFor();

  const { data } = await callApi<PagedListResponse<CommunityPostResponse>>('/community/v3/posts');
  assert.equal(data.filter(({ text }) => /^(Туман|Какая)/.test(text)).length, 2);
});
