export interface SliderRange {
  min: number;
  max: number;
}

/** The distance between two steps; 0 when there is only one step. */
export function getStepWidth({ min, max }: SliderRange, trackWidth: number): number {
  'worklet';
  return max > min ? trackWidth / (max - min) : 0;
}

/** The nearest step to a position on the track. */
export function getStepAt(position: number, { min, max }: SliderRange, trackWidth: number): number {
  'worklet';
  const stepWidth = getStepWidth({ min, max }, trackWidth);
  if (stepWidth === 0) return min;
  return Math.min(Math.max(Math.round(min + position / stepWidth), min), max);
}
