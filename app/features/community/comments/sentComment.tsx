import { createContext, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';

import type { FlatList } from '@/ui/kit/lists/FlatList';

interface SentComment {
  /** Of the answered comment; empty for a comment on the post itself. */
  parentId: string;
  reveal: (end: View) => void;
}

/** The comment that was just sent, until it has come into sight. */
export const SentCommentContext = createContext<SentComment | undefined>(undefined);

/** Rows on the way are of guessed height until they are drawn. */
const DRAWING_TIME = 150;
const MAX_CORRECTIONS = 8;

/** For the list of comments: brings the end of the thread that has got a new one right above the input bar. */
export function useSentComment<Item>() {
  const list = useRef<FlatList<Item>>(null);
  const offset = useRef(0);
  const [parentId, setParentId] = useState<string>();

  const sentComment = useMemo(() => {
    if (parentId === undefined) return undefined;
    const bringAboveBar = (end: View, triesLeft: number) =>
      (list.current?.getNativeScrollRef() as View | undefined)?.measureInWindow((_x, top, _width, height) =>
        end.measureInWindow((_endX, y, endWidth) => {
          const distance = y - top - height;
          // Without a width it has been folded away.
          if (!endWidth || Math.abs(distance) < 1) return;
          list.current?.scrollToOffset({ offset: offset.current + distance, animated: false });
          if (triesLeft > 0) setTimeout(bringAboveBar, DRAWING_TIME, end, triesLeft - 1);
        }),
      );
    const reveal = (end: View) => {
      setParentId(undefined);
      bringAboveBar(end, MAX_CORRECTIONS);
    };
    return { parentId, reveal };
  }, [parentId]);

  const listProps = {
    ref: list,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
  };
  return { sentComment, setSentTo: setParentId, listProps };
}

/** Stands behind the newest comment of a thread. */
export function ThreadEnd({ parentId = '', isLoading }: { parentId?: string; isLoading: boolean }) {
  const sent = useContext(SentCommentContext);
  const end = useRef<View>(null);
  useEffect(() => {
    if (sent?.parentId === parentId && !isLoading && end.current) sent.reveal(end.current);
  }, [isLoading, parentId, sent]);
  return <View ref={end} collapsable={false} />;
}
