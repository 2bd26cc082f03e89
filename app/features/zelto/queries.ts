import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';

import type { CheckVinZeltoBodyAttributesEnum } from '@/api/telematics/enumerations';
import type { ProblemReason } from '@/api/telematics/SupportTelematicsApi';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import {
  SupportTelematicsApi,
  ZeltoTelematicsAccountApi,
  ZeltoTelematicsVehicleApi,
} from '@/services/backend/registry/telematics';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readPageItems, readRecord } from '@/services/query/responses';
import { convertArrayToRecord } from '@/services/utils/values';

import { readTelematicsConfig, type TelematicsConfig } from './config/telematicsConfig';
import { useZeltoTelematicsInfo } from './connection/useZeltoTelematicsInfo';
import type { ZeltoPermissions } from './permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from './permissions/ZeltoPermissionsEnum';

const STALE_TIME_MS = 15 * 60_000;
const MAX_PROBLEM_REASONS = 100;

export type ZeltoVehicles = Record<string, VehicleBody>;
type ZeltoAvailability = Record<string, CheckVinZeltoBodyAttributesEnum>;

export const getZeltoTelematicsVehiclesQueryKey = () => ['zelto-telematics', 'vehicles'] as const;

/** Cars that belong to the account or are shared with it, by VIN. */
export const getZeltoTelematicsVehiclesQueryOptions = () =>
  queryOptions<ZeltoVehicles>({
    queryKey: getZeltoTelematicsVehiclesQueryKey(),
    queryFn: async () => {
      const { body } = readRecord(await ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetVehicles());
      return convertArrayToRecord({ array: body, keySelector: ({ vin }) => vin });
    },
    staleTime: STALE_TIME_MS,
    // Otherwise a failed request at the start would hide the controls of the connected car until a restart.
    refetchOnWindowFocus: true,
  });

export const useZeltoTelematicsVehiclesQuery = (options?: QueryOverrides<ZeltoVehicles>) =>
  useQuery<ZeltoVehicles>({ ...getZeltoTelematicsVehiclesQueryOptions(), ...options });

/** The engine number for analytics events; empty if the vehicles are not cached. */
export const getEngineNumber = (client: QueryClient, vin: string | null): string =>
  client.getQueryData<ZeltoVehicles>(getZeltoTelematicsVehiclesQueryKey())?.[vin ?? '']?.engineNumber ?? '';

/** Whether telematics can be activated for these cars, by VIN. */
export const useZeltoTelematicsAvailabilityQuery = (
  vins: string[],
  options?: QueryOverrides<ZeltoAvailability>,
) =>
  useQuery({
    queryKey: ['zelto-telematics', 'availability', vins],
    queryFn: async (): Promise<ZeltoAvailability> => {
      const response = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerCheckVins({ vins });
      return convertArrayToRecord({
        array: readList(response),
        keySelector: ({ vin }) => vin,
        valueSelector: ({ attributes }) => attributes,
      });
    },
    staleTime: Infinity,
    enabled: vins.length > 0,
    ...options,
  });

export const getZeltoTelematicsConfigQueryKey = () => ['zelto-telematics', 'config'] as const;

/** The selected quick actions and data; null if the user has saved none, then the defaults apply. */
export const useZeltoTelematicsConfig = (options?: QueryOverrides<TelematicsConfig | null>) =>
  useQuery({
    queryKey: getZeltoTelematicsConfigQueryKey(),
    queryFn: async () => {
      const response = await ZeltoTelematicsAccountApi.zeltoAccountControllerGetConfigTelematicsUser();
      return response.data ? readTelematicsConfig(readRecord(response)) : null;
    },
    staleTime: STALE_TIME_MS,
    ...options,
  });

export function useZeltoTelematicsPermissionsQuery(options?: QueryOverrides<ZeltoPermissions>) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery({
    queryKey: ['zelto-telematics', activeVIN, 'permissions'],
    queryFn: async (): Promise<ZeltoPermissions> => {
      const response = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetPermissions(activeVIN ?? '');
      return convertArrayToRecord({
        array: readRecord(response).body?.permissionList,
        keySelector: ({ id }) => id,
        filterSelector: ({ parentId }) => Number(parentId) !== ZeltoPermissionsEnum.VehicleStatusSearch,
      });
    },
    enabled: !!activeVIN,
    staleTime: STALE_TIME_MS,
    ...options,
  });
}

export const useGetProblemReasonsQuery = (options?: QueryOverrides<ProblemReason[]>) =>
  useQuery({
    queryKey: ['zelto-telematics', 'support', 'problem-reasons'],
    queryFn: async () =>
      readPageItems(await SupportTelematicsApi.telematicsSupportControllerFindMany(MAX_PROBLEM_REASONS)),
    staleTime: Infinity,
    ...options,
  });
