import { useQuery } from '@tanstack/react-query';

import type { SettingControllerGetSettingsFilterFiltersEnum as SettingCode } from '@/api/telematics/enumerations';
import type { UnitSetting } from '@/api/telematics/settingRecords';
import type { TelematicsLocation, TelematicsProfile, TelematicsStatus } from '@/api/telematics/unitRecords';
import { useAuth } from '@/services/auth/useAuth';
import {
  TelematicsCheckVinApi,
  TelematicsSettingsApi,
  TelematicsUnitsApi,
} from '@/services/backend/registry/telematics';
import { isRefusal } from '@/services/errors/isRefusal';
import { dropDataOnError } from '@/services/query/dropDataOnError';
import type { GatedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readOptionalRecord, readPage, readRecord } from '@/services/query/responses';
import { convertArrayToRecord } from '@/services/utils/values';

const MAX_UNITS = 100;
const MINUTE_MS = 60_000;
const APPLYING_POLL_INTERVAL_MS = 3000;

/** Prefix of all query keys of one unit. */
export const getUnitQueryKey = (unitId: string) => ['zavoz-telematics', unitId] as const;

/** Disables a query until the screen has the id of its unit. */
export const onceUnitIsKnown = (unitId: string, options?: { enabled?: boolean }) => ({
  enabled: !!unitId && options?.enabled !== false,
});

/** Also the prefix of the keys by VIN. */
export const getTelematicsProfilesQueryKey = () => ['zavoz-telematics', 'profiles'] as const;

export function useTelematicsProfilesQuery(options?: QueryOverrides<TelematicsProfile[]>) {
  const { isAuth } = useAuth();
  return useQuery<TelematicsProfile[]>({
    queryKey: getTelematicsProfilesQueryKey(),
    queryFn: async () => {
      const response = await TelematicsUnitsApi.securityObjectControllerFindMany(MAX_UNITS, 0);
      return readRecord(response).data ? readPage(response).data : [];
    },
    enabled: isAuth === true,
    refetchOnWindowFocus: true,
    ...options,
  });
}

/** The unit of a car. Ends in an error if the car has no unit. */
export const useTelematicsProfileQuery = (vin: string, options?: QueryOverrides<TelematicsProfile | null>) =>
  useQuery({
    queryKey: [...getTelematicsProfilesQueryKey(), vin],
    queryFn: async () => readOptionalRecord(await TelematicsUnitsApi.securityObjectControllerFind(vin)),
    staleTime: Infinity,
    // Otherwise a failure would hide the car's unit, or the offer of one, for minutes. A 404 is final.
    retryOnMount: ({ state }) => !isRefusal(state.error),
    ...options,
  });

/** By VIN: whether a unit can be activated for the car. */
export const useZavozTelematicsAvailabilityQuery = (
  vins: string[],
  options?: QueryOverrides<Record<string, boolean>>,
) =>
  useQuery({
    queryKey: ['zavoz-telematics', 'availability', vins],
    queryFn: async () => {
      const response = await TelematicsCheckVinApi.checkVinControllerCheckVins({ vins });
      return convertArrayToRecord({
        array: readList(response),
        keySelector: ({ vin }) => vin,
        valueSelector: ({ isSuccess }) => isSuccess,
      });
    },
    staleTime: Infinity,
    enabled: vins.length > 0,
    retry: false,
    ...options,
  });

export const getTelematicsStateQueryKey = (unitId: string) => [...getUnitQueryKey(unitId), 'statuses'];

export const getTelematicsStateOptions = (unitId: string) => ({
  queryKey: getTelematicsStateQueryKey(unitId),
  queryFn: async () => readList(await TelematicsUnitsApi.securityObjectControllerGetStatuses(unitId)),
});

/** For the loading and error states. Read the values with `useZavozTelematicsState`. */
export const useTelematicsStateQuery = <Selected = TelematicsStatus[]>(
  unitId: string,
  options?: QueryOverrides<TelematicsStatus[], Selected>,
) =>
  dropDataOnError(
    useQuery<TelematicsStatus[], Error, Selected>({ ...getTelematicsStateOptions(unitId), ...options }),
  );

export const getTelematicsLocationQueryKey = (unitId: string) => [...getUnitQueryKey(unitId), 'location'];

/** Null until the unit has determined its position. */
export const useTelematicsLocationQuery = (
  unitId: string,
  options?: GatedQueryOverrides<TelematicsLocation | null>,
) =>
  useQuery({
    queryKey: getTelematicsLocationQueryKey(unitId),
    queryFn: async () =>
      readOptionalRecord(await TelematicsUnitsApi.securityObjectControllerGetLocation(unitId)),
    ...options,
    ...onceUnitIsKnown(unitId, options),
  });

/** Without `codes`: the prefix of all settings keys of the unit. */
export const getZavozTelematicsSettingsQueryKey = (unitId: string, codes?: readonly SettingCode[]) => [
  ...getUnitQueryKey(unitId),
  'settings',
  ...(codes ? [codes] : []),
];

export type UnitSettings = Partial<Record<SettingCode, UnitSetting>>;

export const useTelematicsSettingsQuery = (
  unitId: string,
  codes?: readonly SettingCode[],
  options?: QueryOverrides<UnitSettings>,
) =>
  useQuery<UnitSettings>({
    queryKey: getZavozTelematicsSettingsQueryKey(unitId, codes),
    queryFn: async () => {
      const { data } = readRecord(await TelematicsSettingsApi.settingControllerGetSettings(unitId, codes));
      return convertArrayToRecord({ array: data?.settings ?? [], keySelector: ({ code }) => code });
    },
    staleTime: 15 * MINUTE_MS,
    ...options,
  });

export type ApplyingSettings = Partial<Record<SettingCode, boolean>>;

/** The settings that the unit is still applying. Polls until there are none. */
export const useZavozTelematicsApplyingSettingsQuery = (
  unitId: string,
  options?: GatedQueryOverrides<ApplyingSettings>,
) =>
  useQuery<ApplyingSettings>({
    queryKey: [...getZavozTelematicsSettingsQueryKey(unitId), 'applying'],
    queryFn: async () => {
      const { data } = readRecord(await TelematicsSettingsApi.settingControllerGetSettingExecuting(unitId));
      return convertArrayToRecord({
        array: data,
        keySelector: ({ settingCode }) => settingCode,
        valueSelector: () => true,
      });
    },
    staleTime: 5 * MINUTE_MS,
    refetchInterval: ({ state }) =>
      Object.keys(state.data ?? {}).length ? APPLYING_POLL_INTERVAL_MS : false,
    ...options,
    ...onceUnitIsKnown(unitId, options),
  });

/** The tariff of the unit's SIM card, as received. */
export const useTelematicsTariffQuery = (unitId: string, options?: QueryOverrides<unknown>) =>
  useQuery<unknown>({
    queryKey: [...getUnitQueryKey(unitId), 'tariff'],
    queryFn: async () => (await TelematicsUnitsApi.securityObjectControllerGetSimTariff(unitId)).data,
    ...options,
  });
