import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { CommentsV3Api } from '@/services/backend/registry/community';
import { wait } from '@/services/utils/wait';

import type { Marks } from './applyMark';
import { useMarkComment } from './useMarkComment';
import { getPostCommentsQueryKey } from '../../postQueries';

const operations = [
  'SetPostCommentLike',
  'RemovePostCommentLike',
  'SetPostCommentDislike',
  'RemovePostCommentDislike',
] as const;
const disliked: Marks = { mark: 'dislike', amountLikes: 3, amountDislikes: 1 };

test.each<[string, ('like' | 'dislike')[], boolean[], string[], Marks]>([
  [
    'a like replaces the dislike',
    ['like'],
    [true],
    ['SetPostCommentLike'],
    { mark: 'like', amountLikes: 4, amountDislikes: 0 },
  ],
  [
    'a second dislike removes it',
    ['dislike'],
    [true],
    ['RemovePostCommentDislike'],
    { amountLikes: 3, amountDislikes: 0 },
  ],
  [
    'quick taps are sent in order',
    ['like', 'like'],
    [true, true],
    ['SetPostCommentLike', 'RemovePostCommentLike'],
    { amountLikes: 3, amountDislikes: 0 },
  ],
  ['failed taps change nothing', ['like', 'like'], [false, false], [], disliked],
  [
    'a confirmed mark stays when the next tap fails',
    ['like', 'dislike'],
    [true, false],
    ['SetPostCommentLike'],
    { mark: 'like', amountLikes: 4, amountDislikes: 0 },
  ],
])('a disliked comment: %s', async (_, presses, outcomes, arrived, shown) => {
  jest.useFakeTimers();
  const client = new QueryClient();
  const key = getPostCommentsQueryKey('post');
  client.setQueryData(key, [{ id: 'comment', ...disliked }]);
  const read = () => client.getQueryData<Marks[]>(key)![0]!;

  const received: string[] = [];
  let requests = 0;
  operations.forEach((name) =>
    jest.spyOn(CommentsV3Api, `communityPostCommentV3Controller${name}`).mockImplementation(async () => {
      const number = requests++;
      // The first response is the slowest.
      await wait(number === 0 ? 500 : 10);
      if (!outcomes[number]) throw new Error('Lost');
      return received.push(name) as never;
    }),
  );

  const { result } = renderHook(() => useMarkComment('comment', 'post', undefined, read()), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  act(() => presses.forEach((pressed) => result.current.press(pressed)));
  // An outdated list arrives while the marks are pending.
  client.setQueryData(key, [{ id: 'comment', ...disliked }]);
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(received).toEqual(arrived);
  expect(read()).toEqual({ id: 'comment', ...shown });
  client.clear();
});
