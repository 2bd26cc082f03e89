import { keepPreviousData, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useSharedValue } from 'react-native-reanimated';

import { ManualsV2Api } from '@/services/backend/registry/content';
import { readPage } from '@/services/query/responses';

import { checkIsManualOutdated, downloadManual, type ManualDownload } from './storedManuals';

const PAGE_SIZE = 100;
const MANUALS_STAY_FRESH = 15 * 60_000;

/** The manuals of a model. `modelId` is the content service's id. */
export const useManualsV2Query = (modelId: string) =>
  useQuery({
    queryKey: ['manual', 'detail', modelId],
    queryFn: async () => readPage(await ManualsV2Api.manualV2ControllerFindMany(modelId, PAGE_SIZE, 0)),
    staleTime: MANUALS_STAY_FRESH,
  });

interface SectionsFilter {
  /** The manual's id. If empty, the query is disabled. */
  id: string;
  /** Misleading name in the API: true returns the sections of the chapters, false the chapters. */
  filterIsParent: boolean;
  filterTitle?: string;
  filterParentId?: string;
}

/** Returns the previous data while a new filter is loading. */
export const useManualSectionsV2Query = (filter: SectionsFilter) =>
  useQuery({
    queryKey: ['manual', 'section', 'list', filter],
    queryFn: async () => {
      const { id, filterTitle, filterIsParent, filterParentId } = filter;
      return readPage(
        await ManualsV2Api.manualV2ControllerFindManySections(
          id,
          filterTitle || undefined,
          filterIsParent,
          filterParentId || undefined,
          PAGE_SIZE,
          0,
        ),
      );
    },
    enabled: !!filter.id,
    placeholderData: (previous, query) =>
      filter.id && (query?.queryKey[3] as SectionsFilter | undefined)?.id === filter.id
        ? keepPreviousData(previous)
        : undefined,
    staleTime: MANUALS_STAY_FRESH,
  });

const getOutdatedChecksKey = (manualId: string) => ['manual-outdated-check', manualId] as const;

/** See `checkIsManualOutdated`. Undefined until the folder has been read. */
export const useIsManualOutdatedQuery = (manualId: string, fileId = '') =>
  useQuery({
    queryKey: [...getOutdatedChecksKey(manualId), fileId],
    queryFn: () => checkIsManualOutdated(manualId, fileId),
    enabled: !!manualId && !!fileId,
    networkMode: 'always',
    staleTime: Infinity,
  });

export const getDownloadManualMutationKey = (manualId: string) => ['download-manual', manualId] as const;

/** The download continues after the screen is closed, but `downloadProgress` (0 to 100) is lost. */
export function useDownloadManualMutation(manualId: string) {
  const client = useQueryClient();
  const downloadProgress = useSharedValue(0);
  const mutation = useMutation({
    mutationKey: getDownloadManualMutationKey(manualId),
    mutationFn: (request: ManualDownload) =>
      downloadManual(manualId, request, (percent) => downloadProgress.set(percent)),
    onSuccess: ({ wasFromCache }) =>
      wasFromCache ? undefined : client.invalidateQueries({ queryKey: getOutdatedChecksKey(manualId) }),
  });
  return { downloadProgress, mutation };
}
