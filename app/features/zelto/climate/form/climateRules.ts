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

/** The car's state or the form's values: these fields have the same names in both. */
export type ClimateRecord = Pick<ZAVVehicleState, SeatField | Switch>;

/** A function of the cabin with the permissions of which one offers it. */
type Offer = [field: keyof ClimateRecord, permissions: Permission[]];

const toOffer = ({ field, plain, climate }: SeatFunction): Offer => [field, [plain, climate]];

const coolingSystems = seatVentilations.map(toOffer);
const heatingSystems: Offer[] = [
  ['windshieldHeating', [Permission.WindshieldHeatingControl, Permission.WindshieldHeatingClimate]],
  ['steeringWheelHeating', [Permission.SteeringWheelHeatingControl]],
  ...seatHeatings.map(toOffer),
];
const airSystems: Offer[] = [
  ['windshieldAirDefrost', [Permission.WindshieldDefrosting]],
  ['rearWindowAirDefrost', [Permission.RearWindowDefrosting]],
  ['airPurification', [Permission.AirPurification]],
  ...coolingSystems,
];

const getOffered = (offers: Offer[], permissions?: ZeltoPermissions) =>
  offers.filter(([, keys]) => isGranted(keys, permissions)).map(([field]) => field);

/** What the car does not offer is not looked at. */
export const getAreAllHeatingSystemsEnabled = (
  record?: ClimateRecord,
  permissions?: ZeltoPermissions,
): boolean => !!record && getOffered(heatingSystems, permissions).every((field) => record[field]);

export const getAreAllCoolingSystemsEnabled = (
  record?: ClimateRecord,
  permissions?: ZeltoPermissions,
): boolean => !!record && getOffered(coolingSystems, permissions).every((field) => record[field]);

/** Whether anything that moves air is on. */
export const getIsClimateCommandNeeded = (
  values: ClimateRecord & { isClimateControlEnabled: boolean },
  permissions?: ZeltoPermissions,
): boolean =>
  values.isClimateControlEnabled || getOffered(airSystems, permissions).some((field) => values[field]);

export const getIsSeatsClimateCommandNeeded = (permissions?: ZeltoPermissions): boolean =>
  getOffered(seatFunctions.map(toOffer), permissions).length > 0;

export const getIsClimateEnabled = (state?: ZAVVehicleState): boolean =>
  !!state?.frontConditioner || seatFunctions.some(({ field }) => state?.[field]);

/** `keyMap` names the state's field where it differs from the parameter's; null leaves a parameter out. */
export const getIsClimateParamsChanged = (
  params: ZAVClimateParams,
  state: ZAVVehicleState,
  keyMap: Partial<Record<keyof ZAVClimateParams, keyof ZAVVehicleState | null>> = {},
): boolean =>
  Object.entries(params).some(([name, value]) => {
    const field = lookUp(keyMap, name);
    return value != null && field !== null && value !== lookUp(state, field ?? name);
  });

/** One event for each seat level that a command sets. */
export const getZAVSeatAnalyticsParam = (params: ZAVClimateParams): ZAVEvent[] =>
  Object.entries(params).flatMap(([name, level]) => {
    const codes = lookUp(seatsCommandMap, name);
    return codes && level != null ? [{ event: codes[level ? 1 : 0] }] : [];
  });
