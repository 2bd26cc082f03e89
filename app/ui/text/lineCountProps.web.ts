import type { TextProps } from 'react-native';

/** Browsers do not report lines, only the rectangles that a text occupies. */
function countLines(element: Node): number {
  const range = document.createRange();
  range.selectNodeContents(element);
  let lineCount = 0;
  let lineTop = -Infinity;
  for (const { top, height } of range.getClientRects()) {
    // Rectangles in one line differ slightly in height where it contains an icon or another font.
    if (height > 0 && top > lineTop + height / 2) {
      lineCount += 1;
      lineTop = top;
    }
  }
  return lineCount;
}

/** Text props that report the number of rendered lines. */
export const getLineCountProps = (onLineCount: (lineCount: number) => void): TextProps => ({
  onLayout: ({ nativeEvent }) => onLineCount(countLines((nativeEvent as unknown as { target: Node }).target)),
});
