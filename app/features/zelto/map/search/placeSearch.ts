import type { VisibleRegion } from '@/platform/maps/types';

export interface PlaceSearch {
  text: string;
  /** The area of the search. It is part of the query key, so small movements of the map do not change it. */
  region?: VisibleRegion;
  /** Whether the map still shows `region`. */
  isActual: boolean;
  /** The visible area after the last movement of the map. */
  shown?: VisibleRegion;
}

export const NO_SEARCH: PlaceSearch = { text: '', isActual: false };

const toGrid = ({ bottomLeft, topRight }: VisibleRegion) =>
  [bottomLeft.lon, bottomLeft.lat, topRight.lon, topRight.lat]
    .map((degrees) => Math.round(degrees * 100))
    .join();

/** Compares with a precision of 0.01 degrees. */
export const areVisibleRegionsEqual = (a: VisibleRegion, b: VisibleRegion): boolean =>
  toGrid(a) === toGrid(b);

/** Moving the map does not start a new search. */
export function afterMove(search: PlaceSearch, shown: VisibleRegion): PlaceSearch {
  if (!search.region) return { ...search, shown, region: shown, isActual: true };
  return { ...search, shown, isActual: search.isActual && areVisibleRegionsEqual(search.region, shown) };
}

export function searchInShownRegion(search: PlaceSearch): PlaceSearch {
  const { region, shown } = search;
  if (!shown) return search;
  return {
    ...search,
    isActual: true,
    region: region && areVisibleRegionsEqual(region, shown) ? region : shown,
  };
}
