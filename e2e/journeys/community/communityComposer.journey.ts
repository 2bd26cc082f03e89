/*
 * Publishes a post through the real screens and then edits it, with a refused upload and a refused
 * publication on the way. Each step builds on the state left by the one before: the form must keep
 * its text, tag and media through the errors, because nothing is entered twice. The result is
 * checked on the page and also through the API, which shows what was stored.
 */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';

import type { PagedListResponse } from '@/api/client/responses';
import type { CommunityPostResponse } from '@/api/community/postRecords';
import { getClipPath } from '@sandbox/pictures/clips';

import { findButton, whenNotBusy } from '../../support/buttons';
import { type Journey, journey } from '../../support/journey';
import { pickFiles } from '../../support/pickFiles';
import { startAt, untilAt } from '../../support/startAt';

const PHOTO = readFileSync('app/assets/images/app/favicon.png');
const photo = (name: string) => ({ name, mimeType: 'image/png', buffer: PHOTO });

/**
 * The tile's name is matched in full, so a tile whose name merely contains the same words is not
 * tapped by mistake.
 */
async function pick(
  { page }: Journey,
  tile: string,
  source: string,
  files: string[] | ReturnType<typeof photo>[],
) {
  await page.getByTestId('COMMUNITY.POST_IMAGES').getByRole('button', { name: tile, exact: true }).tap();
  await pickFiles(page, source, files);
}

journey('a member accepts the rules, posts two photos and a video, and edits the post', async (app) => {
  const { page, texts, control } = app;
  const { common, community, profile } = texts;
  const button = (name: string) => findButton(page, name);
  // Waits until the dialog is gone, so that the next tap does not land on one that is still
  // closing.
  const dismiss = async (title: string, name = common.close) => {
    const dialog = page.getByRole('dialog').filter({ hasText: title });
    await findButton(dialog, name).last().tap();
    await dialog.waitFor({ state: 'hidden' });
  };

  // Set before the start, because the journey expects the checkbox of the rules right after it
  // asks for a new post.
  await control('community/member', { agreeWithPolicy: false });
  const callApi = await startAt(app, 'Community');
  await page.getByText(community.createPost).tap();
  await page.getByRole('checkbox', { name: community.rules.agreeWithRules }).tap();
  await button(common.continue).tap();

  const text = page.getByTestId('COMMUNITY.POST_DESCRIPTION');
  await text.fill('Первая поездка');
  await page.getByRole('checkbox', { name: 'Советы' }).tap();
  await page.getByText(community.addMediaDescription).tap();

  await pick(app, profile.addVideoTitle, profile.selectVideo, [getClipPath('day'), getClipPath('long')]);
  await dismiss('Длительность не должна превышать 30 секунд');
  // Both clips came in one pick, so an empty list means that the short one was not uploaded
  // either.
  assert.deepEqual(await control('requests?operation=fileControllerCreate'), []);

  await pick(app, profile.addPhoto, profile.selectPhoto, [photo('one.png'), photo('two.png')]);
  await button('Tall frame').tap();
  await pick(app, profile.addVideoTitle, profile.selectVideo, [getClipPath('day')]);
  // Two photos come before it, so the video is the third item, and the counter must then read 3/5.
  await button('Video 3').waitFor();
  await button(community.add).tap();
  await page.getByText('3/5').waitFor();

  app.expectConsoleErrors(/status of 503/);
  // One refusal: the first press of the share button fails, and the second sends the same form.
  await control('faults', {
    path: '/community/v3/posts',
    method: 'POST',
    status: 503,
    body: { message: 'Лента закрыта' },
    times: 1,
  });
  await button(common.share).tap();
  await dismiss('Лента закрыта');
  await whenNotBusy(button(common.share)).tap();
  await dismiss(community.onFirstPublishModal.title, common.great);

  // Only the pinned post is above it.
  const card = page.getByTestId('FEED_POST').filter({ hasText: 'Первая поездка' });
  await card.waitFor();
  const feed = await callApi<PagedListResponse<CommunityPostResponse>>('/community/v3/posts');
  const { media, tags } = feed.data.find(({ isAttached }) => !isAttached)!;
  // A photo gives its ratio, and a video gives true if it has a preview. A video without one would
  // give false and fail here.
  assert.deepEqual(
    media.map(({ image, video }) => image?.aspectRatio ?? !!video?.preview),
    ['rectangle', 'square', true],
  );
  assert.ok(tags.some(({ name }) => name === 'Советы'));

  await card.getByTestId('COMMUNITY.MORE_BUTTON').tap();
  await page.getByRole('dialog').getByText(community.profile.edit).tap();
  assert.equal(await text.inputValue(), 'Первая поездка');
  await text.fill('Поездка на озеро');
  await button(common.apply).tap();
  await page.waitForURL(/community\/post\//);
  await page.getByTestId('FEED_POST').filter({ hasText: 'Поездка на озеро' }).last().waitFor();
  await untilAt(page, 'CommunityPostDetail');
});
