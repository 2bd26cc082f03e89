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
import { dropDataOnError } from '@/services/query/dropDataOnError';
import type { GatedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readOptionalRecord, readPage, readRecord } from '@/services/query/responses';
import { convertArrayToRecord } from '@/services/utils/values';

const MAX_UNITS = 100;
const MINUTE = 60_000;
const APPLYING_POLL_INTERVAL = 3000;

/** Begins the key of all that is known of one unit. */
export const getUnitQueryKey = (unitId: string) => ['zavoz-telematics', unitId] as const;

/** Keeps a query from running while the screen does not know its unit yet. */
export const onceUnitIsKnown = (unitId: string, options?: { enabled?: boolean }) => ({
  enabled: !!unitId && options?.enabled !== false,
});

/** Also begins the key of the unit of each VIN. */
export const getTelematicsProfilesQueryKey = () => ['zavoz-telematics', 'profiles'] as const;

/** The signed-in user's telematics units. */
export function useTelematicsProfilesQuery(options?: QueryOverrides<TelematicsProfile[]>) {
  const { isAuth } = useAuth();
  return useQuery<TelematicsProfile[]>({
    queryKey: getTelematicsProfilesQueryKey(),
    queryFn: async () => {
      const answer = await TelematicsUnitsApi.securityObjectControllerFindMany(MAX_UNITS, 0);
      return readRecord(answer).data ? readPage(answer).data : [];
    },
    enabled: isAuth === true,
    ...options,
  });
}

/** The unit in a car; the read fails for a car that has none. */
export const useTelematicsProfileQuery = (vin: string, options?: QueryOverrides<TelematicsProfile | null>) =>
  useQuery({
    queryKey: [...getTelematicsProfilesQueryKey(), vin],
    queryFn: async () => readOptionalRecord(await TelematicsUnitsApi.securityObjectControllerFind(vin)),
    staleTime: Infinity,
    ...options,
  });

/** Whether a unit can be activated for each of these cars, by VIN. */
export const useZavozTelematicsAvailabilityQuery = (
  vins: string[],
  options?: QueryOverrides<Record<string, boolean>>,
) =>
  useQuery({
    queryKey: ['zavoz-telematics', 'availability', vins],
    queryFn: async () => {
      const answer = await TelematicsCheckVinApi.checkVinControllerCheckVins({ vins });
      return convertArrayToRecord({
        array: readList(answer),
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

/** Tells how the read stands; the values are better taken from `useZavozTelematicsState`. */
export const useTelematicsStateQuery = <Selected = TelematicsStatus[]>(
  unitId: string,
  options?: QueryOverrides<TelematicsStatus[], Selected>,
) =>
  dropDataOnError(
    useQuery<TelematicsStatus[], Error, Selected>({ ...getTelematicsStateOptions(unitId), ...options }),
  );

export const getTelematicsLocationQueryKey = (unitId: string) => [...getUnitQueryKey(unitId), 'location'];

/** Null while the unit has had no fix. */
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

/** Without codes it begins the key of every settings entry of the unit. */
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
    staleTime: 15 * MINUTE,
    ...options,
  });

export type ApplyingSettings = Partial<Record<SettingCode, boolean>>;

/** The settings that the unit is still applying; asked for again and again while there are any. */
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
    staleTime: 5 * MINUTE,
    refetchInterval: ({ state }) => (Object.keys(state.data ?? {}).length ? APPLYING_POLL_INTERVAL : false),
    ...options,
    ...onceUnitIsKnown(unitId, options),
  });

/** The tariff of the unit's SIM card, as the service sends it. */
export const useTelematicsTariffQuery = (unitId: string, options?: QueryOverrides<unknown>) =>
  useQuery<unknown>({
    queryKey: [...getUnitQueryKey(unitId), 'tariff'],
    queryFn: async () => (await TelematicsUnitsApi.securityObjectControllerGetSimTariff(unitId)).data,
    ...options,
  });
