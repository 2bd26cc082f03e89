/*
 * Decides what the climate of a car is doing and which commands its values call for. Tables pair
 * each function with the permissions that allow it, and the checks first reduce a table to the
 * permitted fields and then look at their values. The same checks accept the car's state and the
 * form, because the field names agree. The last two functions work on the parameters of a command:
 * one finds differences from the state, the other turns seat levels into events.
 */
import type { ZAVClimateParams, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { lookUp } from '@/services/utils/lookUp';

import {
  type SeatField,
  type SeatFunction,
  seatFunctions,
  seatHeatings,
  seatsCommandMap,
  seatVentilations,
} from './seats';
import { isGranted, type ZeltoPermissions } from '../../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum as Permission } from '../../permissions/ZeltoPermissionsEnum';
import type { ZAVEvent } from '../../reporting/logZAVEventToTSP';

type Switch =
  | 'windshieldHeating'
  | 'steeringWheelHeating'
  | 'windshieldAirDefrost'
  | 'rearWindowAirDefrost'
  | 'airPurification';

/** The car's state or the form values: these fields have the same names in both. */
export type ClimateRecord = Pick<ZAVVehicleState, SeatField | Switch>;

/** A climate function. Any one of its permissions is enough. */
type PermittedField = [field: keyof ClimateRecord, permissions: Permission[]];

/**
 * Leaves out the one-press permission, so a seat that can be controlled only by one press does not
 * count as permitted in these checks.
 */
const toPermittedField = ({ field, plain, climate }: SeatFunction): PermittedField => [
  field,
  [plain, climate],
];

const coolingSystems = seatVentilations.map(toPermittedField);
const heatingSystems: PermittedField[] = [
  ['windshieldHeating', [Permission.WindshieldHeatingControl, Permission.WindshieldHeatingClimate]],
  ['steeringWheelHeating', [Permission.SteeringWheelHeatingControl]],
  ...seatHeatings.map(toPermittedField),
];
/**
 * Functions that can require the climate command while the climate itself is off. Heating is not
 * among them.
 */
const airSystems: PermittedField[] = [
  ['windshieldAirDefrost', [Permission.WindshieldDefrosting]],
  ['rearWindowAirDefrost', [Permission.RearWindowDefrosting]],
  ['airPurification', [Permission.AirPurification]],
  ...coolingSystems,
];

/**
 * Returns an empty list if nothing is permitted. `every` is then true and `some` false, which the
 * callers below inherit.
 */
const getPermitted = (fields: PermittedField[], permissions?: ZeltoPermissions) =>
  fields.filter(([, keys]) => isGranted(keys, permissions)).map(([field]) => field);

/** Ignores functions that the car does not permit. */
export const getAreAllHeatingSystemsEnabled = (
  record?: ClimateRecord,
  permissions?: ZeltoPermissions,
): boolean => !!record && getPermitted(heatingSystems, permissions).every((field) => record[field]);

/**
 * False without a record, but true for a record of a car with no permitted ventilation.
 */
export const getAreAllCoolingSystemsEnabled = (
  record?: ClimateRecord,
  permissions?: ZeltoPermissions,
): boolean => !!record && getPermitted(coolingSystems, permissions).every((field) => record[field]);

/**
 * With the climate off, a permitted air purification that is on still gives true, whereas a heated
 * seat alone gives false.
 */
export const getIsClimateCommandNeeded = (
  values: ClimateRecord & { isClimateControlEnabled: boolean },
  permissions?: ZeltoPermissions,
): boolean =>
  values.isClimateControlEnabled || getPermitted(airSystems, permissions).some((field) => values[field]);

/**
 * Looks at permissions only: levels of 0 also have to be sent, to switch a seat off.
 */
export const getIsSeatsClimateCommandNeeded = (permissions?: ZeltoPermissions): boolean =>
  getPermitted(seatFunctions.map(toPermittedField), permissions).length > 0;

/**
 * Does not consider permissions: one seat at level 1 is enough, even with the air conditioner off.
 */
export const getIsClimateEnabled = (state?: ZAVVehicleState): boolean =>
  !!state?.frontConditioner || seatFunctions.some(({ field }) => state?.[field]);

/** `keyMap` maps a parameter to a state field of another name, or to null to ignore it. */
export const getIsClimateParamsChanged = (
  params: ZAVClimateParams,
  state: ZAVVehicleState,
  keyMap: Partial<Record<keyof ZAVClimateParams, keyof ZAVVehicleState | null>> = {},
): boolean =>
  Object.entries(params).some(([name, value]) => {
    // Three outcomes: a name to compare with, null to ignore the parameter, or undefined, which
    // falls back to the parameter's own name.
    const field = lookUp(keyMap, name);
    // Parameters that are null or undefined are not part of the change, while 0 and false are
    // compared like other values.
    return value != null && field !== null && value !== lookUp(state, field ?? name);
  });

/** One event for each seat level that a command sets. */
export const getZAVSeatAnalyticsParam = (params: ZAVClimateParams): ZAVEvent[] =>
  Object.entries(params).flatMap(([name, level]) => {
    // Parameters that are not seat levels have no codes and produce no event.
    const codes = lookUp(seatsCommandMap, name);
    // Level 0 picks the first code, for off; levels 1 to 3 pick the second.
    return codes && level != null ? [{ event: codes[level ? 1 : 0] }] : [];
  });
