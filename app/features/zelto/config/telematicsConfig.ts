import {
  CustomerConfigDtoAdditionalInfoEnum,
  CustomerConfigDtoQuickAccessEnum,
} from '@/api/telematics/enumerations';
import type { CustomerConfigResponse } from '@/api/telematics/zeltoAccountRecords';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';

import type { ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { getDoesVehicleSupportEngineControl } from '../vehicleState/vehicleAbilities';

/** The quick actions and data that the user has selected for the garage. */
export interface TelematicsConfig {
  quickAccess: Partial<Record<CustomerConfigDtoQuickAccessEnum, boolean>>;
  additionalInfo: Partial<Record<CustomerConfigDtoAdditionalInfoEnum, boolean>>;
  /** Duration of a remote engine start, in minutes. */
  autorunDuration?: number;
}

export const DEFAULT_ENGINE_MINUTES = 10;
const FIRST_OFFERED_ENGINE_MINUTES = 15;

export const defaultTelematicsConfig: TelematicsConfig = {
  autorunDuration: DEFAULT_ENGINE_MINUTES,
  additionalInfo: { climate: true, fuel_level: true },
  quickAccess: { lock: true, engine_start: true, find_car: true, trunk: true, windows: true, sunroof: false },
};

export const defaultElectricTelematicsConfig: TelematicsConfig = {
  ...defaultTelematicsConfig,
  quickAccess: { ...defaultTelematicsConfig.quickAccess, engine_start: false, sunroof: true },
};

export const getDefaultTelematicsConfig = (vehicle?: VehicleBody, permissions?: ZeltoPermissions) =>
  getDoesVehicleSupportEngineControl(vehicle, permissions)
    ? defaultTelematicsConfig
    : defaultElectricTelematicsConfig;

const toRecord = <Key extends string>(keys: readonly Key[], isOn: (key: Key) => unknown = () => true) =>
  Object.fromEntries(keys.map((key) => [key, !!isOn(key)])) as Record<Key, boolean>;

/** Null if the user has not saved a config yet. */
export function readTelematicsConfig(saved: CustomerConfigResponse): TelematicsConfig | null {
  const { quickAccess, additionalInfo, autorunDuration } = saved;
  if (!quickAccess && !additionalInfo && !autorunDuration) return null;
  return {
    ...saved,
    quickAccess: toRecord(quickAccess ?? []),
    additionalInfo: toRecord(additionalInfo ?? []),
  };
}

/** Form values: contain every switch, on or off. */
export function getConfigDefaultValues(
  config: TelematicsConfig | null | undefined,
  vehicle?: VehicleBody,
  permissions?: ZeltoPermissions,
) {
  const { quickAccess, additionalInfo } = config ?? getDefaultTelematicsConfig(vehicle, permissions);
  return {
    quickActions: toRecord(Object.values(CustomerConfigDtoQuickAccessEnum), (key) => quickAccess[key]),
    additionalInfo: toRecord(
      Object.values(CustomerConfigDtoAdditionalInfoEnum),
      (key) => additionalInfo[key],
    ),
  };
}

export const getAutorunConfigDefaultValues = (config: TelematicsConfig | null | undefined) => ({
  duration: config?.autorunDuration || FIRST_OFFERED_ENGINE_MINUTES,
});

/** Converts the switches to the list of enabled keys that the backend expects. */
export const getConfigDtoFromRecord = <Key extends string>(record: Partial<Record<Key, boolean>>): Key[] =>
  (Object.keys(record) as Key[]).filter((key) => record[key]);
