import { act, renderHook } from '@testing-library/react-native';
import type { LayoutChangeEvent, View } from 'react-native';

import { useSentComment } from './sentComment';

const SCREEN = 800;

/** A fake list whose content height grows as more rows are rendered. */
function showThread() {
  const thread = { height: 1000, offset: 0 };
  const end = {
    measureLayout: (_content: View, tell: (...place: number[]) => void) => tell(0, thread.height, 390, 0),
  } as unknown as View;
  const { result } = renderHook(() => useSentComment());
  const { listProps } = result.current;
  Object.assign(listProps.ref, {
    current: {
      getNativeScrollRef: () => ({ getInnerViewRef: () => ({}) }),
      scrollToOffset: ({ offset }: { offset: number }) => (thread.offset = offset),
    },
  });
  listProps.onLayout({ nativeEvent: { layout: { height: SCREEN } } } as LayoutChangeEvent);
  const grow = (height: number) => {
    thread.height = height;
    listProps.onContentSizeChange();
  };
  const send = () => {
    act(() => result.current.setSentTo(''));
    act(() => result.current.sentComment?.keepVisible(end));
  };
  return { thread, send, grow, touch: listProps.onTouchStart };
}

test('a sent comment stays in sight while the rows above it are rendered, until the user touches the list', () => {
  const { thread, send, grow, touch } = showThread();
  grow(1200);
  expect(thread.offset).toBe(0);
  send();
  expect(thread.offset).toBe(1200 - SCREEN);
  for (const height of [1800, 40_000]) {
    grow(height);
    expect(thread.offset).toBe(height - SCREEN);
  }
  touch();
  grow(50_000);
  expect(thread.offset).toBe(40_000 - SCREEN);
});
