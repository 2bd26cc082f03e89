import { act, renderHook } from '@testing-library/react-native';
import type { View } from 'react-native';

import { useSentComment } from './sentComment';

const SCREEN = 800;

/** Of the page's geometry, all that the hook asks for. */
function makeThread(contentHeight: number) {
  const thread = { contentHeight, offset: 0 };
  const viewAt = (getTop: () => number, height: number) =>
    ({
      measureInWindow: (tell: (...place: number[]) => void) => tell(0, getTop(), 390, height),
    }) as unknown as View;
  return {
    thread,
    end: viewAt(() => thread.contentHeight - thread.offset, 0),
    list: {
      getNativeScrollRef: () => viewAt(() => 0, SCREEN),
      scrollToOffset: ({ offset }: { offset: number }) => (thread.offset = offset),
    },
  };
}

test('a sent comment stays in sight while a slow phone still draws the rows above it', () => {
  jest.useFakeTimers();
  const { thread, end, list } = makeThread(1000);
  const { result } = renderHook(() => useSentComment());
  const { ref, onScroll } = result.current.listProps;
  Object.assign(ref, { current: list });
  const spend = (time: number) =>
    act(() => {
      jest.advanceTimersByTime(time);
      onScroll({ nativeEvent: { contentOffset: { y: thread.offset } } } as Parameters<typeof onScroll>[0]);
    });

  act(() => result.current.setSentTo(''));
  act(() => result.current.sentComment?.reveal(end));
  // By now the end has been found in place.
  spend(200);
  for (const contentHeight of [1800, 3500]) {
    thread.contentHeight = contentHeight;
    spend(300);
  }
  expect(thread.contentHeight - thread.offset).toBe(SCREEN);
  jest.useRealTimers();
});
