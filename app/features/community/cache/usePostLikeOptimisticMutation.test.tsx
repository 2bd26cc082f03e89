/*
 * Runs the like mutation and the feed query against a fake service whose answers each test
 * releases by hand. `showFeed` mounts both hooks on one client and returns helpers that tap,
 * answer the oldest request and wait for the shown heart. The tests combine these to check the
 * order of requests, failures and late reads.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import type { CommunityPostResponse } from '@/api/community/postRecords';

import { usePostsListInfinityQuery } from '../postQueries';
import { usePostLikeOptimisticMutation, usePostWithPendingLike } from './usePostLikeOptimisticMutation';

type PendingLike = { id: string; isLike: boolean; succeed: () => void; fail: () => void };

/** Responds to a like only when the test says so. */
const mockService = {
  liked: new Set<string>(),
  waiting: [] as PendingLike[],
  isReadable: true,
  feedIsSent: undefined as Promise<void> | undefined,
};

jest.mock('@/services/analytics/analyticsTracking', () => ({ trackAnalyticsEvent: jest.fn() }));
jest.mock('@/services/backend/registry/community', () => {
  const sendLike = (isLike: boolean) => (id: string) =>
    new Promise((resolve, reject) => {
      // The stored likes change only when the test lets the request succeed, so a failed or
      // unanswered one leaves them as they were.
      const succeed = () => resolve(isLike ? mockService.liked.add(id) : mockService.liked.delete(id));
      mockService.waiting.push({ id, isLike, succeed, fail: () => reject(new Error('Lost')) });
    });
  return {
    PostV3Api: {
      communityPostV3ControllerSetLike: sendLike(true),
      communityPostV3ControllerRemoveLike: sendLike(false),
      communityPostV3ControllerFindMany: async () => {
        if (!mockService.isReadable) throw new Error('Lost');
        // Built before the wait below, so a delayed response carries the likes from the time of
        // the read, not from the time of its arrival.
        const data = ['a', 'b'].map((id) => {
          const isLike = mockService.liked.has(id);
          return { id, isLike, amountLikes: isLike ? 4 : 3 };
        });
        await mockService.feedIsSent;
        return { data: { data } };
      },
    },
  };
});

/**
 * Has no `isLike`, so `expectHeart(false)` cannot pass until the feed has loaded.
 */
const loading = { id: '' } as CommunityPostResponse;

async function showFeed() {
  Object.assign(mockService, { liked: new Set(), waiting: [], isReadable: true, feedIsSent: undefined });
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  // `postId` changes only the mutation hook. The shown post remains the first one of the feed,
  // "a".
  const { result, rerender } = renderHook(
    (postId: string) => ({
      post: usePostWithPendingLike(usePostsListInfinityQuery({}).data?.pages[0]?.data[0] ?? loading),
      like: usePostLikeOptimisticMutation(postId).mutate,
    }),
    { wrapper, initialProps: 'a' },
  );
  // The service counts 3 likes without the user's own and 4 with it, so a like that is counted
  // twice would show 5 and fail.
  const expectHeart = (isLike: boolean) =>
    waitFor(() => expect(result.current.post).toMatchObject({ isLike, amountLikes: isLike ? 4 : 3 }));
  await expectHeart(false);

  const sendLike = async (isLike: boolean) => {
    act(() => result.current.like(isLike));
    await expectHeart(isLike);
  };
  const settleNext = async (outcome: 'succeed' | 'fail') => {
    // Exactly one request may wait. With two taps pending, this also proves that the second is not
    // sent before the first is answered.
    await waitFor(() => expect(mockService.waiting).toHaveLength(1));
    const request = mockService.waiting.shift()!;
    await act(async () => request[outcome]());
    return request;
  };
  const waitForAll = () => waitFor(() => expect(client.isMutating()).toBe(0));
  return { client, sendLike, settleNext, expectHeart, waitForAll, reuseRow: rerender };
}

it('sends quick taps one after the other for the right post, and the last one wins', async () => {
  const { sendLike, settleNext, expectHeart, waitForAll, reuseRow } = await showFeed();
  await sendLike(true);
  await sendLike(false);
  // The row now belongs to "b" while both taps on "a" are unanswered. Their requests must still
  // carry the id "a".
  reuseRow('b');

  expect(await settleNext('succeed')).toMatchObject({ id: 'a', isLike: true });
  expect(await settleNext('succeed')).toMatchObject({ id: 'a', isLike: false });
  await waitForAll();
  await expectHeart(false);
  expect(mockService.liked.size).toBe(0);
});

it('shows the confirmed state after a failure, also when the refetch fails', async () => {
  const { sendLike, settleNext, expectHeart, waitForAll } = await showFeed();
  // Refetches fail from here on, so the heart can only come from the cache and the pending change.
  mockService.isReadable = false;
  await sendLike(true);
  await sendLike(false);
  await settleNext('succeed');
  // The first success has stored the like with a count of 4, while the pending removal still
  // showed 3. When the removal fails, the stored 4 shows again.
  await settleNext('fail');
  await waitForAll();
  await expectHeart(true);
});

it('keeps the like that a post had before a failed double tap', async () => {
  const { sendLike, settleNext, expectHeart, waitForAll } = await showFeed();
  await sendLike(true);
  await settleNext('succeed');
  await waitForAll();

  mockService.isReadable = false;
  // The post is already liked, so this tap must leave the count at 4, both while it is pending and
  // after it fails.
  await sendLike(true);
  await settleNext('fail');
  await waitForAll();
  await expectHeart(true);
});

it('keeps a like when the response of an earlier read arrives after it', async () => {
  const { client, sendLike, settleNext, expectHeart, waitForAll } = await showFeed();
  let sendFeed = () => {};
  mockService.feedIsSent = new Promise((resolve) => (sendFeed = resolve));
  // Starts a read while the post has no like yet. Its response is held back until `sendFeed` is
  // called.
  void client.refetchQueries();
  // Set after that read has begun, so only later ones fail. A successful refetch would hide a like
  // that the late response had overwritten.
  mockService.isReadable = false;
  await sendLike(true);
  await settleNext('succeed');
  await waitForAll();
  await act(async () => sendFeed());
  await expectHeart(true);
});
