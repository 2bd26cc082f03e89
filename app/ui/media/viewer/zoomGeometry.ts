// One axis each. A view is drawn shifted, then scaled about its centre: a point of it that is `p` away from
// the centre appears at shift + scale × p.

/** Keeps the point under the fingers in its place while the scale grows by `growth`. */
export function getFocalShift(point: number, length: number, growth: number): number {
  'worklet';
  return -growth * (point - length / 2);
}

/** Brings the tapped point to the centre. */
export function getTapShift(point: number, length: number, scale: number): number {
  'worklet';
  return -scale * (point - length / 2);
}

/** The nearest shift at which the enlarged view still covers its own box. */
export function getPanShift(shift: number, length: number, scale: number): number {
  'worklet';
  const furthest = Math.max(0, (length / 2) * (scale - 1));
  return Math.min(Math.max(shift, -furthest), furthest);
}
