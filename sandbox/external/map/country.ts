/*
 * Builds the geography between the towns as lists of points: seas, rivers, highways and forests.
 * Coarse outlines are parsed from text and then refined by roughen, while highways start from city
 * ids and so run through the very coordinates of the cities. The irregularity depends only on
 * coordinates and seeds, so repeated calls give equal shapes.
 */
import { blot, type Point, readPoints, roughen, scatter } from './figures';
import { findCity } from '../../data/dealers';

// Drawn by hand: enough for orientation, not for navigation.

const seas = [
  // The Baltic Sea with its gulfs.
  '30.2 59.93, 29 59.95, 28 59.5, 24.5 59.45, 23.5 58.9, 24.5 58.2, 24.1 57, 22.5 57.7, 21 56.8, 21 55.2, 19 54.4, 17.5 54.8, 14.2 53.9, 11 54, 10.3 56.5, 11.5 58, 13 55.4, 16 56.2, 16.8 58.5, 19 59.8, 17.2 60.8, 17.8 62.5, 21.3 64.4, 22.5 65.8, 25.3 65.2, 21.2 62.8, 21.5 60.6, 23 59.9, 26.5 60.4, 28.6 60.6, 29.2 60.2',
  // The Black Sea and the Sea of Azov.
  '27.6 42.6, 28.7 44.2, 29.7 45.3, 31 46.6, 33.6 46, 32.5 45.4, 33.8 44.4, 36.4 45.1, 35 45.7, 35.3 46.4, 39.2 47.2, 37.8 46.6, 38.2 46.1, 36.9 45.2, 39.7 43.6, 41.6 42.4, 41.3 41.3, 38.3 40.9, 35 42, 31.2 41.1, 28.7 41.3',
  // The Caspian Sea.
  '46.7 44.4, 48.6 45.9, 51.2 47.1, 53.1 46.7, 52.8 45.4, 50.3 44.5, 51.3 43.2, 52.7 42.4, 52.9 40, 53.9 38.9, 53.9 36.9, 51.5 36.6, 49 37.7, 49.5 40.1, 50.2 40.5, 47.5 43',
  // The Arctic Ocean with the White Sea.
  '20 70, 26 71, 33 69.4, 40.5 67.7, 41 66.6, 38.5 66.1, 32.5 67, 34.8 65.7, 35 64.4, 37.8 63.9, 37 65, 40.3 64.6, 40 65.6, 44 66.2, 43.6 68.5, 46.5 66.9, 54 68.8, 60.5 68.7, 61 69.8, 68.5 68.2, 67 71, 70 73, 80 72.5, 100 76, 100 82, 20 82',
  // Lakes Ladoga, Onega and Peipus, and the Rybinsk reservoir.
  '31.1 59.95, 32.5 60.15, 32.9 60.7, 31.5 61.5, 30.7 61.7, 29.95 61.2',
  '35.5 60.9, 36.4 61.3, 35.7 62.3, 34.6 62.85, 35.2 62.2, 34.4 61.85, 35.6 61.3',
  '27 58.85, 27.7 58.98, 27.7 58.3, 28.1 57.9, 27.4 58.3',
  '38.3 58.05, 39 58.25, 38.4 58.7, 37.6 58.85',
];

/**
 * Tributaries end at a point that the larger river also contains, such as "49.1 55.1" in the first
 * two courses. Roughening keeps the given points and only adds new ones between them, so the
 * rivers still meet. Change such a point in both places.
 */
const rivers = [
  // The Volga, the Kama, the Oka, the Don, the Dnieper, the Northern Dvina, the Ural, the Ob and the Irtysh.
  '33 57, 34.3 56.25, 35.9 56.88, 37.2 56.75, 38.4 58, 39.9 57.64, 41 57.75, 43.1 57.3, 44 56.35, 47.3 56.15, 48.8 55.78, 49.1 55.1, 48.4 54.3, 49.4 53.5, 50.05 53.2, 48.5 53.1, 46 51.5, 44.5 48.7, 47 47.4, 48.6 45.9',
  '55.5 60.2, 56.7 59.4, 56.2 58.03, 54.1 56.8, 53.9 56, 52.3 55.7, 49.1 55.1',
  '36.1 53, 36.3 54.5, 38.8 55.05, 40.8 54.35, 42.1 55.6, 44 56.35',
  '38.3 54, 39.05 51.7, 40.4 50, 43.8 49.4, 42.1 47.6, 39.7 47.2, 39.2 47.2',
  '33.7 55.8, 30.4 54.5, 30.5 50.5, 35.1 48.4, 34.9 47.5, 31.8 46.5',
  '39.9 59.3, 46.3 60.8, 46.6 61.3, 41.8 63.6, 40.3 64.6',
  '59.4 54.5, 58.6 51.2, 55.1 51.75, 51.4 51.2, 51.8 47',
  '85 52.4, 81.4 53.8, 82.9 55, 84.3 57, 77 60.8, 69 61.1, 65 64, 66.6 66.5, 72 66.7',
  '80 50.5, 73.4 55, 74.3 57, 68.2 58.2, 69 61.1',
];

/**
 * City ids in the order in which the road passes them. Neighbours in a list are joined directly.
 */
const highways = [
  ['petersburg', 'tver', 'moscow', 'tula', 'voronezh', 'rostov', 'krasnodar'],
  ['moscow', 'novgorod', 'kazan', 'perm', 'yekaterinburg', 'novosibirsk'],
  ['moscow', 'samara', 'ufa', 'yekaterinburg'],
  ['moscow', 'yaroslavl', 'petersburg'],
  ['voronezh', 'samara', 'kazan', 'ufa'],
];

export function locate(cityId: string): Point {
  const { longitude, latitude } = findCity(cityId);
  return [longitude, latitude];
}

/**
 * GeoJSON requires the last point of a ring to equal the first. Closing comes before roughening,
 * otherwise the last side would remain a straight line. The list must not be empty.
 */
const closeRing = (points: Point[]) => [...points, points[0]!];

/**
 * Each round doubles the segments, so three rounds turn a side into 8 parts, four into 16 and five
 * into 32. Highways get the smallest strength and stay the straightest. The forests have radii
 * from 18 to 68 km before their unevenness, and the power 1.4 draws their centres towards the
 * west.
 */
export const drawCountry = () => ({
  seas: seas.map((coast) => roughen(closeRing(readPoints(coast)), 0.3, 3)),
  rivers: rivers.map((course) => roughen(readPoints(course), 0.4, 4)),
  highways: highways.map((stops) => roughen(stops.map(locate), 0.14, 5)),
  forests: Array.from({ length: 220 }, (_, seed) =>
    blot(
      [29 + 58 * scatter(seed + 0.3) ** 1.4, 53.5 + 11 * scatter(seed + 0.7)],
      18 + 50 * scatter(seed),
      0.5,
      seed,
      24,
    ),
  ),
});
