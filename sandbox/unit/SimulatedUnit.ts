import type {
  HistoryCommand,
  HistoryMessage,
  HistoryTrip,
  TelematicsEvent,
  TripPoint,
} from '@/api/telematics/historyRecords';
import type { ScoringStatistics } from '@/api/telematics/ScoringApi';
import type {
  SecurityObjectSupportFormDto,
  TelematicsCommandState,
  TelematicsLocation,
  TelematicsStatus,
} from '@/api/telematics/unitRecords';

import { unitCommands } from './unitCommands';
import type { Car } from '../data/cars';
import { createUnitPast, SEEDED_UNIT_ID } from '../data/telematics/unitPast';
import type { World } from '../data/world';
import { refuse } from '../Refusal';
import type { RestCall } from '../rest/routing/handler';

export type UnitState = Record<string, TelematicsStatus['value']>;

/** The history of the unit. All lists are sorted newest first. */
export interface UnitPast {
  events: TelematicsEvent[];
  messages: HistoryMessage[];
  commandHistory: HistoryCommand[];
  trips: HistoryTrip[];
  statistics: ScoringStatistics | null;
}

/** Forces the result of a command. "silent" changes the state without a push. */
export interface ForcedOutcome {
  outcome: 'failed' | 'timeout' | 'never' | 'silent';
  /** The message code of a failure. */
  status?: string;
  /** Without it, the next command except "POSITION", which the app sends at every start. */
  command?: string;
}

/** Everything that the telematics service and the unit store for one car. */
export interface SimulatedUnit extends UnitPast {
  id: string;
  zavozUnitId: string;
  vin: string;
  state: UnitState;
  location: TelematicsLocation;
  availableCommands: string[];
  /** Commands since the last reset, oldest first. */
  commands: TelematicsCommandState[];
  /** Oldest point first. Empty while the car is parked. */
  currentTrip: TripPoint[];
  /** Messages to the support, oldest first. */
  supportRequests: SecurityObjectSupportFormDto[];
  steering: { delayMs?: number; isServiceDisabled: boolean; next?: ForcedOutcome };
}

const parked: UnitState = {
  ALARM_STATUS: 'OFF',
  CAR_LOCK: 'CLOSED',
  ENGINE_STATE: 'STOPPED',
  IGNITION: 'OFF',
  ENGINE_TEMP: 11,
  SALON_TEMP: 12,
  OUTDOOR_TEMP: 9,
  VEHICLE_CHARGE_VOLT: 12.6,
  HEATER_GLASS: 'OFF',
  HEATER_SEATS: 'OFF',
  HEATER_WHEEL: 'OFF',
  DOOR_FRONT_LEFT: 'CLOSED',
  DOOR_FRONT_RIGHT: 'CLOSED',
  DOOR_BACK_LEFT: 'CLOSED',
  DOOR_BACK_RIGHT: 'CLOSED',
  DOOR_BOOT: 'CLOSED',
  HOOD: 'CLOSED',
};

/** Only the seeded unit guards its car and has history. Other units report fuel in litres. */
function createUnit(car: Car, zavozUnitId: string): SimulatedUnit {
  const isSeeded = zavozUnitId === SEEDED_UNIT_ID;
  const noPast = { events: [], messages: [], commandHistory: [], trips: [], statistics: null };
  return {
    id: `unit-${zavozUnitId}`,
    zavozUnitId,
    vin: car.vin,
    state: {
      ...parked,
      MILEAGE_KM: car.mileage,
      ...(isSeeded
        ? { MODE: 'GUARD_MODE_ON', FUEL_TYPE: 'PERCENT', FUEL_VALUE: 72 }
        : { MODE: 'GUARD_MODE_OFF', FUEL_TYPE: 'LITER', FUEL_VALUE: 38 }),
    },
    location: { ...car.position, course: 35, speedKm: 0, date: new Date().toISOString() },
    availableCommands: Object.keys(unitCommands).filter((code) => isSeeded || !code.startsWith('GUARD')),
    commands: [],
    currentTrip: [],
    supportRequests: [],
    steering: { isServiceDisabled: false },
    ...(isSeeded ? createUnitPast(car.position) : noPast),
  };
}

/** Undefined for a car without a unit. */
export function getUnit(world: World, car: Car): SimulatedUnit | undefined {
  if (car.telematics?.system !== 'zavoz') return undefined;
  return (world.simulatedUnits[car.vin] ??= createUnit(car, car.telematics.unitId));
}

/** Adds a unit to the car if it has none. */
export function fitUnit(world: World, car: Car): SimulatedUnit {
  if (car.telematics?.system !== 'zavoz')
    car.telematics = { system: 'zavoz', unitId: `9${car.vin.slice(-8)}` };
  car.connectableTo = null;
  return getUnit(world, car)!;
}

export function listOwnUnits({ world, requireUser }: RestCall): SimulatedUnit[] {
  const { id } = requireUser();
  return world.cars.flatMap((car) => (car.ownerId === id ? (getUnit(world, car) ?? []) : []));
}

/** Returns the same error for another user's unit and for an unknown id. */
export const requireUnit = (call: RestCall, field: 'id' | 'vin', value: unknown): SimulatedUnit =>
  listOwnUnits(call).find((unit) => unit[field] === value) ??
  refuse(404, 'not_found', 'There is no such unit.');

export const listStatuses = ({ state }: SimulatedUnit): TelematicsStatus[] =>
  Object.entries(state).map(([code, value]) => ({ code, value }));
