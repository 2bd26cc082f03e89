/*
 * Starts one sandbox and checks its community endpoints through a client: feeds, reposts, marks
 * and refusals. The sign-ins are done once for all tests, while the data is reset before each, so
 * a test may change posts and members but must not rely on another test. `call` sends a request as
 * vera, gleb or a guest, and `readFeed` uses it to collect the ids of a whole paged feed.
 */
import type { CommunityPostCommentResponse } from '@/api/community/commentRecords';
import type { CommunityPostResponse } from '@/api/community/postRecords';

import { users } from '../../data/users';
import { type RunningSandbox, startSandbox } from '../../server';
import { createClient, signInAs, START_TIMEOUT_MS, type TestClient } from '../../testing';

let sandbox: RunningSandbox;
let client: TestClient;
/**
 * beforeAll fills in the two users; the guest's headers stay empty, so those requests carry no
 * sign-in.
 */
const headers: Record<'vera' | 'gleb' | 'guest', Record<string, string>> = { vera: {}, gleb: {}, guest: {} };

const call = (who: keyof typeof headers, method: string, path: string, body?: unknown) =>
  client.call(method, `/community${path}`, body, headers[who]);

async function readFeed(who: keyof typeof headers, filter = ''): Promise<string[]> {
  const ids: string[] = [];
  for (let isLast = false; !isLast;) {
    // Skips as many entries as were received, repeats included. The loop relies on the server to
    // set isLast on the last page.
    const { body } = await call(who, 'GET', `/v3/posts?page[take]=15&page[skip]=${ids.length}&${filter}`);
    ids.push(...body.data.map(({ id }: CommunityPostResponse) => id));
    isLast = body.meta.isLast;
  }
  return ids;
}

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  client = createClient(sandbox);
  Object.assign(headers.vera, await signInAs(sandbox, users[0]!));
  Object.assign(headers.gleb, await signInAs(sandbox, users[1]!));
}, START_TIMEOUT_MS);
afterAll(() => sandbox.close());
beforeEach(() => client.call('POST', '/sandbox/reset', {}));

it('pages through the feed, and returns only the periodic post twice', async () => {
  const ids = await readFeed('guest');
  expect(ids[0]).toBe('post-pinned');
  // Keeps ids that already occurred: in [a, b, a] that is the one at index 2. The check after it
  // expects the isDefault filter to leave out such repeats.
  expect(new Set(ids.filter((id, index) => ids.indexOf(id) !== index))).toEqual(new Set(['post-dealer']));
  expect(await readFeed('guest', 'filter[isDefault]=true')).toHaveLength(new Set(ids).size);
});

it('returns liked posts in a feed without the filter for likes, and never hidden posts', async () => {
  const ids = await readFeed('vera', 'filter[isLike]=false');
  expect(ids).toContain('post-pinned');
  expect(ids.filter((id) => /deleted|canceled|await|blocker/.test(id))).toEqual([]);
  expect(await readFeed('vera', 'filter[isLike]=true')).not.toContain('post-video');
});

it('returns an empty parent for the repost of a deleted post', async () => {
  // The #link inside the address must not become a hashtag, and the hyphen must not end one.
  const text = 'Смотрите https://a.example.com/#link и #до-рога';
  const { body: post } = await call('vera', 'POST', '/v3/posts', {
    text,
    tagIds: ['tag-arvel'],
    imageIds: [],
  });
  expect(post.hashtags).toEqual(['#до-рога']);
  const { body: repost } = await call('gleb', 'POST', '/v2/reposts', { text: '', parentId: post.id });
  // Deleted after the repost was made, so that the repost still refers to it.
  await call('vera', 'DELETE', `/v3/posts/${post.id}`);

  expect((await call('gleb', 'GET', `/v3/posts/${post.id}`)).status).toBe(404);
  const { body } = await call('gleb', 'GET', `/v3/posts/${repost.id}`);
  expect(body.parent).toMatchObject({ isDeleted: true, text: '' });
});

it('replaces a like by a dislike', async () => {
  await call('vera', 'POST', '/v3/comments/comment-1/dislike');
  const comment: CommunityPostCommentResponse = (await call('vera', 'GET', '/v3/comments/comment-1')).body;
  // Zero likes shows that the like was taken back, not just joined by a dislike.
  expect(comment).toMatchObject({ mark: 'dislike', amountLikes: 0, amountDislikes: 1 });
});

// Each row holds the test's name, the caller, the request and the expected status: 401 without a
// sign-in, 403 for a forbidden action, 400 for a request that can't be accepted. `as const` keeps
// `who` a literal type that fits the keys of `headers`.
it.each([
  ["another's post is changed", 'gleb', 'PATCH', '/v3/posts/post-3', { text: 'Mine' }, 403],
  ["another's comment is deleted", 'vera', 'DELETE', '/v3/comments/comment-1', undefined, 403],
  ['a plain member pins', 'vera', 'PATCH', '/v3/posts/post-3', { isAttached: true }, 403],
  ['a post has no tag', 'vera', 'POST', '/v3/posts', { text: 'Text', tagIds: [] }, 400],
  ['a guest likes', 'guest', 'POST', '/v3/posts/post-3/like', undefined, 401],
  [
    'a blocked member follows',
    'vera',
    'POST',
    '/v3/profile/followings/add',
    { followId: 'member-blocker' },
    403,
  ],
  [
    'the brand is unfollowed',
    'vera',
    'POST',
    '/v3/profile/followings/remove',
    { followId: 'member-arvel' },
    400,
  ],
] as const)('rejects a request if %s', async (_name, who, method, path, body, status) => {
  expect((await call(who, method, path, body)).status).toBe(status);
});

it('lets a banned member read but not write', async () => {
  // The request names no member; the test needs it to affect vera's, as the next two calls are
  // hers.
  await client.call('POST', '/sandbox/community/member', { status: 'banned' });
  expect((await call('vera', 'GET', '/v3/posts/post-1/comments')).status).toBe(200);
  expect((await call('vera', 'POST', '/v3/posts/post-1/comments', { comment: 'Hello' })).status).toBe(403);
});
