/*
 * Loads the dealerships and warehouses from static JSON files and works out in which cities a car
 * can be booked. The car's logistic status leads to a warehouse, and the warehouse names its
 * cities or leaves the choice to the dealerships' addresses. The status and both files are
 * requested at the same time, and the options stay empty until a warehouse and the dealerships are
 * known.
 */
import { useQuery } from '@tanstack/react-query';
import axios from 'axios';
import { useMemo } from 'react';

import { REQUEST_TIMEOUT_MS } from '@/services/backend/steps/timeLimits';
import { buildConfig } from '@/services/config/buildConfig';
import { isProdMode } from '@/services/constants/flags';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { HALF_HOUR } from './collections';
import { useRudeLogisticStatusByIdQuery } from './referenceQueries';

/**
 * Selects which of a warehouse's ids is compared with the logistic status. It is also part of the
 * query keys.
 */
const ENVIRONMENT = isProdMode ? 'prod' : 'dev';

export interface StockDealership {
  id: number | string;
  name: string;
  address?: {
    city?: { name?: string };
    streetTypeFull?: string;
    street?: string;
    house?: string;
    flatTypeFull?: string;
    flat?: string;
    latitude?: number;
    longitude?: number;
  };
  contacts?: { phone?: string; email?: string }[];
}

export interface StockWarehouse {
  /** The id of the logistic status that belongs to this warehouse. */
  id?: Partial<Record<'prod' | 'dev', string>>;
  /**
   * Missing or empty means all cities with a dealership.
   */
  cities?: string[];
  /** Ids of dealerships. Empty means all. */
  dealers?: StockDealership['id'][];
}

type Vincities = { warehouses?: StockWarehouse[] };
type Brand = string | null | undefined;

/** Security: plain axios without the app's headers and token, because the files are on another host. */
function fetchFile<Body>(name: string, brand: Brand) {
  // For the name "dealerships" this gives dealerships_lunaro.json for Lunaro and dealerships.json
  // for any other brand.
  const suffix = brand === BrandConfigEnum.Lunaro ? '_lunaro' : '';
  return axios.get<Body>(`${buildConfig.REACT_STOCK_STATIC_URL}/assets/data/${name}${suffix}.json`, {
    timeout: REQUEST_TIMEOUT_MS,
  });
}

/**
 * Waits for a brand. The options come last, so a caller that passes `enabled` replaces this check.
 */
export const useRudeDealershipsQuery = (brand: Brand, options?: QueryOverrides<StockDealership[]>) =>
  useQuery({
    queryKey: ['dealerships', ENVIRONMENT, brand],
    queryFn: async () => readList(await fetchFile<StockDealership[]>('dealerships', brand)),
    staleTime: HALF_HOUR,
    enabled: !!brand,
    ...options,
  });

export const useRudeVincitiesQuery = (brand: Brand, options?: QueryOverrides<Vincities>) =>
  useQuery({
    queryKey: ['vincities', ENVIRONMENT, brand],
    queryFn: async () => readRecord(await fetchFile<Vincities>('vincities', brand)),
    staleTime: HALF_HOUR,
    enabled: !!brand,
    ...options,
  });

/** The cities with a dealership, without duplicates, sorted by character codes. */
export const getCityNames = (dealerships: readonly StockDealership[] = []) =>
  [...new Set(dealerships.flatMap(({ address }) => address?.city?.name || []))].sort();

/** The warehouse's cities, otherwise all cities with a dealership. */
function getCityOptions(warehouse?: StockWarehouse, dealerships?: readonly StockDealership[]) {
  // Also covers a loaded status that belongs to no warehouse: the result is an empty list, not all
  // cities.
  if (!warehouse || !dealerships) return [];
  // `sort` changes the array in place, and this one belongs to the cached query data, so it is
  // copied first. `getCityNames` already returns a new sorted array.
  const cities = warehouse.cities?.length ? [...warehouse.cities].sort() : getCityNames(dealerships);
  return cities.map((city) => ({ label: city, value: city }));
}

/** Where a car with this delivery status can be booked. `queries` is for `useQueryState` and `QueryView`. */
export function useAvailableStockCitiesOptions(logisticStatusId: string | undefined, brand: Brand) {
  // The tuple type keeps the data type of each query by its position, so the order here must match
  // the destructuring below.
  const queries = [
    useRudeLogisticStatusByIdQuery(logisticStatusId),
    useRudeDealershipsQuery(brand),
    useRudeVincitiesQuery(brand),
  ] as const;
  const [{ data: logisticStatus }, { data: dealerships }, { data: vincities }] = queries;
  // Waits for the status before searching. A warehouse without an id for this environment can't
  // match a status that has one.
  const warehouse =
    logisticStatus && vincities?.warehouses?.find(({ id }) => id?.[ENVIRONMENT] === logisticStatus.id);
  // Keeps the same array between renders until the warehouse or the dealerships change.
  const options = useMemo(() => getCityOptions(warehouse, dealerships), [warehouse, dealerships]);

  // A disabled query doesn't count as loading. Without a brand the file queries don't start, so
  // empty options together with a false `isLoading` are possible.
  return {
    options,
    dealerships,
    logisticStatus,
    warehouse,
    isLoading: queries.some(({ isLoading }) => isLoading),
    queries,
  };
}
