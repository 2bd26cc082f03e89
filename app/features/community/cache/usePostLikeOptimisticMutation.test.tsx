import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import type { CommunityPostResponse } from '@/api/community/postRecords';

import { usePostsListInfinityQuery } from '../postQueries';
import { usePostLikeOptimisticMutation, usePostWithPendingLike } from './usePostLikeOptimisticMutation';

type Waiting = { id: string; isLike: boolean; answer: () => void; fail: () => void };

/** A service that answers a like only when the test lets it. */
const mockService = {
  liked: new Set<string>(),
  waiting: [] as Waiting[],
  isReadable: true,
  feedIsSent: undefined as Promise<void> | undefined,
};

jest.mock('@/services/analytics/analyticsTracking', () => ({ trackAnalyticsEvent: jest.fn() }));
jest.mock('@/services/backend/registry/community', () => {
  const press = (isLike: boolean) => (id: string) =>
    new Promise((resolve, reject) => {
      const answer = () => resolve(isLike ? mockService.liked.add(id) : mockService.liked.delete(id));
      mockService.waiting.push({ id, isLike, answer, fail: () => reject(new Error('Lost')) });
    });
  return {
    PostV3Api: {
      communityPostV3ControllerSetLike: press(true),
      communityPostV3ControllerRemoveLike: press(false),
      communityPostV3ControllerFindMany: async () => {
        if (!mockService.isReadable) throw new Error('Lost');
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

const loading = { id: '' } as CommunityPostResponse;

async function showFeed() {
  Object.assign(mockService, { liked: new Set(), waiting: [], isReadable: true, feedIsSent: undefined });
  const client = new QueryClient({
    defaultOptions: { queries: { gcTime: Infinity }, mutations: { gcTime: Infinity } },
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result, rerender } = renderHook(
    (postId: string) => ({
      post: usePostWithPendingLike(usePostsListInfinityQuery({}).data?.pages[0]?.data[0] ?? loading),
      like: usePostLikeOptimisticMutation(postId).mutate,
    }),
    { wrapper, initialProps: 'a' },
  );
  const expectHeart = (isLike: boolean) =>
    waitFor(() => expect(result.current.post).toMatchObject({ isLike, amountLikes: isLike ? 4 : 3 }));
  await expectHeart(false);

  const press = async (isLike: boolean) => {
    act(() => result.current.like(isLike));
    await expectHeart(isLike);
  };
  const settleNext = async (outcome: 'answer' | 'fail') => {
    await waitFor(() => expect(mockService.waiting).toHaveLength(1));
    const request = mockService.waiting.shift()!;
    await act(async () => request[outcome]());
    return request;
  };
  const whenAllIsDone = () => waitFor(() => expect(client.isMutating()).toBe(0));
  return { client, press, settleNext, expectHeart, whenAllIsDone, reuseRow: rerender };
}

it('sends quick presses one after the other for their own post, and the last one holds', async () => {
  const { press, settleNext, expectHeart, whenAllIsDone, reuseRow } = await showFeed();
  await press(true);
  await press(false);
  reuseRow('b');

  expect(await settleNext('answer')).toMatchObject({ id: 'a', isLike: true });
  expect(await settleNext('answer')).toMatchObject({ id: 'a', isLike: false });
  await whenAllIsDone();
  await expectHeart(false);
  expect(mockService.liked.size).toBe(0);
});

it('returns to what the service holds after a failure, also when nothing can be read again', async () => {
  const { press, settleNext, expectHeart, whenAllIsDone } = await showFeed();
  mockService.isReadable = false;
  await press(true);
  await press(false);
  await settleNext('answer');
  await settleNext('fail');
  await whenAllIsDone();
  await expectHeart(true);
});

it('keeps the like that a post had before a failed double tap', async () => {
  const { press, settleNext, expectHeart, whenAllIsDone } = await showFeed();
  await press(true);
  await settleNext('answer');
  await whenAllIsDone();

  mockService.isReadable = false;
  await press(true);
  await settleNext('fail');
  await whenAllIsDone();
  await expectHeart(true);
});

it('keeps a like when the response of an earlier read arrives after it', async () => {
  const { client, press, settleNext, expectHeart, whenAllIsDone } = await showFeed();
  let sendFeed = () => {};
  mockService.feedIsSent = new Promise((resolve) => (sendFeed = resolve));
  void client.refetchQueries();
  mockService.isReadable = false;
  await press(true);
  await settleNext('answer');
  await whenAllIsDone();
  await act(async () => sendFeed());
  await expectHeart(true);
});
