import type { TextProps } from 'react-native';

/** Browsers know no lines, only the boxes that they cut a text into. */
function countLines(element: Node): number {
  const range = document.createRange();
  range.selectNodeContents(element);
  let lineCount = 0;
  let lineTop = -Infinity;
  for (const { top, height } of range.getClientRects()) {
    // Boxes of one line differ a little where a glyph or another font stands among the words.
    if (height > 0 && top > lineTop + height / 2) {
      lineCount += 1;
      lineTop = top;
    }
  }
  return lineCount;
}

/** Properties by which a text reports on how many lines it stands. */
export const getLineCountProps = (onLineCount: (lineCount: number) => void): TextProps => ({
  onLayout: ({ nativeEvent }) => onLineCount(countLines((nativeEvent as unknown as { target: Node }).target)),
});
