import { queryOptions, useQuery } from '@tanstack/react-query';

import type { CheckVinZeltoBodyAttributesEnum } from '@/api/telematics/enumerations';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { readList, readRecord } from '@/services/query/answers';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { convertArrayToRecord } from '@/services/utils/values';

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
    staleTime: 15 * 60_000,
  });

export const useZeltoTelematicsVehiclesQuery = (options?: QueryOverrides<ZeltoVehicles>) =>
  useQuery<ZeltoVehicles>({ ...getZeltoTelematicsVehiclesQueryOptions(), ...options });

/** Whether each of these cars can be activated, by VIN. */
export const useZeltoTelematicsAvailabilityQuery = (
  vins: string[],
  options?: QueryOverrides<ZeltoAvailability>,
) =>
  useQuery({
    queryKey: ['zelto-telematics', 'availability', vins],
    queryFn: async (): Promise<ZeltoAvailability> => {
      const answer = await ZeltoTelematicsVehicleApi.zeltoVehicleControllerCheckVins({ vins });
      return Object.fromEntries(readList(answer).map(({ vin, attributes }) => [vin, attributes]));
    },
    staleTime: Infinity,
    enabled: vins.length > 0,
    ...options,
  });
