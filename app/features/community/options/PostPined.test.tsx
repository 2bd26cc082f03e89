import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PostV3Api } from '@/services/backend/registry/community';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { wait } from '@/services/utils/wait';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { getPostByIdQueryKey } from '../postQueries';
import { PostPined } from './PostPined';

const names = ['isAttached', 'isAdvertising'] as const;
const getSwitch = (name: (typeof names)[number]) =>
  screen.getByRole('checkbox', { name: localizedStrings.community.officialPost[name] });
const readSwitches = () => names.map((name) => !!getSwitch(name).props.accessibilityState.checked);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  { outcomes: [true, true], saved: [true, true] },
  { outcomes: [true, false], saved: [true, false] },
  { outcomes: [false, false], saved: [false, false] },
])(
  'after two quick taps (succeeded: $outcomes) the switches show the saved state',
  async ({ outcomes, saved }) => {
    let post = { id: 'post', isAttached: false, isAdvertising: false };
    const left = [...outcomes];
    jest.spyOn(PostV3Api, 'communityPostV3ControllerFind').mockRejectedValue(new Error('Offline'));
    jest.spyOn(PostV3Api, 'communityPostV3ControllerUpdate').mockImplementation(async (_id, pins) => {
      await wait(100);
      if (!left.shift()) throw new Error('Lost');
      post = { ...post, ...pins };
      return undefined as never;
    });
    const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
    client.setQueryData(getPostByIdQueryKey('post'), post);
    render(
      <QueryClientProvider client={client}>
        <ToastsDispatchContext value={jest.fn()}>
          <PostPined canPinFirst postId="post" />
        </ToastsDispatchContext>
      </QueryClientProvider>,
    );

    act(() => names.forEach((name) => fireEvent.press(getSwitch(name))));
    await act(() => jest.advanceTimersByTimeAsync(10));
    expect(readSwitches()).toEqual([true, true]);
    await act(() => jest.advanceTimersByTimeAsync(1000));
    expect(readSwitches()).toEqual(saved);
    expect([post.isAttached, post.isAdvertising]).toEqual(saved);
    client.clear();
  },
);
