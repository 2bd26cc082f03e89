import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVSeatLevels, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { getAreAllCoolingSystemsEnabled, getAreAllHeatingSystemsEnabled } from './climateRules';
import { seatFunctions } from './seats';
import type { ZeltoPermissions } from '../../permissions/getIsZAVCommandPermitted';

/** In degrees; from here on the climate counts as heating. */
export const NEUTRAL_TEMPERATURE = 24;
const DEFAULT_DURATION = 10;

export interface ClimateForm extends Required<ZAVSeatLevels> {
  /** An air conditioner that is not automatic knows only this: heat or cool. */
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

/** The kind of a change, which decides the command that carries it. */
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

/** What every control of the form takes from its screen. */
export interface ClimateControlProps {
  /** Called once the change stands in the form. Without it the control only edits the form. */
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
