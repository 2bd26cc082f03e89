/*
 * Runs short sequences of map movements and searches through the pure state functions, then checks
 * which region is searched and whether it still counts as current.
 */
import { afterMove, NO_SEARCH, searchInShownRegion } from './placeSearch';

const at = (lon: number) => {
  const [bottomLeft, topRight] = [
    { lat: 55, lon },
    { lat: 56, lon: lon + 1 },
  ];
  return { bottomLeft, topRight, topLeft: bottomLeft, bottomRight: topRight };
};

test.each([
  ['no region before the first movement of the map has ended', ['search'], undefined, false],
  ['the first visible area becomes the region', [37], 37, true],
  ['a small move changes nothing', [37, 37.004, 'search'], 37, true],
  ['a larger one only offers a new search', [37, 37.006], 37, false],
  ['a new search uses the visible area', [37, 38, 'search'], 38, true],
  ['a new search is still offered when the map moves back', [37, 38, 37], 37, false],
  ['a new search is no longer offered after it was started', [37, 38, 37.001, 'search'], 37, true],
])('%s', (_name, steps, regionLon, isActual) => {
  const search = steps.reduce(
    (state, step) => (typeof step === 'number' ? afterMove(state, at(step)) : searchInShownRegion(state)),
    NO_SEARCH,
  );
  // In the last case the region stays at 37, not 37.001: an equal region keeps its old object.
  expect([search.region?.bottomLeft.lon, search.isActual]).toEqual([regionLon, isActual]);
});
