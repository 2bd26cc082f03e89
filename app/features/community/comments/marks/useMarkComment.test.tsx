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
    'the other mark replaces it',
    ['like'],
    [true],
    ['SetPostCommentLike'],
    { mark: 'like', amountLikes: 4, amountDislikes: 0 },
  ],
  [
    'the same mark takes it back',
    ['dislike'],
    [true],
    ['RemovePostCommentDislike'],
    { amountLikes: 3, amountDislikes: 0 },
  ],
  [
    'quick presses arrive in their order',
    ['like', 'like'],
    [true, true],
    ['SetPostCommentLike', 'RemovePostCommentLike'],
    { amountLikes: 3, amountDislikes: 0 },
  ],
  ['failed presses leave no trace', ['like', 'like'], [false, false], [], disliked],
  [
    'what has arrived stays',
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
      // The first one is the slowest.
      await wait(number === 0 ? 500 : 10);
      if (!outcomes[number]) throw new Error('Lost');
      return received.push(name) as never;
    }),
  );

  const { result } = renderHook(() => useMarkComment('comment', 'post', undefined, read()), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  act(() => presses.forEach((pressed) => result.current.press(pressed)));
  // A list that had been asked for earlier lands on the presses.
  client.setQueryData(key, [{ id: 'comment', ...disliked }]);
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(received).toEqual(arrived);
  expect(read()).toEqual({ id: 'comment', ...shown });
  client.clear();
});
