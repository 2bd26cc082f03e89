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

const STAYS_FRESH = 15 * 60_000;
const MAX_PROBLEM_REASONS = 100;

export type ZeltoVehicles = Record<string, VehicleBody>;
type ZeltoAvailability = Record<string, CheckVinZeltoBodyAttributesEnum>;

export const getZeltoTelematicsVehiclesQueryKey = () => ['zelto-telematics', 'vehicles'] as const;

/** The cars that are bound to the account or shared with it, by VIN. */
export const getZeltoTelematicsVehiclesQueryOptions = () =>
  queryOptions<ZeltoVehicles>({
    queryKey: getZeltoTelematicsVehiclesQueryKey(),
    queryFn: async () => {
      const { body } = readRecord(await ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetVehicles());
      return convertArrayToRecord({ array: body, keySelector: ({ vin }) => vin });
    },
    staleTime: STAYS_FRESH,
  });

export const useZeltoTelematicsVehiclesQuery = (options?: QueryOverrides<ZeltoVehicles>) =>
  useQuery<ZeltoVehicles>({ ...getZeltoTelematicsVehiclesQueryOptions(), ...options });

/** For the events about a car; empty while the vehicles are not cached. */
export const getEngineNumber = (client: QueryClient, vin: string | null): string =>
  client.getQueryData<ZeltoVehicles>(getZeltoTelematicsVehiclesQueryKey())?.[vin ?? '']?.engineNumber ?? '';

/** Whether each of these cars can be activated, by VIN. */
export const useZeltoTelematicsAvailabilityQuery = (
  vins: string[],
  options?: QueryOverrides<ZeltoAvailability>,
) =>
  useQuery({
    queryKey: ['zelto-telematics', 'availability', vins],
    queryFn: async (): Promise<ZeltoAvailability> => {
      const answer = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerCheckVins({ vins });
      return convertArrayToRecord({
        array: readList(answer),
        keySelector: ({ vin }) => vin,
        valueSelector: ({ attributes }) => attributes,
      });
    },
    staleTime: Infinity,
    enabled: vins.length > 0,
    ...options,
  });

export const getZeltoTelematicsConfigQueryKey = () => ['zelto-telematics', 'config'] as const;

/** The user's choice of quick actions and figures; null while none is saved, and the defaults apply. */
export const useZeltoTelematicsConfig = (options?: QueryOverrides<TelematicsConfig | null>) =>
  useQuery({
    queryKey: getZeltoTelematicsConfigQueryKey(),
    queryFn: async () => {
      const answer = await ZeltoTelematicsAccountApi.zeltoAccountControllerGetConfigTelematicsUser();
      return answer.data ? readTelematicsConfig(readRecord(answer)) : null;
    },
    staleTime: STAYS_FRESH,
    ...options,
  });

/** What the user may do with the active car. */
export function useZeltoTelematicsPermissionsQuery(options?: QueryOverrides<ZeltoPermissions>) {
  const { activeVIN } = useZeltoTelematicsInfo();
  return useQuery({
    queryKey: ['zelto-telematics', activeVIN, 'permissions'],
    queryFn: async (): Promise<ZeltoPermissions> => {
      const answer = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetPermissions(activeVIN ?? '');
      return convertArrayToRecord({
        array: readRecord(answer).body?.permissionList,
        keySelector: ({ id }) => id,
        filterSelector: ({ parentId }) => Number(parentId) !== ZeltoPermissionsEnum.VehicleStatusSearch,
      });
    },
    enabled: !!activeVIN,
    staleTime: STAYS_FRESH,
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
