import type { ZAVSeatLevels } from '@/platform/telematicsSdk/types';

import { ZeltoPermissionsEnum as Permission } from '../../permissions/ZeltoPermissionsEnum';
import { ZeltoCommandCodeEnum as Code } from '../../reporting/ZeltoCommandCodeEnum';

export type SeatField = keyof ZAVSeatLevels;

/** The heating or the ventilation of one seat, with the permission for each of the three commands that control it. */
export interface SeatFunction {
  field: SeatField;
  /** The other function of the seat: the two never run at the same time. */
  opposite: SeatField;
  /** For the command that controls only seats. */
  plain: Permission;
  /** Permission for the command that sets the whole climate. */
  climate: Permission;
  onePress: Permission;
}

type Row = [
  seat: 'driver' | 'passenger' | 'left' | 'right',
  plain: Permission,
  climate: Permission,
  onePress: Permission,
];

const heating = (...[seat, plain, climate, onePress]: Row): SeatFunction => ({
  field: `${seat}SeatHeatingLevel`,
  opposite: `${seat}VentilationLevel`,
  plain,
  climate,
  onePress,
});

function ventilation(...row: Row): SeatFunction {
  const { field, opposite, ...permissions } = heating(...row);
  return { field: opposite, opposite: field, ...permissions };
}

/** "left" and "right" are the rear seats. */
export const seatHeatings = [
  heating(
    'driver',
    Permission.DriverSeatHeating,
    Permission.DriverSeatHeatingClimate,
    Permission.OneClickHeatingDriverSeat,
  ),
  heating(
    'passenger',
    Permission.PassengerSeatHeating,
    Permission.PassengerSeatHeatingClimate,
    Permission.OneClickHeatingPassengerSeat,
  ),
  heating(
    'left',
    Permission.LeftSeatHeating,
    Permission.LeftSeatHeatingClimate,
    Permission.OneClickHeatingLeftSeat,
  ),
  heating(
    'right',
    Permission.RightSeatHeating,
    Permission.RightSeatHeatingClimate,
    Permission.OneClickHeatingRightSeat,
  ),
] as const;

export const seatVentilations = [
  ventilation(
    'driver',
    Permission.DriverSeatVentilation,
    Permission.DriverSeatVentilationClimate,
    Permission.OneClickCoolingDriverSeatVentilation,
  ),
  ventilation(
    'passenger',
    Permission.PassengerSeatVentilation,
    Permission.PassengerSeatVentilationClimate,
    Permission.OneClickCoolingPassengerSeatVentilation,
  ),
  ventilation(
    'left',
    Permission.LeftSeatVentilation,
    Permission.LeftSeatVentilationClimate,
    Permission.OneClickCoolingLeftSeatVentilation,
  ),
  ventilation(
    'right',
    Permission.RightSeatVentilation,
    Permission.RightSeatVentilationClimate,
    Permission.OneClickCoolingRightSeatVentilation,
  ),
] as const;

/** In the order of the parameters of a command. */
export const seatFunctions = [...seatVentilations, ...seatHeatings];

export const seatsCommandMap: Record<SeatField, [whenOff: Code, whenOn: Code]> = {
  driverSeatHeatingLevel: [Code.DriverSeatHeatingDisable, Code.DriverSeatHeatingEnable],
  passengerSeatHeatingLevel: [Code.PassengerSeatHeatingDisable, Code.PassengerSeatHeatingEnable],
  leftSeatHeatingLevel: [Code.LeftSeatHeatingDisable, Code.LeftSeatHeatingEnable],
  rightSeatHeatingLevel: [Code.RightSeatHeatingDisable, Code.RightSeatHeatingEnable],
  driverVentilationLevel: [Code.DriverSeatVentilationDisable, Code.DriverSeatVentilationEnable],
  passengerVentilationLevel: [Code.PassengerSeatVentilationDisable, Code.PassengerSeatVentilationEnable],
  leftVentilationLevel: [Code.LeftSeatVentilationDisable, Code.LeftSeatVentilationEnable],
  rightVentilationLevel: [Code.RightSeatVentilationDisable, Code.RightSeatVentilationEnable],
};
