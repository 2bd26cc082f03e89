import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { create } from 'axios';

import type { MapPoint, VisibleRegion } from '@/platform/maps/types';
import { buildConfig } from '@/services/config/buildConfig';
import { aLogger } from '@/services/logger/aLogger';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

import { type Place, readPlaces } from '../places';

const MAX_RESULTS = 50;

/** Another company's service: nothing of the backend's headers or tokens may go there. */
const plainClient = create({ timeout: 20_000 });

const formatCorner = ({ lon, lat }: MapPoint) => `${lon.toFixed(6)},${lat.toFixed(6)}`;

async function searchPlaces(text: string, region: VisibleRegion | undefined) {
  const params = {
    apikey: buildConfig.REACT_YMAP_GEODECODER_KEY,
    text,
    lang: 'ru_RU',
    bbox: region && `${formatCorner(region.bottomLeft)}~${formatCorner(region.topRight)}`,
    results: MAX_RESULTS,
  };
  try {
    const answer = await plainClient.get<{ features?: unknown }>(
      `${buildConfig.REACT_YMAP_GEOSEARCH_URL}/v1/`,
      { params },
    );
    return { features: readPlaces(readRecord(answer).features) };
  } catch (failure) {
    aLogger.debugError(failure);
    throw failure;
  }
}

/** The places of that name in the region. While the next answer is on its way, the last one stands in. */
export const useYandexMapSearch = (
  text: string,
  region: VisibleRegion | undefined,
  options?: QueryOverrides<{ features: Place[] }>,
) =>
  useQuery({
    queryKey: ['yandex-maps', 'geo-suggestions', text.toLowerCase(), region],
    queryFn: () => searchPlaces(text, region),
    enabled: text !== '',
    placeholderData: keepPreviousData,
    ...options,
  });
