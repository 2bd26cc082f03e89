import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { TechWorkResponseEntitiesEnum } from '@/api/content/enumerations';
import type { TechWorkResponse } from '@/api/content/techWorkRecords';
import { TechWorksApi } from '@/services/backend/registry/content';
import { readPage } from '@/services/query/responses';

/** Maintenance notices by the area of the app that they close. Areas without a notice are open. */
export type TechWorks = { [Area in string]?: TechWorkResponse };

export const techWorksQueryKeys = ['tech-works'] as const;

/** Uses the first notice of each area. */
function getNoticesByArea(notices: TechWorkResponse[]): TechWorks {
  const unassigned = new Set<string>(Object.values(TechWorkResponseEntitiesEnum));
  // No prototype: an area named like `constructor` must not find an inherited property.
  const areas: TechWorks = Object.create(null);
  for (const notice of notices) {
    for (const area of notice.entities) {
      if (unassigned.size === 0) return areas;
      areas[area] ??= notice;
      unassigned.delete(area);
    }
  }
  return areas;
}

export async function fetchTechWorks(): Promise<TechWorks> {
  return getNoticesByArea(readPage(await TechWorksApi.techWorkControllerFindMany()).data);
}

export function useTechWorksQuery(options?: Partial<UseQueryOptions<TechWorks>>) {
  return useQuery<TechWorks>({
    queryKey: techWorksQueryKeys,
    queryFn: fetchTechWorks,
    staleTime: 20 * 60_000,
    retry: 1,
    ...options,
  });
}
