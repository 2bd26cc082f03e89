import type { TextProps } from 'react-native';

/** Properties by which a text reports on how many lines it stands. */
export const getLineCountProps = (onLineCount: (lineCount: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => onLineCount(nativeEvent.lines.length),
});
