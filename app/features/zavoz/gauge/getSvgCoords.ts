/** Interpolates between two coordinates; `progress` is 0 to 1. */
export function getSvgCoords(progress: number, from: number, to: number): number {
  'worklet';
  return progress * (to - from) + from;
}
