/*
 * Asks the place search for features that match a text, within a region if there is one, and
 * exposes the result as a cached query. The response is treated as unknown data, and only entries
 * with valid coordinates reach the callers.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { create } from 'axios';

import type { MapPoint, VisibleRegion } from '@/platform/maps/types';
import { buildConfig } from '@/services/config/buildConfig';
import { aLogger } from '@/services/logger/aLogger';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

import { type Place, readPlaces } from '../places';

const MAX_RESULTS = 50;

/** A separate HTTP client: the backend's headers and tokens must not be sent to a third party. */
const plainClient = create({ timeout: 20_000 });

/**
 * Longitude first, as in the features: 37.6 and 55.7 become "37.600000,55.700000".
 */
const formatCorner = ({ lon, lat }: MapPoint) => `${lon.toFixed(6)},${lat.toFixed(6)}`;

async function searchPlaces(text: string, region: VisibleRegion | undefined) {
  // Without a region `bbox` is undefined, and axios leaves undefined parameters out of the URL.
  const params = {
    apikey: buildConfig.REACT_YMAP_GEODECODER_KEY,
    text,
    lang: 'ru_RU',
    bbox: region && `${formatCorner(region.bottomLeft)}~${formatCorner(region.topRight)}`,
    results: MAX_RESULTS,
  };
  try {
    const response = await plainClient.get<{ features?: unknown }>(
      `${buildConfig.REACT_YMAP_GEOSEARCH_URL}/v1/`,
      { params },
    );
    // If `features` is not an array, the result is an empty list and not an error.
    return { features: readPlaces(readRecord(response).features) };
  } catch (failure) {
    aLogger.debugError(failure);
    // Thrown again after logging, because the query would otherwise treat the failure as a success
    // without data.
    throw failure;
  }
}

/** Searches for places in the region. Keeps the previous results while loading. */
export const useYandexMapSearch = (
  text: string,
  region: VisibleRegion | undefined,
  options?: QueryOverrides<{ features: Place[] }>,
) =>
  useQuery({
    queryKey: ['yandex-maps', 'geo-suggestions', text.toLowerCase(), region],
    // Sends the text as typed, while the key is in lower case. "Parking" and "parking" in the same
    // region therefore share one cache entry.
    queryFn: () => searchPlaces(text, region),
    enabled: text !== '',
    placeholderData: keepPreviousData,
    ...options,
  });
