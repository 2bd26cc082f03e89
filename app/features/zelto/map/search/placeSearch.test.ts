import { afterMove, inShownRegion, NO_SEARCH } from './placeSearch';

const at = (lon: number) => {
  const [bottomLeft, topRight] = [
    { lat: 55, lon },
    { lat: 56, lon: lon + 1 },
  ];
  return { bottomLeft, topRight, topLeft: bottomLeft, bottomRight: topRight };
};

test.each([
  ['nothing is known before the map has rested', ['search'], undefined, false],
  ['the first rest gives the region', [37], 37, true],
  ['a small move changes nothing', [37, 37.004, 'search'], 37, true],
  ['a larger one only offers a new search', [37, 37.006], 37, false],
  ['which takes the shown region', [37, 38, 'search'], 38, true],
  ['the offer stays when the map comes back', [37, 38, 37], 37, false],
  ['and goes once it is taken', [37, 38, 37.001, 'search'], 37, true],
])('%s', (_name, steps, regionLon, isActual) => {
  const search = steps.reduce(
    (state, step) => (typeof step === 'number' ? afterMove(state, at(step)) : inShownRegion(state)),
    NO_SEARCH,
  );
  expect([search.region?.bottomLeft.lon, search.isActual]).toEqual([regionLon, isActual]);
});
