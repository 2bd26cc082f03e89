/*
 * React Query hooks that load a car's service book entries and the maintenance regulations from
 * the backend. Their cache keys share the prefix `maintenance`, and each response goes through a
 * reader function before it is cached. Caller options are spread after the stale time, so a caller
 * can replace it. In the hooks that take an id, `enabled` comes last, so a caller can switch the
 * query off but cannot run it without an id.
 */
import { useQuery } from '@tanstack/react-query';

import type {
  MaintenanceRegulationResponse,
  MaintenanceRegulationSet,
  MaintenanceRegulationSetSummary,
} from '@/api/content/carRecords';
import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import { MaintenanceRegulationApi } from '@/services/backend/registry/content';
import { ExternalCarsApi } from '@/services/backend/registry/users';
import type { GatedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readPageItems, readRecord } from '@/services/query/responses';

/**
 * Within this time a cached result counts as fresh, so another screen that mounts the same query
 * does not fetch it again.
 */
const MAINTENANCES_STAY_FRESH = 10 * 60_000;
const REGULATIONS_STAY_FRESH = 30 * 60_000;
const MAX_SETS = 100;

export type MaintenanceRegulation = MaintenanceRegulationSet['regulations'][number];

/** The entries of a car's service book. `carId` is the backend's id, not the dealer system's. */
export const useCarMaintenancesQuery = (
  carId = '',
  { enabled = true, ...options }: GatedQueryOverrides<MaintenanceInfoResponse[]> = {},
) =>
  useQuery({
    queryKey: ['maintenance', 'car', carId],
    queryFn: async () => readList(await ExternalCarsApi.externalCarsControllerGetMaintenanceInfoNew(carId)),
    staleTime: MAINTENANCES_STAY_FRESH,
    ...options,
    enabled: !!carId && enabled,
  });

/** Reads the set that the backend assigns to the car, or the set with the given id. */
export const useMaintenanceRegulationSetQuery = (
  carId = '',
  regulationSetId = '',
  { enabled = true, ...options }: GatedQueryOverrides<MaintenanceRegulationSet> = {},
) =>
  useQuery({
    queryKey: ['maintenance', 'regulation', { filter: carId || regulationSetId }],
    queryFn: async () => {
      // Ids left at their default '' become undefined, so that they are not passed on as empty
      // filters.
      const response = await MaintenanceRegulationApi.maintenanceRegulationControllerFindSet(
        carId || undefined,
        regulationSetId || undefined,
      );
      const set = readRecord(response);
      // The regulations are nested inside the set, so a copy of the response carries them as its
      // data for `readList`. A set without regulations counts as an empty list.
      return { ...set, regulations: readList({ ...response, data: set.regulations ?? [] }) };
    },
    staleTime: REGULATIONS_STAY_FRESH,
    ...options,
    enabled: !!(carId || regulationSetId) && enabled,
  });

/** Reads one regulation with its planned works. */
export const useMaintenanceRegulationQuery = (
  id: string,
  { enabled = true, ...options }: GatedQueryOverrides<MaintenanceRegulationResponse> = {},
) =>
  useQuery({
    queryKey: ['maintenance', 'regulation', id],
    // The third key part is a plain id here and an object in the set query, so the two never share
    // a cache entry.
    queryFn: async () => readRecord(await MaintenanceRegulationApi.maintenanceRegulationControllerFind(id)),
    staleTime: REGULATIONS_STAY_FRESH,
    ...options,
    enabled: !!id && enabled,
  });

export const useMaintenanceRegulationsListQuery = (
  options?: QueryOverrides<MaintenanceRegulationSetSummary[]>,
) =>
  useQuery({
    queryKey: ['maintenance', 'list'],
    // Requests one page with the limit 100 and the offset 0, and does not ask for further pages.
    queryFn: async () =>
      readPageItems(await MaintenanceRegulationApi.maintenanceRegulationControllerFindSets(MAX_SETS, 0)),
    staleTime: REGULATIONS_STAY_FRESH,
    ...options,
  });
