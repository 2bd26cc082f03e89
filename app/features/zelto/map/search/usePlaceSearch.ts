/*
 * Joins the search text, the visible map area and the query into one state for the map screen.
 * Camera movements only record the area and may mark the searched region as left, while a search
 * or `updateVisibleRegion` makes the visible area the searched one. The first recorded area is the
 * exception, as it becomes the region at once.
 */
import { type RefObject, useCallback, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import type { MapHandle } from '@/platform/maps/types';
import { useQueryState } from '@/services/query/useQueryState';

import { afterMove, NO_SEARCH, searchInShownRegion } from './placeSearch';
import { useYandexMapSearch } from './useYandexMapSearch';
import type { Place } from '../places';

const CAMERA_DEBOUNCE_MS = 500;
/**
 * One shared array, so that `found` keeps its identity between renders without results.
 */
const NO_PLACES: Place[] = [];

export function usePlaceSearch(map: RefObject<MapHandle | null>) {
  const [{ text, region, isActual }, setSearch] = useState(NO_SEARCH);
  const hasQuery = text !== '';
  const query = useYandexMapSearch(text, region);
  const { refetch } = query;
  // Placeholder data are the results of the previous search, so do not report them as loaded.
  const { status, failure } = useQueryState({
    ...query,
    data: query.isPlaceholderData ? undefined : query.data,
  });

  // The region arrives asynchronously, so the updater works on the latest state and does not undo
  // a search started in the meantime. If the region cannot be read, the state stays as it was.
  const handleCameraMoveEnd = useDebouncedCallback(() => {
    map.current?.getVisibleRegion().then(
      (shown) => setSearch((search) => afterMove(search, shown)),
      () => undefined,
    );
  }, CAMERA_DEBOUNCE_MS);

  // `found` still holds the previous results while new ones load, although `status` does not count
  // them as loaded. Offline it is empty, even if older data exist.
  return {
    hasQuery,
    found: (status !== 'offline' && query.data?.features) || NO_PLACES,
    status,
    failure,
    isRegionLeft: hasQuery && !isActual,
    handleCameraMoveEnd,
    retry: useCallback(() => void refetch(), [refetch]),
    search: useCallback(
      (newText: string) => setSearch((search) => searchInShownRegion({ ...search, text: newText })),
      [],
    ),
    updateVisibleRegion: () => setSearch(searchInShownRegion),
  };
}
