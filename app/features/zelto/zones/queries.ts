/*
 * Reads the zones of a car page by page and caches them under a key that contains the VIN, so that
 * each car has its own list. The hook loads pages on demand through `readZones`, which can also be
 * called directly for a single page.
 */
import { useInfiniteQuery } from '@tanstack/react-query';

import type { ZeltoReply } from '@/api/telematics/zeltoAccountRecords';
import type { EFbodyList, GeofencePage } from '@/api/telematics/zeltoGeofenceRecords';
import { ZeltoTelematicsElectronicFenceApi } from '@/services/backend/registry/telematics';
import { readList, readRecord } from '@/services/query/responses';

import { requireSuccess } from '../connection/requireSuccess';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';

type ZonesPage = ZeltoReply<GeofencePage>;

export const getZeltoTelematicsZonesQueryKey = (vin: string | null) =>
  ['zelto-telematics', vin, 'zones'] as const;

/**
 * A page without a body or list counts as having no zones, so callers need no null checks.
 */
export const getZonesOfPage = ({ body }: ZonesPage): EFbodyList[] => body?.fenceList ?? [];

/** `pageNum` starts at 1. */
export async function readZones(vin: string, pageNum: number, pageSize: number): Promise<ZonesPage> {
  const response = await ZeltoTelematicsElectronicFenceApi.zeltoElectronicFenceControllerSelect(
    vin,
    String(pageNum),
    String(pageSize),
  );
  const page = readRecord(response);
  // An error response also has no zones: reject, so that it is not shown as an empty list.
  if (!page.body) requireSuccess(response, 'Error on reading zones');
  return {
    ...page,
    body: { ...page.body, fenceList: readList({ ...response, data: getZonesOfPage(page) }) },
  };
}

function getNextPage({ body }: ZonesPage): number | undefined {
  // With 25 zones and a page size of 10, page 1 leads to 2 and page 3 ends the list, as 25 is not
  // above 30. Without page info all three are 0, which also ends it.
  const { pageNum = 0, pageSize = 0, total = 0 } = body?.pageInfo ?? {};
  return total > pageNum * pageSize ? pageNum + 1 : undefined;
}

export function useZeltoTelematicsZones(pageSize = 10, options?: { enabled?: boolean; staleTime?: number }) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useInfiniteQuery({
    queryKey: getZeltoTelematicsZonesQueryKey(activeVIN),
    // The empty string only satisfies the parameter type: by default the query stays disabled
    // until there is a VIN.
    queryFn: ({ pageParam }) => readZones(activeVIN ?? '', pageParam, pageSize),
    initialPageParam: 1,
    getNextPageParam: getNextPage,
    enabled: !!activeVIN,
    ...options,
  });
}
