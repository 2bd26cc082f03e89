import { VehicleBodyPowerTypeEnum } from '@/api/telematics/enumerations';
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import type { SendDestinationDto, VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import {
  ChargeStateEnum,
  ClimateLevelEnum,
  PowerTrunkDoorStateEnum,
  PreparationStatusEnum,
  SunroofStateEnum,
  WindowStateEnum,
} from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan, ZAVSchedulePlan, ZAVVehicleState } from '@/platform/telematicsSdk/types';

import { randomToken } from '../control/secrets';
import type { Car } from '../data/cars';
import { createCharges, createPreparationPlans } from '../data/telematics/plans';
import { SEEDED_ACCESS_CODE } from '../data/telematics/zelto';
import { createZones } from '../data/telematics/zones';

export interface CarCall {
  operation: string;
  args: unknown[];
  /** "ok", an error code, or "pending" while the call runs. */
  outcome: string;
}

/** The rights of a user with whom the owner shares the car. */
export interface SharedAccess {
  id: number;
  userId: string;
  phone: string;
  /** Times are milliseconds since 1970. */
  startTime: number;
  endTime: number;
  /** Ids from `shareableFunctions`. */
  functionIds: number[];
}

/** Functions that switch off by themselves after some minutes. */
export type TimedFunction = 'engine' | 'climate' | 'windshield';

export interface SimulatedCar {
  vehicle: VehicleBody;
  /** Contains the position and fields for all power types. `showState` returns what the car sends. */
  state: ZAVVehicleState;
  /** Milliseconds since 1970. */
  endsAt: Partial<Record<TimedFunction, number>>;
  accessCode: string;
  accesses: SharedAccess[];
  /** By user. A task is issued when the user enters the correct access code. */
  tasks: Record<string, { id: string; usedAt: number }>;
  drives: ZAVSchedulePlan[];
  charges: ZAVSchedulePlan[];
  plans: ZAVPreparationPlan[];
  isAntiTheftOn: boolean;
  zones: EFbodyList[];
  /** Sent to the navigation, oldest first. */
  destinations: Omit<SendDestinationDto, 'vin'>[];
  /** Shown as a QR code on the multimedia screen. */
  loginCode: string;
  log: string;
  calls: CarCall[];
  steering: {
    withoutPermissions: number[];
    /** Duration of a command. Without it, one to two seconds. */
    delayMs?: number;
    omitState: boolean;
    failures: { operation?: string; code: string; times: number }[];
  };
}

/** Heating and ventilation of each seat. They never run at the same time. */
export const seats = [
  ['driverSeatHeatingLevel', 'driverVentilationLevel'],
  ['passengerSeatHeatingLevel', 'passengerVentilationLevel'],
  ['leftSeatHeatingLevel', 'leftVentilationLevel'],
  ['rightSeatHeatingLevel', 'rightVentilationLevel'],
] as const;

export const allWindows = (state: WindowStateEnum): ZAVVehicleState => ({
  driverWindowState: state,
  passengerWindowState: state,
  leftWindowState: state,
  rightWindowState: state,
});

const switchedOff: Record<TimedFunction, ZAVVehicleState> = {
  engine: { engineState: false },
  windshield: { windshieldHeating: false },
  climate: {
    frontConditioner: false,
    windshieldHeating: false,
    windshieldAirDefrost: false,
    rearWindowAirDefrost: false,
    steeringWheelHeating: false,
    airPurification: false,
    ...Object.fromEntries(seats.flat().map((level) => [level, ClimateLevelEnum.Off])),
  },
};

const fuel = { remainingFuel: 64, remainingFuelRange: 412, lowFuel: false, averageFuelConsumption: 8.7 };

const battery = {
  remainingBattery: 78,
  remainingElectricRange: 286,
  dynamicElectricRange: 271,
  lowBattery: false,
  chargeState: ChargeStateEnum.NotCharging,
  chargeGun: false,
};

const pressuresInBar = { leftFront: 2.4, rightFront: 2.4, leftRear: 2.3, rightRear: 2.3 };

const tires = Object.fromEntries(
  Object.entries(pressuresInBar).flatMap(([wheel, pressure]): [string, number | boolean][] => [
    [`${wheel}TirePressure`, pressure],
    [`${wheel}TireTemperature`, 14],
    [`${wheel}TireAlarm`, false],
  ]),
);

export const LOGIN_CODE_PREFIX = 'car-login:';
export const createLoginCode = () => LOGIN_CODE_PREFIX + randomToken(12);

/** The car is online, locked, and has all doors closed. */
export const createSimulatedCar = (car: Car, fullName: string): SimulatedCar => ({
  vehicle: {
    vin: car.vin,
    fullName,
    authorizeType: 0,
    engineNumber: `E${car.vin.slice(-7)}`,
    powerType: VehicleBodyPowerTypeEnum.FuelOil,
    skylightType: 1,
    airConditionerType: 1,
    passwordType: 0,
    vehicleType: 1,
    isHaveLoAndHi: 1,
    loValue: 17.5,
    hiValue: 32.5,
    minTemperature: 18,
    maxTemperature: 32,
    temperatureStepLength: 0.5,
    maxAirDuration: '5,10,15,20,30',
    maxEngineDuration: 30,
  },
  state: {
    vin: car.vin,
    isOnline: true,
    alarm: false,
    doorsUnlocked: false,
    frontLeftDoor: false,
    frontRightDoor: false,
    backLeftDoor: false,
    backRightDoor: false,
    hood: false,
    trunkDoor: false,
    powerTrunkDoorState: PowerTrunkDoorStateEnum.Closed,
    sunroofState: SunroofStateEnum.Closed,
    ...allWindows(WindowStateEnum.Closed),
    ...switchedOff.engine,
    ...switchedOff.climate,
    driverSetTemperature: 22,
    passengerSetTemperature: 22,
    ...fuel,
    ...battery,
    ...tires,
    mileage: car.mileage,
    isParkingEnabled: false,
    parkingRemainingMinutes: 0,
    lat: car.position.latitude,
    lon: car.position.longitude,
  },
  endsAt: {},
  accessCode: SEEDED_ACCESS_CODE,
  accesses: [],
  tasks: {},
  drives: [],
  charges: createCharges(),
  plans: createPreparationPlans(),
  isAntiTheftOn: false,
  zones: createZones(car),
  destinations: [],
  loginCode: createLoginCode(),
  log: '',
  calls: [],
  steering: { withoutPermissions: [], omitState: false, failures: [] },
});

/** The state without the position and without fields that do not exist for the car's power type. */
export function showState({ state, vehicle }: SimulatedCar): ZAVVehicleState {
  const { FuelOil, PureElectric } = VehicleBodyPowerTypeEnum;
  const hidden = [
    'lat',
    'lon',
    ...Object.keys(vehicle.powerType === FuelOil ? battery : {}),
    ...Object.keys(vehicle.powerType === PureElectric ? fuel : {}),
  ];
  return Object.fromEntries(Object.entries(state).filter(([field]) => !hidden.includes(field)));
}

/** A running preparation plan ends together with the climate that it started. */
export function switchOff(car: SimulatedCar, name: TimedFunction): void {
  Object.assign(car.state, switchedOff[name]);
  delete car.endsAt[name];
  if (name !== 'climate') return;
  for (const plan of car.plans) {
    if (plan.status === PreparationStatusEnum.Started) plan.status = PreparationStatusEnum.Completed;
  }
}

/** Switches off functions whose time is over. Returns whether there were any. */
export function endTimedFunctions(car: SimulatedCar, now = Date.now()): boolean {
  const ended = (Object.keys(car.endsAt) as TimedFunction[]).filter((name) => car.endsAt[name]! <= now);
  for (const name of ended) switchOff(car, name);
  return ended.length > 0;
}
