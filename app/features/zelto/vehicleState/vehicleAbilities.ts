import { VehicleBodyPowerTypeEnum } from '@/api/telematics/enumerations';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import { ChargeStateEnum, PowerTrunkDoorStateEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';

import { isGranted, type ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../permissions/ZeltoPermissionsEnum';

const { FuelOil, Hybrid, PureElectric } = VehicleBodyPowerTypeEnum;

export const getIsChargingOrCompleted = (chargeState?: ChargeStateEnum): boolean =>
  chargeState === ChargeStateEnum.Charging || chargeState === ChargeStateEnum.Completed;

/** An unlocked trunk is slightly open. */
export const getIsTrunkOpen = ({ trunkDoor, powerTrunkDoorState: position }: ZAVVehicleState): boolean =>
  !!trunkDoor || position === PowerTrunkDoorStateEnum.Open || position === PowerTrunkDoorStateEnum.Unlocked;

/** Treats an unknown power type as a hybrid, so that no reported value is hidden. */
export function getVehiclePowerInfo(vehicle: VehicleBody | undefined, state: ZAVVehicleState | undefined) {
  const powerType = vehicle?.powerType ?? Hybrid;
  const isHybrid = powerType === Hybrid;
  return {
    isHybrid,
    hasElectricPower: isHybrid || powerType === PureElectric,
    hasFuelPower: isHybrid || powerType === FuelOil,
    isChargingOrCompleted: getIsChargingOrCompleted(state?.chargeState),
  };
}

export const getDoesVehicleSupportEngineControl = (
  vehicle: VehicleBody | undefined,
  permissions: ZeltoPermissions | undefined,
): boolean => vehicle?.powerType === FuelOil || isGranted(ZeltoPermissionsEnum.EngineControl, permissions);
