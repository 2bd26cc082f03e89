import type { TextProps } from 'react-native';

/** Text props that report the number of rendered lines. */
export const getLineCountProps = (onLineCount: (lineCount: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => onLineCount(nativeEvent.lines.length),
});
