import { createContext, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import type { FlatList } from '@/ui/kit/lists/FlatList';

interface SentComment {
  /** Of the answered comment; empty for a comment on the post itself. */
  parentId: string;
  keepInSight: (threadEnd: View) => void;
}

/** The comment that was just sent, until its thread is rendered. */
export const SentCommentContext = createContext<SentComment | undefined>(undefined);

/**
 * For the list of comments: scrolls to the end of the thread with the sent comment, and again whenever the content has
 * a new size, as rows have an estimated height until they are rendered. Ends when the user touches or scrolls the list.
 */
export function useSentComment<Item>() {
  const list = useRef<FlatList<Item>>(null);
  const listHeight = useRef(0);
  const threadEnd = useRef<View>(undefined);
  const [parentId, setParentId] = useState<string>();

  const scrollToEnd = useCallback(() => {
    const scrollView = list.current?.getNativeScrollRef() as { getInnerViewRef(): View } | undefined;
    if (!scrollView) return;
    threadEnd.current?.measureLayout(scrollView.getInnerViewRef(), (_x, y, width) => {
      // The width is 0 after the answers have been folded away.
      if (!threadEnd.current || !width) return;
      list.current?.scrollToOffset({ offset: Math.max(y - listHeight.current, 0), animated: false });
    });
  }, []);

  const sentComment = useMemo(() => {
    if (parentId === undefined) return undefined;
    const keepInSight = (end: View) => {
      setParentId(undefined);
      threadEnd.current = end;
      scrollToEnd();
    };
    return { parentId, keepInSight };
  }, [parentId, scrollToEnd]);

  const stop = () => {
    threadEnd.current = undefined;
  };
  const listProps = {
    ref: list,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      listHeight.current = nativeEvent.layout.height;
      scrollToEnd();
    },
    onContentSizeChange: scrollToEnd,
    onTouchStart: stop,
    // In the browser, with a mouse.
    onPointerDown: stop,
    onWheel: stop,
  };
  return { sentComment, setSentTo: setParentId, listProps };
}

/** Stands behind the newest comment of a thread. */
export function ThreadEnd({ parentId = '' }: { parentId?: string }) {
  const sent = useContext(SentCommentContext);
  const end = useRef<View>(null);
  useEffect(() => {
    if (sent?.parentId === parentId && end.current) sent.keepInSight(end.current);
  }, [parentId, sent]);
  return <View ref={end} collapsable={false} />;
}
