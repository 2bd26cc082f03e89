/*
 * Checks which entries share a cluster as the zoom grows: all three at zoom 2, the two close ones
 * up to zoom 12, and none from 13 on.
 */
import { clusterEntries } from './clusterEntries';

/**
 * The distant entry stands between the close ones, so a cluster of those two must keep the
 * original indexes 0 and 2.
 */
const entries = [
  { name: 'a', point: { lat: 55.753, lon: 37.622 } },
  { name: 'far', point: { lat: 59.939, lon: 30.314 } },
  { name: 'b', point: { lat: 55.757, lon: 37.617 } },
];

test.each([
  [2, [['a0', 'far1', 'b2']]],
  [10, [['a0', 'b2'], ['far1']]],
  [12, [['a0', 'b2'], ['far1']]],
  [13, [['a0'], ['far1'], ['b2']]],
  [16, [['a0'], ['far1'], ['b2']]],
])('groups the entries at zoom %s', (zoom, expected) => {
  const groups = clusterEntries(entries, zoom).map(({ members }) =>
    members.map(({ entry, index }) => `${entry.name}${index}`),
  );
  expect(groups).toEqual(expected);
});
