import { type RefObject, useCallback, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import type { MapHandle } from '@/platform/maps/types';
import { useQueryState } from '@/services/query/useQueryState';

import { afterMove, inShownRegion, NO_SEARCH } from './placeSearch';
import { useYandexMapSearch } from './useYandexMapSearch';
import type { Place } from '../places';

const CAMERA_PAUSE = 500;
const NO_PLACES: Place[] = [];

/** The search for places in the area that the map shows. */
export function usePlaceSearch(map: RefObject<MapHandle | null>) {
  const [{ text, region, isActual }, setSearch] = useState(NO_SEARCH);
  const hasQuery = text !== '';
  const query = useYandexMapSearch(text, region);
  const { refetch } = query;
  // The places of the search before still show, but they are no answer to this one.
  const { status, failure } = useQueryState({
    ...query,
    data: query.isPlaceholderData ? undefined : query.data,
  });

  const handleCameraMoveEnd = useDebouncedCallback(() => {
    map.current?.getVisibleRegion().then(
      (shown) => setSearch((search) => afterMove(search, shown)),
      () => undefined,
    );
  }, CAMERA_PAUSE);

  return {
    hasQuery,
    found: (status !== 'offline' && query.data?.features) || NO_PLACES,
    status,
    failure,
    isRegionLeft: hasQuery && !isActual,
    handleCameraMoveEnd,
    retry: useCallback(() => void refetch(), [refetch]),
    search: useCallback(
      (wanted: string) => setSearch((search) => inShownRegion({ ...search, text: wanted })),
      [],
    ),
    updateVisibleRegion: () => setSearch(inShownRegion),
  };
}
