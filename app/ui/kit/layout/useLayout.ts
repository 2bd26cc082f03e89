import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

const nothing: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** The frame of the view that `onLayout` is given to; all zero until the first report. */
export function useLayout() {
  const [frame, setFrame] = useState(nothing);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => setFrame(nativeEvent.layout), []);
  return { onLayout, ...frame };
}
