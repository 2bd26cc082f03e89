import { useQuery } from '@tanstack/react-query';

import type { LSAppeal, LSAppealMessage, LSFeedbackSetData } from '@/api/garage/appealRecords';
import type { FeedbackDirection } from '@/api/sales/requestRecords';
import type { AppealHistoryResponse } from '@/api/users/appealRecords';
import { GarageApi } from '@/services/backend/registry/garage';
import { SalesApi } from '@/services/backend/registry/sales';
import { AppealsApi } from '@/services/backend/registry/users';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';
import { getLSBrandEnv } from '@/services/utils/brands';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { isPermanentlyClosed } from './AppealsStatus';

const DICTIONARIES_STAY_FRESH = 15 * 60_000;

/** Key of one appeal, or of the list without an id. The list's key is not a prefix of the others. */
export const getAppealsListQueryKey = (id?: number) => ['appeals', id] as const;

export const getAppealChatQueryKey = (id: number) => [...getAppealsListQueryKey(id), 'chat'] as const;

export const useGetAppealsListQuery = (options?: QueryOverrides<LSAppeal[]>) =>
  useQuery<LSAppeal[]>({
    queryKey: getAppealsListQueryKey(),
    queryFn: async () =>
      readList(await GarageApi.v1MasterMessageListGet()).filter((appeal) => !isPermanentlyClosed(appeal)),
    ...options,
  });

export const useGetAppealMasterMessageQuery = (id: number, options?: QueryOverrides<LSAppeal>) =>
  useQuery<LSAppeal>({
    queryKey: getAppealsListQueryKey(id),
    queryFn: async () => readRecord(await GarageApi.v1MasterMessageGet(id)),
    ...options,
  });

export const useGetAppealSubMessagesQuery = (id: number, options?: QueryOverrides<LSAppealMessage[]>) =>
  useQuery<LSAppealMessage[]>({
    queryKey: [...getAppealsListQueryKey(id), 'messages'],
    queryFn: async () => readList(await GarageApi.v1SubMessageListGet(id)),
    ...options,
  });

/** Returns the requests for a rating, newest first. */
export const useGetAppealChatQuery = (id: number, options?: QueryOverrides<AppealHistoryResponse[]>) =>
  useQuery<AppealHistoryResponse[]>({
    queryKey: getAppealChatQueryKey(id),
    queryFn: async () => readList(await AppealsApi.appealControllerGetAppealHistoryPoint(String(id))),
    ...options,
  });

export const useFeedbackDataQuery = (options?: QueryOverrides<LSFeedbackSetData>) =>
  useQuery<LSFeedbackSetData>({
    queryKey: ['feedback', 'types'],
    queryFn: async () => readRecord(await GarageApi.v1FeedbackSetDataGetFeedbackSetDataGet()),
    staleTime: DICTIONARIES_STAY_FRESH,
    ...options,
  });

export const useFeedbackDirectionsQuery = (
  brand: BrandConfigEnum,
  options?: QueryOverrides<FeedbackDirection[]>,
) =>
  useQuery<FeedbackDirection[]>({
    queryKey: ['feedback', 'directions', brand],
    queryFn: async () => readList(await SalesApi.v1GetInfoGetFeedbackDirectionsGet(getLSBrandEnv(brand))),
    staleTime: DICTIONARIES_STAY_FRESH,
    ...options,
  });
