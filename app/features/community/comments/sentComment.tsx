import { createContext, useCallback, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

import type { FlatList } from '@/ui/kit/lists/FlatList';

interface SentComment {
  /** Id of the comment replied to; empty for a comment on the post itself. */
  parentId: string;
  keepVisible: (threadEnd: View) => void;
}

/** The comment just sent; undefined once its thread has been rendered. */
export const SentCommentContext = createContext<SentComment | undefined>(undefined);

/**
 * Scrolls the comment list to the comment just sent. Scrolls again whenever the content height changes, because rows
 * have an estimated height until they are rendered. Stops when the user touches or scrolls the list.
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
      // The width is 0 when the replies have been collapsed.
      if (!threadEnd.current || !width) return;
      list.current?.scrollToOffset({ offset: Math.max(y - listHeight.current, 0), animated: false });
    });
  }, []);

  const sentComment = useMemo(() => {
    if (parentId === undefined) return undefined;
    const keepVisible = (end: View) => {
      setParentId(undefined);
      threadEnd.current = end;
      scrollToEnd();
    };
    return { parentId, keepVisible };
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
    // Mouse events of the browser version.
    onPointerDown: stop,
    onWheel: stop,
  };
  return { sentComment, setSentTo: setParentId, listProps };
}

/** Marks the end of a thread: the position of a comment just sent. */
export function ThreadEnd({ parentId = '' }: { parentId?: string }) {
  const sent = useContext(SentCommentContext);
  const end = useRef<View>(null);
  useEffect(() => {
    if (sent?.parentId === parentId && end.current) sent.keepVisible(end.current);
  }, [parentId, sent]);
  return <View ref={end} collapsable={false} />;
}
