/** Distance of the border from the edge of the button. */
const GAP = 2;
/** Room on the canvas for the stroke around the rectangle. */
const CANVAS_INSET = 4;

/**
 * The border around a button, as two halves that both run clockwise: down the right side from the top
 * centre, and up the left side to it again.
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
    /** No length: only its round caps show. */
    startDot: `M${centre} ${CANVAS_INSET}h0`,
  };
}
