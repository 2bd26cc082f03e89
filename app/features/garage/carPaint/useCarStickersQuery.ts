/*
 * Loads up to 100 stickers for a car model and treats them as fresh for 30 minutes; without a
 * model id, no request is made.
 */
import { useQuery } from '@tanstack/react-query';

import { CarStickersApi } from '@/services/backend/registry/content';
import { readPage } from '@/services/query/responses';

const MAX_STICKERS = 100;

export const useCarStickersQuery = (modelId: string | undefined) =>
  useQuery({
    queryKey: ['car-paint', modelId ?? ''],
    queryFn: async () =>
      readPage(await CarStickersApi.carStickersControllerFindMany(MAX_STICKERS, 0, modelId)).data,
    enabled: !!modelId,
    staleTime: 30 * 60_000,
  });
