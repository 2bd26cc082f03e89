import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVSeatLevels, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { getAreAllCoolingSystemsEnabled, getAreAllHeatingSystemsEnabled } from './climateRules';
import { seatFunctions } from './seats';
import type { ZeltoPermissions } from '../../permissions/getIsZAVCommandPermitted';

/** In °C. At this temperature or above, the climate counts as heating. */
export const NEUTRAL_TEMPERATURE = 24;
const DEFAULT_DURATION = 10;

export interface ClimateForm extends Required<ZAVSeatLevels> {
  /** The only setting of air conditioners without a temperature: heat (true) or cool (false). */
  isHeating: boolean;
  windshieldHeating: boolean;
  windshieldAirDefrost: boolean;
  rearWindowAirDefrost: boolean;
  steeringWheelHeating: boolean;
  isClimateControlEnabled: boolean;
  airPurification: boolean;
  temperature: number;
  /** In minutes. */
  duration: number;
}

/** The kind of a change determines which command sends it. */
export enum ZeltoTelematicsApplyClimateMode {
  seatsControl,
  steeringWheelHeating,
  windshieldHeating,
  climateWindshieldHeating,
  temperatureChange,
  windshieldDefrost,
  rearWindowDefrost,
  airPurification,
  climateControl,
  onePressHeating,
  onePressCooling,
  climateSeatsControl,
}

export interface ClimateControlProps {
  /** Called after the form has changed. Without it the control only edits the form. */
  applyChanges?: (mode: ZeltoTelematicsApplyClimateMode) => void;
  isApplying?: boolean;
}

export function getClimateFormFromState(
  state?: ZAVVehicleState,
  permissions?: ZeltoPermissions,
): ClimateForm {
  const levels = seatFunctions.map(({ field }) => [field, state?.[field] ?? ClimateLevelEnum.Off]);
  return {
    ...(Object.fromEntries(levels) as Required<ZAVSeatLevels>),
    isHeating:
      getAreAllHeatingSystemsEnabled(state, permissions) ||
      !getAreAllCoolingSystemsEnabled(state, permissions) ||
      (state?.driverSetTemperature ?? 0) >= NEUTRAL_TEMPERATURE,
    windshieldHeating: !!state?.windshieldHeating,
    windshieldAirDefrost: !!state?.windshieldAirDefrost,
    rearWindowAirDefrost: !!state?.rearWindowAirDefrost,
    steeringWheelHeating: !!state?.steeringWheelHeating,
    isClimateControlEnabled: !!state?.frontConditioner,
    airPurification: !!state?.airPurification,
    temperature: state?.driverSetTemperature || NEUTRAL_TEMPERATURE,
    duration: storage.general.getNumber(GeneralStorageKeysEnum.ZAV_CLIMATE_DURATION) || DEFAULT_DURATION,
  };
}
