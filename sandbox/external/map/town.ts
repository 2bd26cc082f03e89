/*
 * Invents the ground plan of a town from a centre, a radius in kilometres and a seed. Shapes are
 * calculated as distances and angles from the centre, and the helpers from the figures module
 * convert them to coordinates. The same arguments give the same town, since variation comes from
 * the seed and not from a random source.
 */
import { blot, move, type Point, scatter, shift, wobble } from './figures';

const BLOCK_KM = 0.5;
const AVENUES = 11;

const count = (length: number) => Array.from({ length }, (_, index) => index);

/** Two crossing groups of slightly curved streets, up to the edge of the town. */
function drawStreets(centre: Point, km: number, seed: number): Point[][] {
  // A radius of 19 km gives 76 streets in each of the two directions, one of 9 km gives 36.
  const streetsAcross = Math.floor((2 * km) / BLOCK_KM);
  return [seed, seed + Math.PI / 2].flatMap((direction) =>
    count(streetsAcross).map((street) => {
      // Shifts each street within its own block by a quarter to three quarters of it. So the
      // distance stays below the radius, at most 18.875 for 19 km, and the root in the next line
      // stays real.
      const across = (street + 0.25 + 0.5 * scatter(street + direction)) * BLOCK_KM - km;
      // Half the chord of the circle at this distance, shortened by up to a fifth so that the edge
      // of the town looks ragged.
      const halfLength = Math.sqrt(km ** 2 - across ** 2) * (0.8 + 0.2 * scatter(street - direction));
      return count(13).map((step) => {
        const along = halfLength * (step / 6 - 1);
        const bend = 0.7 * Math.sin(along / 4 + across / 7);
        return move(move(centre, across + bend, direction), along, direction + Math.PI / 2);
      });
    }),
  );
}

/** A winding river past the centre, which becomes narrower outside the town. */
function drawRiver(centre: Point, km: number, seed: number): Point[] {
  const steps = 120;
  const bank = (side: number) =>
    count(steps + 1).map((step) => {
      const east = 3 * km * ((2 * step) / steps - 1);
      const width = 0.2 * Math.sin((Math.PI * step) / steps);
      return shift(
        centre,
        east,
        1.6 * Math.sin(east / 2.6 + seed) + 3 * Math.sin(east / 11) - 2 + side * width,
      );
    });
  // The second bank runs backwards, so that the outline does not cross itself. The width is zero
  // at step 0, where both banks share one point, and this closes the ring.
  return [...bank(1), ...bank(-1).reverse()];
}

/** An invented town with the radius `km`. */
export function drawTown(centre: Point, km: number, seed: number) {
  // The limits are shares of the radius, the size is in kilometres. Steps of 2.4 radians, about
  // 137.5 degrees, spread successive spots around the centre instead of lining them up.
  const spots = (number: number, from: number, to: number, size: number) =>
    count(number).map((spot) => {
      const place = move(centre, km * (from + (to - from) * scatter(seed + spot + from)), spot * 2.4 + seed);
      return blot(place, size * (0.4 + scatter(seed - spot)), 0.35, spot, 20);
    });

  return {
    built: [blot(centre, km, 0.12, seed, 64)],
    parks: spots(km, 0.15, 0.9, 0.9),
    forests: spots(km, 1.4, 3.5, km / 4),
    waters: [drawRiver(centre, km, seed), ...spots(4, 0.4, 2, 0.6)],
    streets: drawStreets(centre, km, seed),
    avenues: [
      ...[0.12, 0.4, 0.88].map((share) => blot(centre, share * km, 0.07, seed, 64)),
      ...count(AVENUES).map((avenue) =>
        count(12).map((step) =>
          move(
            centre,
            km * (0.11 + step * 0.25),
            (2 * Math.PI * avenue) / AVENUES + 0.07 * wobble(step / 3, avenue),
          ),
        ),
      ),
    ],
  };
}
