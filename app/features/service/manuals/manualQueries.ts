/*
 * Fetches manuals, their sections and one section's content through React Query. Each hook passes
 * its arguments to one `ManualsApi` call and hands the response to `readPage` or `readRecord`. The
 * same arguments form the query key, so a changed filter is a separate cache entry. `options` is
 * spread last, so a value given there wins over the one set here.
 */
import { useQuery } from '@tanstack/react-query';

import type { PagedListResponse } from '@/api/client/responses';
import type {
  ManualResponse,
  ManualSectionDetailResponse,
  ManualSectionResponse,
} from '@/api/content/documentRecords';
import { ManualsApi } from '@/services/backend/registry/content';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readPage, readRecord } from '@/services/query/responses';

/**
 * Used when the caller gives no `pageTake`. One query requests one page, so reading further needs
 * `pageSkip`.
 */
const MAX_SECTIONS = 100;

/** The manuals of one model, or of all models. */
export const useAllManualsQuery = (
  modelId?: string | number,
  options?: QueryOverrides<PagedListResponse<ManualResponse>>,
) =>
  useQuery({
    queryKey: ['manuals/all', modelId],
    queryFn: async () => readPage(await ManualsApi.manualControllerFindMany(modelId)),
    ...options,
  });

interface ManualSectionsFilter {
  /** The manual's id. */
  id: string;
  filterTitle?: string;
  filterIsParent?: boolean;
  filterParentId?: string;
  pageTake?: number;
  pageSkip?: number;
}

export const useAllManualSectionsQuery = (
  filter: ManualSectionsFilter,
  options?: QueryOverrides<PagedListResponse<ManualSectionResponse>>,
) =>
  useQuery({
    queryKey: ['manual-sections/all', filter],
    // An empty title or parent id is sent as undefined, which means no filter. `filterIsParent`
    // goes out unchanged because false is a real value, and `??` likewise keeps a `pageTake` of 0.
    queryFn: async () => {
      const response = await ManualsApi.manualControllerFindManySections(
        filter.id,
        filter.filterTitle || undefined,
        filter.filterIsParent,
        filter.filterParentId || undefined,
        filter.pageTake ?? MAX_SECTIONS,
        filter.pageSkip ?? 0,
      );
      return readPage(response);
    },
    ...options,
  });

/** A section with its content. `id` is the manual's id. */
export const useAllManualSectionDetailQuery = (
  { id, sectionId }: { id: string; sectionId: string },
  options?: QueryOverrides<ManualSectionDetailResponse>,
) =>
  useQuery({
    queryKey: ['manual-section/detail', { id, sectionId }],
    queryFn: async () => readRecord(await ManualsApi.manualControllerFindSection(id, sectionId)),
    ...options,
  });
