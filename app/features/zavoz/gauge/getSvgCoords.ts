/** The point between two coordinates of a gauge's animation, for a progress from 0 to 1. */
export function getSvgCoords(progress: number, from: number, to: number): number {
  'worklet';
  return progress * (to - from) + from;
}
