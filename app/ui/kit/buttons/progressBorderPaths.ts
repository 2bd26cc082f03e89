/** The distance between the border and the edge of the button. */
const GAP = 2;
/** Space for the width of the stroke. */
const CANVAS_INSET = 4;

/**
 * The border around a button as two clockwise halves: down the right side from the top centre, and up the left side
 * back to it.
 */
export function getProgressBorderPaths(buttonWidth: number, buttonHeight: number, buttonRadius: number) {
  const width = buttonWidth + 2 * GAP;
  const height = buttonHeight + 2 * GAP;
  const radius = buttonRadius + GAP;
  const across = Math.abs(width / 2 - radius);
  const down = Math.abs(height - 2 * radius);

  const centre = width / 2 + CANVAS_INSET;
  const arc = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x} ${y}`;

  return {
    canvasWidth: width + 2 * CANVAS_INSET,
    canvasHeight: height + 2 * CANVAS_INSET,
    halfPerimeter: width + height - (4 - Math.PI) * radius,
    right: `M${centre} ${CANVAS_INSET}h${across}${arc(radius, radius)}v${down}${arc(-radius, radius)}h${-across}`,
    left: `M${centre} ${height + CANVAS_INSET}h${-across}${arc(-radius, -radius)}v${-down}${arc(radius, -radius)}h${across}`,
    /** A line without length: only its round caps are visible. */
    startDot: `M${centre} ${CANVAS_INSET}h0`,
  };
}
