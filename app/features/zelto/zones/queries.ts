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

export const getZonesOfPage = ({ body }: ZonesPage): EFbodyList[] => body?.fenceList ?? [];

/** Pages count from 1. */
export async function readZones(vin: string, pageNum: number, pageSize: number): Promise<ZonesPage> {
  const answer = await ZeltoTelematicsElectronicFenceApi.zeltoElectronicFenceControllerSelect(
    vin,
    String(pageNum),
    String(pageSize),
  );
  const page = readRecord(answer);
  // A refusal must not pass for a car without zones.
  if (!page.body) requireSuccess(answer, 'Error on reading zones');
  return { ...page, body: { ...page.body, fenceList: readList({ ...answer, data: getZonesOfPage(page) }) } };
}

function getNextPage({ body }: ZonesPage): number | undefined {
  const { pageNum = 0, pageSize = 0, total = 0 } = body?.pageInfo ?? {};
  return total > pageNum * pageSize ? pageNum + 1 : undefined;
}

/** Of the active car. */
export function useZeltoTelematicsZones(pageSize = 10, options?: { enabled?: boolean; staleTime?: number }) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useInfiniteQuery({
    queryKey: getZeltoTelematicsZonesQueryKey(activeVIN),
    queryFn: ({ pageParam }) => readZones(activeVIN ?? '', pageParam, pageSize),
    initialPageParam: 1,
    getNextPageParam: getNextPage,
    enabled: !!activeVIN,
    ...options,
  });
}
