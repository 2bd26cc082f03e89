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
const MAX_LOOKS = 12;
/** So often in a row the end is found in place before it counts as arrived: a slow phone draws less between two looks. */
const CALM_LOOKS = 3;

/** For the list of comments: brings the end of the thread that has got a new one right above the input bar. */
export function useSentComment<Item>() {
  const list = useRef<FlatList<Item>>(null);
  const offset = useRef(0);
  const [parentId, setParentId] = useState<string>();

  const sentComment = useMemo(() => {
    if (parentId === undefined) return undefined;
    const bringAboveBar = (end: View, looksLeft: number, calmLooks = 0) =>
      (list.current?.getNativeScrollRef() as View | undefined)?.measureInWindow((_x, top, _width, height) =>
        end.measureInWindow((_endX, y, endWidth) => {
          // Without a width it has been folded away.
          if (!endWidth) return;
          const distance = y - top - height;
          const calm = Math.abs(distance) < 1 ? calmLooks + 1 : 0;
          if (calm === 0)
            list.current?.scrollToOffset({ offset: offset.current + distance, animated: false });
          if (calm < CALM_LOOKS && looksLeft > 0)
            setTimeout(bringAboveBar, DRAWING_TIME, end, looksLeft - 1, calm);
        }),
      );
    const reveal = (end: View) => {
      setParentId(undefined);
      bringAboveBar(end, MAX_LOOKS);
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
