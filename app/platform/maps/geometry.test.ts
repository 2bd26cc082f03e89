/*
 * Checks that entries at one point are moved apart by a readable distance, and that a marker turns
 * the short way to its heading.
 */
import { getNearestAngle, spreadSharedSpots } from './geometry';
import type { MapPoint } from './types';

const metresBetween = (a: MapPoint, b: MapPoint) =>
  111_320 * Math.hypot(a.lat - b.lat, (a.lon - b.lon) * Math.cos((a.lat * Math.PI) / 180));

// Neighbours end up about 44 metres apart. For 9 entries the radius is 22 / sin(20°), about 64
// metres, which is still below the limit of 70.
test.each([2, 3, 9])('moves %s entries at the same point apart, and no others', (count) => {
  const spot = { lat: 55.75, lon: 37.62 };
  const alone = { point: { lat: 55.76, lon: 37.62 } };
  const [first, ...sharers] = spreadSharedSpots([
    alone,
    ...Array.from({ length: count }, () => ({ point: spot })),
  ]);

  expect(first).toBe(alone);
  expect(sharers).toHaveLength(count);
  sharers.forEach(({ point }, index) => {
    expect(metresBetween(point, spot)).toBeLessThan(70);
    sharers
      .slice(index + 1)
      .forEach((other) => expect(metresBetween(point, other.point)).toBeGreaterThan(40));
  });
});

// Results may lie outside 0 to 360, since they continue from the current angle: from 730 the
// nearest north is 720, two full turns.
test.each([
  [350, 10, 370],
  [10, 350, -10],
  [90, 200, 200],
  [730, 0, 720],
])('turns from %s degrees to the heading %s by the angle %s', (from, heading, expected) => {
  expect(getNearestAngle(from, heading)).toBe(expected);
});
