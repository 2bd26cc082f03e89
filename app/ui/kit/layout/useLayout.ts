import { useCallback, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

const nothing: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/** The layout of the view that gets `onLayout`. All values are 0 before the first layout. */
export function useLayout() {
  const [frame, setFrame] = useState(nothing);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => setFrame(nativeEvent.layout), []);
  return { onLayout, ...frame };
}
