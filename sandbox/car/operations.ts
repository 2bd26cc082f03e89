/*
 * Holds one entry for each car operation outside logging, telling what it needs and how it changes
 * the simulated car. read, command and setting build the entries, and their run functions write to
 * the state through change, which skips absent fields, so a request can touch just part of it.
 * Functions that end by themselves also store an end time through runFor. An operation refuses by
 * throwing CarRefusal, and does so before its first change, so a refused call leaves the car as it
 * was.
 */
import {
  ClimateLevelEnum,
  PowerTrunkDoorStateEnum,
  PreparationCommandTypeEnum,
  PreparationStatusEnum,
  SunroofStateEnum,
  WindowStateEnum,
} from '@/platform/telematicsSdk/enums';
import type {
  ZAVCarOperations,
  ZAVClimateParams,
  ZAVPreparationPlan,
  ZAVSchedulePlan,
  ZAVVehicleState,
} from '@/platform/telematicsSdk/types';

import { findPlanError } from './planRules';
import { ZeltoCode } from './platform';
import {
  allWindows,
  createLoginCode,
  LOGIN_CODE_PREFIX,
  seats,
  showState,
  type SimulatedCar,
  switchOff,
  type TimedFunction,
} from './SimulatedCar';

/** Throw it anywhere in a call to respond with this error code of the platform. */
export class CarRefusal extends Error {
  constructor(readonly code: string) {
    super(`Refused with ${code}`);
  }
}

export interface Operation<Arguments extends unknown[] = never[]> {
  /** A command takes time, returns the state and pushes it. "command" and "guarded" need a task. */
  kind: 'read' | 'guarded' | 'command';
  /** One of these permissions is enough. */
  permissions?: number[];
  run: (car: SimulatedCar, ...args: Arguments) => unknown;
}

/** The log is a file on the phone, so these operations need no sign-in and are handled in `callCar.ts`. */
type LogOperationName = 'getIsLoggingEnabled' | 'getLogFileByteSize' | 'flushLogFile' | 'commitLogsToFile';

type Operations = {
  /**
   * The type demands an entry for each SDK operation that is not a log operation, with the SDK's
   * own parameter types.
   */
  [Name in Exclude<keyof ZAVCarOperations, LogOperationName>]: Operation<Parameters<ZAVCarOperations[Name]>>;
};

const DEFAULT_MINUTES = 10;

const read = <Arguments extends unknown[]>(run: Operation<Arguments>['run']): Operation<Arguments> => ({
  kind: 'read',
  run,
});

const command = <Arguments extends unknown[]>(
  permissions: number | number[],
  run: Operation<Arguments>['run'],
): Operation<Arguments> => ({ kind: 'command', permissions: [permissions].flat(), run });

/** Ignores fields that are null or undefined. */
function change({ state }: SimulatedCar, fields: ZAVVehicleState): void {
  // Writes into the existing state object. false and 0 are real values and get through.
  Object.assign(state, Object.fromEntries(Object.entries(fields).filter(([, value]) => value != null)));
}

/**
 * For commands without arguments that set fixed values. fields is created once and shared by all
 * cars, which works because change only copies from it.
 */
const setting = (permission: number, fields: ZAVVehicleState) =>
  command<[]>(permission, (car) => change(car, fields));

function runFor(car: SimulatedCar, name: TimedFunction, minutes?: number): void {
  // A missing or zero duration counts as ten minutes, and fractions work: 0.001 gives 60 ms. A
  // repeated call overwrites the earlier end.
  car.endsAt[name] = Date.now() + (minutes || DEFAULT_MINUTES) * 60_000;
}

function setSeats(car: SimulatedCar, params: ZAVClimateParams): void {
  for (const [heating, ventilation] of seats) {
    // Heating and ventilation of a seat exclude each other. Heating 3 switches ventilation off,
    // ventilation 2 alone switches heating off, and heating wins if both are above zero. A seat
    // with neither value stays as it is.
    change(car, {
      [heating]: params[heating] ?? (params[ventilation] ? ClimateLevelEnum.Off : undefined),
      [ventilation]: params[heating] ? ClimateLevelEnum.Off : params[ventilation],
    });
  }
  // An end already set stays unless a new duration comes, so adjusting a seat does not prolong a
  // running climate function. Without an end, the default applies.
  if (params.duration || !car.endsAt.climate) runFor(car, 'climate', params.duration);
}

function setClimate(car: SimulatedCar, params: ZAVClimateParams): void {
  change(car, {
    frontConditioner: params.enableAirConditioner ?? params.enable,
    driverSetTemperature: params.temperature,
    passengerSetTemperature: params.temperature,
    windshieldHeating: params.enableWindshieldHeating ?? params.windshieldHeating,
    windshieldAirDefrost: params.windshieldAirDefrost,
    rearWindowAirDefrost: params.rearAirDefrost,
    airPurification: params.airPurification,
    steeringWheelHeating: params.enableSteeringWheelHeating,
  });
  // Also sets the end time for the whole climate function.
  setSeats(car, params);
}

/**
 * A plan that brings its own createdAt keeps it, because the spread comes last.
 */
const dated = (plans: ZAVSchedulePlan[]) => plans.map((plan) => ({ createdAt: Date.now(), ...plan }));

function applyPlan(car: SimulatedCar, plan: ZAVPreparationPlan): void {
  const refusal = findPlanError(car.plans, plan);
  if (refusal) throw new CarRefusal(refusal);

  const { Reserved, Started, Completed } = PreparationStatusEnum;
  const known = car.plans.find(({ id }) => id === plan.id);
  const keep = (status: PreparationStatusEnum) =>
    car.plans.push({ ...plan, status, createdAt: known?.createdAt ?? Date.now() });
  // Takes the old plan out first, so keep replaces it instead of adding a double. For Delete this
  // is already all the work.
  car.plans = car.plans.filter((other) => other !== known);

  switch (plan.commandType) {
    case PreparationCommandTypeEnum.Set:
      // An edited plan that is running stays Started.
      keep(known?.status === Started ? Started : Reserved);
      break;
    case PreparationCommandTypeEnum.PrepareImmediately:
      // setClimate skips absent fields, so without this the plan would be added on top of climate
      // settings that are still on.
      switchOff(car, 'climate');
      setClimate(car, {
        ...plan,
        enable: plan.airConditioner,
        enableSteeringWheelHeating: plan.steeringWheelHeating,
      });
      keep(Started);
      break;
    case PreparationCommandTypeEnum.FinishImmediately:
      switchOff(car, 'climate');
      keep(Completed);
      break;
    case PreparationCommandTypeEnum.Delete:
  }
}

function spendLoginCode(car: SimulatedCar, code: string): void {
  // A code works once: it is replaced right after use, so a second try no longer matches and is
  // refused as used.
  if (code !== car.loginCode) throw new CarRefusal(ZeltoCode.UsedLoginCode);
  car.loginCode = createLoginCode();
}

export const operations: Operations = {
  getVehicleState: read(showState),
  getDrivePreparationConfig: read(({ drives }) => ({ drives })),
  getChargeConfig: read(({ charges }) => ({ charges })),
  getPreparationConfig: read(({ plans }) => ({ plans })),
  getAntiTheftAlarmState: read(({ isAntiTheftOn }) => isAntiTheftOn),
  checkQRCode: read((_, code) => code.startsWith(LOGIN_CODE_PREFIX)),
  confirmQRCodeLogin: read(spendLoginCode),
  // Nothing to do: the car keeps showing the code.
  cancelQRCodeLogin: read(() => undefined),
  getLocation: {
    kind: 'guarded',
    permissions: [2111],
    // showState gives no position, so lat and lon are added from the raw state here.
    run: (car) => ({ vehicleState: { ...showState(car), lat: car.state.lat, lon: car.state.lon } }),
  },

  startEngine: command([2011, 2012], (car, minutes) => {
    if (car.state.doorsUnlocked) throw new CarRefusal(ZeltoCode.DoorsUnlocked);
    change(car, { engineState: true });
    runFor(car, 'engine', minutes);
  }),
  stopEngine: setting(2013, { engineState: false }),
  hornAndBlinkFlashlights: setting(2021, {}),
  unlockDoors: setting(2031, { doorsUnlocked: true }),
  unlockTrunkDoor: setting(2032, { powerTrunkDoorState: PowerTrunkDoorStateEnum.Unlocked }),
  lockDoors: command(2033, (car) => {
    // With the trunk open this is undefined, and change then leaves the trunk door state alone.
    const powerTrunkDoorState = car.state.trunkDoor ? undefined : PowerTrunkDoorStateEnum.Closed;
    change(car, { doorsUnlocked: false, powerTrunkDoorState });
  }),
  openPowerTrunkDoor: setting(2051, { trunkDoor: true, powerTrunkDoorState: PowerTrunkDoorStateEnum.Open }),
  closePowerTrunkDoor: setting(2052, {
    trunkDoor: false,
    powerTrunkDoorState: PowerTrunkDoorStateEnum.Closed,
  }),
  openWindows: setting(2061, allWindows(WindowStateEnum.Open)),
  ventilateWindows: setting(2062, allWindows(WindowStateEnum.Ventilation)),
  closeWindows: setting(2063, allWindows(WindowStateEnum.Closed)),
  openSunroof: setting(2071, { sunroofState: SunroofStateEnum.Open }),
  tiltSunroof: setting(2072, { sunroofState: SunroofStateEnum.Tilted }),
  closeSunroof: setting(2073, { sunroofState: SunroofStateEnum.Closed }),

  controlClimate: command(204, setClimate),
  controlSeatsClimate: command(214, setSeats),
  onePressHeating: command(209, setClimate),
  onePressCooling: command(210, setClimate),
  enableSteeringWheelHeating: setting(2081, { steeringWheelHeating: true }),
  disableSteeringWheelHeating: setting(2082, { steeringWheelHeating: false }),
  enableWindshieldHeating: command(2151, (car, minutes) => {
    change(car, { windshieldHeating: true });
    runFor(car, 'windshield', minutes);
  }),
  disableWindshieldHeating: setting(2152, { windshieldHeating: false }),

  configureDrivePreparation: command(212, (car, { drives }) => (car.drives = dated(drives))),
  configureCharging: command(213, (car, { charges }) => (car.charges = dated(charges))),
  configurePreparation: command(230, applyPlan),
  enableAntiTheftMode: command(4011, (car) => (car.isAntiTheftOn = true)),
  disableAntiTheftMode: command(4011, (car) => (car.isAntiTheftOn = false)),
};
