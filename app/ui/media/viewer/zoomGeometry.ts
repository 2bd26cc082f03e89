// Each function handles one axis. A view is first scaled about its centre, then shifted: a point at the distance `p`
// from the centre appears at shift + scale × p.

/** The shift that keeps the point between the fingers in place while the scale increases by `growth`. */
export function getFocalShift(point: number, length: number, growth: number): number {
  'worklet';
  return -growth * (point - length / 2);
}

/** The shift that moves the tapped point to the centre. */
export function getTapShift(point: number, length: number, scale: number): number {
  'worklet';
  return -scale * (point - length / 2);
}

/** Limits the shift, so that the enlarged view still fills its box. */
export function getPanShift(shift: number, length: number, scale: number): number {
  'worklet';
  const furthest = Math.max(0, (length / 2) * (scale - 1));
  return Math.min(Math.max(shift, -furthest), furthest);
}
