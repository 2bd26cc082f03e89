import type { VisibleRegion } from '@/platform/maps/types';

export interface PlaceSearch {
  text: string;
  /** Where the search runs. It is part of the query's key, so it changes only for a real move of the map. */
  region?: VisibleRegion;
  /** The map has not moved away from `region`. */
  isActual: boolean;
  /** What the map showed when it last came to rest. */
  shown?: VisibleRegion;
}

export const NO_SEARCH: PlaceSearch = { text: '', isActual: false };

const toGrid = ({ bottomLeft, topRight }: VisibleRegion) =>
  [bottomLeft.lon, bottomLeft.lat, topRight.lon, topRight.lat]
    .map((degrees) => Math.round(degrees * 100))
    .join();

/** To a hundredth of a degree. */
export const areVisibleRegionsEqual = (a: VisibleRegion, b: VisibleRegion): boolean =>
  toGrid(a) === toGrid(b);

/** A move of the map starts no search. */
export function afterMove(search: PlaceSearch, shown: VisibleRegion): PlaceSearch {
  if (!search.region) return { ...search, shown, region: shown, isActual: true };
  return { ...search, shown, isActual: search.isActual && areVisibleRegionsEqual(search.region, shown) };
}

export function inShownRegion(search: PlaceSearch): PlaceSearch {
  const { region, shown } = search;
  if (!shown) return search;
  return {
    ...search,
    isActual: true,
    region: region && areVisibleRegionsEqual(region, shown) ? region : shown,
  };
}
