import { VehicleBodyAirConditionerTypeEnum } from '@/api/telematics/enumerations';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';

import { ZeltoPermissionsEnum as Permission } from '../permissions/ZeltoPermissionsEnum';

/** The options of a plan with their permissions, in the order in which the card displays them. */
export const optionPermissions = {
  airConditioner: Permission.AirConditionerPreparation,
  airPurification: Permission.AirPurificationPreparation,
  windshieldAirDefrost: Permission.WindshieldDefrostingPreparation,
  rearAirDefrost: Permission.RearWindowDefrostingPreparation,
  windshieldHeating: Permission.WindshieldHeatingPreparation,
  steeringWheelHeating: Permission.SteeringWheelHeatingPreparation,
  sideMirrorHeating: Permission.SideMirrorsHeatingPreparation,
  driverSeatHeatingLevel: Permission.DriverSeatHeatingPreparation,
  passengerSeatHeatingLevel: Permission.PassengerSeatHeatingPreparation,
  leftSeatHeatingLevel: Permission.LeftSeatHeatingPreparation,
  rightSeatHeatingLevel: Permission.RightSeatHeatingPreparation,
  driverVentilationLevel: Permission.DriverSeatVentilationPreparation,
  passengerVentilationLevel: Permission.PassengerSeatVentilationPreparation,
  leftVentilationLevel: Permission.LeftSeatVentilationPreparation,
  rightVentilationLevel: Permission.RightSeatVentilationPreparation,
} satisfies Partial<Record<keyof ZAVPreparationPlan, Permission>>;

export type PlanOption = keyof typeof optionPermissions;

export const planOptions = Object.keys(optionPermissions) as PlanOption[];

export const checkPreparationConfigSomeClimateValuePicked = (plan: ZAVPreparationPlan): boolean =>
  planOptions.some((option) => plan[option]);

export const hasAutoConditioner = (vehicle?: VehicleBody): boolean =>
  vehicle?.airConditionerType === VehicleBodyAirConditionerTypeEnum.AutomaticAir;

/** These cars accept no temperature, only "heat" or "cool". */
export const hasElectricConditioner = (vehicle?: VehicleBody): boolean =>
  vehicle?.airConditionerType === VehicleBodyAirConditionerTypeEnum.ElectricAir;

/** Returns the id for a new plan. Ignores ids that are not numbers. */
export const getNextPlanId = (plans: readonly Pick<ZAVPreparationPlan, 'id'>[]): number =>
  plans.length === 0 ? 1 : Math.max(-1, ...plans.map(({ id }) => Number(id)).filter(Number.isFinite)) + 1;
