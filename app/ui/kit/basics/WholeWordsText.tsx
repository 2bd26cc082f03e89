import { useState } from 'react';
import { StyleSheet, Text, type TextLayoutEvent, type TextProps } from 'react-native';

const SHRINKING = 0.9;
const MIN_SCALE = 0.5;

/** Reduces the font size when a word does not fit into a line. Android would break the word. */
export function WholeWordsText({ style, ...textProps }: TextProps) {
  const [scale, setScale] = useState(1);
  const { fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {};

  const shrinkIfBroken = ({ nativeEvent: { lines } }: TextLayoutEvent) => {
    // A line that ends with a complete word ends with a space or a hyphen.
    const isBroken = lines.slice(0, -1).some(({ text }) => /[\p{L}\d]$/u.test(text));
    if (isBroken && scale > MIN_SCALE) setScale(scale * SHRINKING);
  };

  return (
    <Text
      {...textProps}
      style={[style, { fontSize: fontSize * scale, lineHeight: lineHeight && lineHeight * scale }]}
      onTextLayout={shrinkIfBroken}
    />
  );
}
