import { useQuery } from '@tanstack/react-query';

import type { RoadAssistanceTaskResponse, VidodCardResponse } from '@/api/users/userCarRecords';
import { UserCarsApi } from '@/services/backend/registry/users';
import type { GatedQueryOverrides } from '@/services/query/queryOverrides';
import { readOptionalRecord } from '@/services/query/responses';

export const getRoadAssistanceCardQueryKey = (backendCarId?: string) =>
  ['cars', 'roadside-assistance', backendCarId, 'card'] as const;

export const getRoadAssistanceCardTaskQueryKey = (backendCarId?: string) =>
  ['cars', 'roadside-assistance', backendCarId, 'task'] as const;

export const fetchRoadAssistanceCard = async (backendCarId: string) =>
  readOptionalRecord(await UserCarsApi.userCarControllerFindRoadAssistance(backendCarId));

export const fetchRoadAssistanceCardTask = async (backendCarId: string) =>
  readOptionalRecord(await UserCarsApi.userCarControllerFindRoadAssistanceTask(backendCarId));

/** The car's road assistance card. Null if it has none. Enabled as soon as there is an id. */
export const useRoadAssistanceCardByCarIdQuery = (
  backendCarId: string | undefined,
  options?: Omit<GatedQueryOverrides<VidodCardResponse | null>, 'enabled'>,
) =>
  useQuery({
    queryKey: getRoadAssistanceCardQueryKey(backendCarId),
    queryFn: () => fetchRoadAssistanceCard(backendCarId ?? ''),
    staleTime: 10 * 60_000,
    ...options,
    enabled: !!backendCarId,
  });

/** A scheduled renewal of the card. Null if there is none. */
export const useRoadAssistanceCardTaskByIdQuery = (
  backendCarId: string | undefined,
  { enabled = true, ...options }: GatedQueryOverrides<RoadAssistanceTaskResponse | null> = {},
) =>
  useQuery({
    queryKey: getRoadAssistanceCardTaskQueryKey(backendCarId),
    queryFn: () => fetchRoadAssistanceCardTask(backendCarId ?? ''),
    staleTime: 15_000,
    ...options,
    enabled: !!backendCarId && enabled,
  });
