export type Point = [longitude: number, latitude: number];

/** Parses "37.6 55.8, 30.3 59.9". */
export const readPoints = (text: string) =>
  text.split(',').map((pair) => pair.trim().split(' ').map(Number) as Point);

/** Moves a point by `east` and `north` kilometres. */
export function shift([longitude, latitude]: Point, east: number, north: number): Point {
  const kmPerDegree = 111 * Math.cos((latitude * Math.PI) / 180);
  return [longitude + east / kmPerDegree, latitude + north / 111];
}

/** `angle` is in radians, clockwise from north. */
export const move = (from: Point, km: number, angle: number) =>
  shift(from, km * Math.sin(angle), km * Math.cos(angle));

/** Pseudo-random number from 0 to 1. It depends only on the seed, so the map is always the same. */
export const scatter = (seed: number) => Math.abs(Math.sin(seed * 12.9898) * 43758.5453) % 1;

/** The deviation from a circle at this angle, as a fraction of the radius. */
export const wobble = (angle: number, seed: number) =>
  (Math.sin(2 * angle + seed) + Math.sin(3 * angle + 2 * seed) + 0.6 * Math.sin(7 * angle + 3 * seed)) / 2.6;

/** A closed ring. With `unevenness` 0 it is a circle. */
export function blot(centre: Point, km: number, unevenness: number, seed: number, corners = 32): Point[] {
  return Array.from({ length: corners + 1 }, (_, corner) => {
    const angle = (2 * Math.PI * (corner % corners)) / corners;
    return move(centre, km * (1 + unevenness * wobble(angle, seed)), angle);
  });
}

/** Makes a coast, river or road irregular: each round splits all segments and moves the new points. */
export function roughen(points: Point[], strength: number, rounds: number): Point[] {
  if (rounds === 0) return points;
  const finer = points.flatMap(([x, y], index): Point[] => {
    const next = points[index + 1];
    if (!next) return [[x, y]];
    const [dx, dy] = [next[0] - x, next[1] - y];
    const aside = strength * (scatter(x + 7 * y + rounds) - 0.5);
    return [
      [x, y],
      [x + dx / 2 - 1.7 * dy * aside, y + dy / 2 + (dx * aside) / 1.7],
    ];
  });
  return roughen(finer, strength, rounds - 1);
}
