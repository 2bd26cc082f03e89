import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import { ClimateLevelEnum, PreparationCommandTypeEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';
import { lookUp } from '@/services/utils/lookUp';

import {
  hasAutoConditioner,
  hasElectricConditioner,
  optionPermissions,
  type PlanOption,
  planOptions,
} from './planOptions';
import { type ClimateForm, NEUTRAL_TEMPERATURE } from '../climate/form/ClimateForm';
import { findSetPoint, getExtremeTemperature, getTemperatureScale } from '../climate/form/temperatures';
import { isGranted, type ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { getDefaultDriveValues } from '../schedules/getDefaultDriveValues';
import {
  convertScheduleFormTypeToDto,
  getConfigWeekdays,
  getSetWeekDays,
  type WeekdayRecord,
} from '../schedules/planTimes';

/** Times are local. The fields have the names of the climate form, so that its controls can be reused. */
export interface PreparationForm extends Omit<ClimateForm, 'duration'> {
  name: string;
  isEnabled: boolean;
  startTime: Date;
  weekdays: WeekdayRecord;
  sideMirrorHeating: boolean;
}

const renamedOptions = {
  airConditioner: 'isClimateControlEnabled',
  rearAirDefrost: 'rearWindowAirDefrost',
} as const;

const getFormField = (option: PlanOption) =>
  (lookUp(renamedOptions, option) ?? option) as keyof PreparationForm;

/** The permission of each control, by form field. */
export const fieldPermissions = Object.fromEntries(
  planOptions.map((option) => [getFormField(option), optionPermissions[option]]),
);

/** Unlike the climate screen, preparation plans ignore the temperature step that the car reports. */
export const getPlanTemperatureScale = (vehicle?: VehicleBody) =>
  getTemperatureScale(vehicle && { ...vehicle, temperatureStepLength: undefined });

export function getPreparationConfigDefaultValues(plan?: ZAVPreparationPlan): PreparationForm {
  const options = planOptions.map((option) => [
    getFormField(option),
    option.endsWith('Level') ? (plan?.[option] ?? ClimateLevelEnum.Off) : !!plan?.[option],
  ]);
  return {
    ...Object.fromEntries(options),
    ...getDefaultDriveValues(plan),
    // Plans cannot run once here. A hidden `true` would pass the validation, and the plan would have no days.
    weekdays: getConfigWeekdays(getSetWeekDays(plan), true),
    name: plan?.name ?? '',
    isHeating: (plan?.temperature ?? 0) >= NEUTRAL_TEMPERATURE,
    temperature: plan?.temperature || NEUTRAL_TEMPERATURE,
  };
}

/** Converts the form to a plan. Options without a permission are omitted, not sent as off. */
export function toPreparationPlan(
  id: string,
  values: PreparationForm,
  { vehicle, permissions }: { vehicle?: VehicleBody; permissions?: ZeltoPermissions },
): ZAVPreparationPlan {
  const { name, isEnabled, isHeating, temperature } = values;
  const { startTimeUTC: startTime, weekDays } = convertScheduleFormTypeToDto(values, true);
  const options = planOptions
    .filter((option) => isGranted(optionPermissions[option], permissions))
    .map((option) => [option, values[getFormField(option)]]);

  return {
    ...Object.fromEntries(options),
    id,
    name,
    isEnabled,
    startTime,
    weekDays,
    temperature: hasElectricConditioner(vehicle)
      ? getExtremeTemperature(isHeating, vehicle)
      : (findSetPoint(temperature, getPlanTemperatureScale(vehicle)) ?? temperature),
    autoConditioner: hasAutoConditioner(vehicle),
    commandType: PreparationCommandTypeEnum.Set,
  };
}
