/*
 * Checks how taps on the map become the coordinates of a zone. Each case starts from a form,
 * applies its taps in order with `placePoint` and compares the result of `toNewZone`.
 */
import {
  getZoneControlDefaultValues,
  placePoint,
  toNewZone,
  type ZoneFormValues,
  type ZonePoint,
} from './zoneForm';

const blank = getZoneControlDefaultValues();
const circle: ZoneFormValues = { ...blank, zoneType: 0 };
const rectangle: ZoneFormValues = { ...blank, zoneType: 1 };
const saved = getZoneControlDefaultValues({
  fenceType: 1,
  leftLat: 56,
  leftLon: 37,
  rightLat: 55,
  rightLon: 38,
});

// The columns are the title, the initial form, the taps as point, latitude and longitude, and the
// expected left and right coordinates, or undefined for an incomplete zone. In the last case the
// tap 57/36 replaces 55/38. Sorted against the remaining corner 56/37, it becomes the top left
// one.
test.each<[string, ZoneFormValues, [ZonePoint, number, number][], (number | undefined)[] | undefined]>([
  ['a circle without a centre is incomplete', circle, [], undefined],
  [
    'each tap moves the centre, also to 0',
    circle,
    [
      [0, 55, 37],
      [0, 0, 0],
    ],
    [0, 0, undefined, undefined],
  ],
  [
    'a rectangle changed to a circle loses its second corner',
    { ...saved, zoneType: 0 },
    [[0, 50, 40]],
    [50, 40, undefined, undefined],
  ],
  ['a rectangle with one corner is incomplete', rectangle, [[0, 55.7, 37.5]], undefined],
  [
    'the corners are sorted',
    rectangle,
    [
      [0, 55.7, 37.5],
      [1, 55.8, 37.6],
    ],
    [55.8, 37.5, 55.7, 37.6],
  ],
  [
    'the corners are sorted in any order of taps',
    rectangle,
    [
      [1, 55.8, 37.5],
      [0, 55.7, 37.6],
    ],
    [55.8, 37.5, 55.7, 37.6],
  ],
  ['the active corner moves', saved, [[0, 57, 36]], [57, 36, 55, 38]],
  ['the active corner moves beyond the other', saved, [[1, 57, 36]], [57, 36, 56, 37]],
])('%s', (_name, start, taps, expected) => {
  // Each tap sees the form left by the one before, as on the screen.
  const values = taps.reduce(
    (form, [active, lat, lon]) => ({ ...form, ...placePoint(form, active, { lat, lon }) }),
    start,
  );
  const zone = toNewZone(values);
  expect(zone && [zone.leftLat, zone.leftLon, zone.rightLat, zone.rightLon]).toEqual(expected);
});
