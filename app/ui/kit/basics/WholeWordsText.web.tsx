import { useState } from 'react';
import { type LayoutChangeEvent, Text, type TextProps, type TextStyle } from 'react-native';

/** Reduces the font size when a word does not fit into a line. The browser would break the word. */
export function WholeWordsText({ style, ...textProps }: TextProps) {
  const [zoom, setZoom] = useState(1);

  const shrinkIfTooWide = ({ nativeEvent }: LayoutChangeEvent) => {
    const { clientWidth, scrollWidth } = (nativeEvent as unknown as { target: HTMLElement }).target;
    // Both are rounded: without the extra pixel, a line limit could still cut the word.
    if (scrollWidth > clientWidth) setZoom((zoom * clientWidth) / (scrollWidth + 1));
  };

  return (
    <Text
      {...textProps}
      style={[
        { minWidth: 0, maxWidth: '100%', overflowWrap: 'normal' } as TextStyle,
        style,
        { zoom } as TextStyle,
      ]}
      onLayout={shrinkIfTooWide}
    />
  );
}
