import { VehicleBodyAirConditionerTypeEnum } from '@/api/telematics/enumerations';
import type { VehicleBody } from '@/api/telematics/zeltoVehicleRecords';
import { ClimateLevelEnum } from '@/platform/telematicsSdk/enums';
import type {
  ZAVCarOperations,
  ZAVClimateParams,
  ZAVCommandResult,
  ZAVSeatLevels,
} from '@/platform/telematicsSdk/types';

import { isGranted, type ZeltoPermissions } from '../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum as Permission } from '../permissions/ZeltoPermissionsEnum';
import type { ZAVEvent } from '../reporting/logZAVEventToTSP';
import { ZeltoCommandCodeEnum as Code } from '../reporting/ZeltoCommandCodeEnum';
import { type ClimateForm, ZeltoTelematicsApplyClimateMode as Mode } from './form/ClimateForm';
import { getZAVSeatAnalyticsParam } from './form/climateRules';
import { type SeatFunction, seatFunctions, seatHeatings, seatVentilations } from './form/seats';
import { getExtremeTemperature } from './form/temperatures';

export interface ClimateCommand {
  /** Reported just before it is sent. */
  events: ZAVEvent[];
  /** `checkCar` stands between two calls, and fails once the SDK serves another car. */
  send: (sdk: ZAVCarOperations, checkCar: () => Promise<unknown>) => Promise<ZAVCommandResult>;
}

function getBase(values: ClimateForm, vehicle?: VehicleBody) {
  const autoConditioner = vehicle?.airConditionerType === VehicleBodyAirConditionerTypeEnum.AutomaticAir;
  return {
    duration: values.duration,
    enable: values.isClimateControlEnabled,
    autoConditioner,
    temperature: autoConditioner ? values.temperature : getExtremeTemperature(values.isHeating, vehicle),
  };
}

/** Nothing is reported of a switch that is not sent. */
const reportSwitch = (isOn: boolean | undefined, on: Code, off: Code): ZAVEvent[] =>
  isOn === undefined ? [] : [{ event: isOn ? on : off }];

const getLevels = (
  seats: readonly SeatFunction[],
  getLevel: (seat: SeatFunction) => ClimateLevelEnum | undefined,
): ZAVSeatLevels => Object.fromEntries(seats.map((seat) => [seat.field, getLevel(seat)]));

const onePresses = [Mode.onePressHeating, Mode.onePressCooling];

/** Whether another change of the burst makes a command of its own needless. */
function isCovered(mode: Mode, index: number, burst: readonly Mode[]): boolean {
  // The climate's command carries the temperature, whose own would switch on what may have been switched off.
  if (mode === Mode.temperatureChange && burst.includes(Mode.climateControl)) return true;
  // Each of the two switches the other off.
  const kind = onePresses.includes(mode) ? onePresses : [mode];
  return burst.slice(index + 1).some((later) => kind.includes(later));
}

/**
 * Turns a burst of changes into the commands that carry them to the car: one for each kind, in the order in which
 * the kinds were last changed. Each takes its values from the form as the burst has left it.
 */
export const planClimateCommand = (
  burst: readonly Mode[],
  ...form: [ClimateForm, VehicleBody | undefined, ZeltoPermissions | undefined]
): ClimateCommand[] =>
  burst.filter((...change) => !isCovered(...change)).map((mode) => planChange(mode, ...form));

/** What is not permitted stays unset. */
function planChange(
  mode: Mode,
  values: ClimateForm,
  vehicle: VehicleBody | undefined,
  permissions: ZeltoPermissions | undefined,
): ClimateCommand {
  const base = getBase(values, vehicle);
  const permitted = <Value>(key: Permission, value: Value) =>
    isGranted(key, permissions) ? value : undefined;

  const climate = (events: ZAVEvent[], params?: ZAVClimateParams): ClimateCommand => ({
    events,
    send: (sdk) => sdk.controlClimate({ ...base, ...params }),
  });
  const getSeatLevels = (way: 'plain' | 'climate') =>
    getLevels(seatFunctions, (seat) =>
      values[seat.opposite] ? undefined : permitted(seat[way], values[seat.field]),
    );
  const windshield = {
    windshieldHeating: permitted(Permission.WindshieldHeatingClimate, values.windshieldHeating),
    windshieldAirDefrost: permitted(Permission.WindshieldDefrosting, values.windshieldAirDefrost),
  };
  const reportWindshieldHeating = (isOn?: boolean) =>
    reportSwitch(isOn, Code.WindshieldHeatingEnable, Code.WindshieldHeatingDisable);
  // The rear window has no codes of its own.
  const reportDefrost = (isOn?: boolean) =>
    reportSwitch(isOn, Code.WindshieldDefrostEnable, Code.WindshieldDefrostDisable);

  /** As the form says, or all of it off. */
  const getOnePress = (seats: readonly SeatFunction[], isWanted: boolean): ZAVClimateParams => ({
    ...base,
    enableAirConditioner: values.isClimateControlEnabled,
    ...getLevels(seats, ({ field, onePress }) =>
      permitted(onePress, isWanted ? values[field] : ClimateLevelEnum.Off),
    ),
  });
  const cool = (sdk: ZAVCarOperations, isWanted: boolean) =>
    sdk.onePressCooling(getOnePress(seatVentilations, isWanted));
  const heat = (sdk: ZAVCarOperations, isWanted: boolean) =>
    sdk.onePressHeating({
      ...getOnePress(seatHeatings, isWanted),
      enableSteeringWheelHeating: permitted(
        Permission.OneClickHeatingSteeringWheel,
        isWanted && values.steeringWheelHeating,
      ),
      enableWindshieldHeating: permitted(
        Permission.OneClickHeatingWindshield,
        isWanted && values.windshieldHeating,
      ),
    });
  /** The opposite kind goes off first; whether the car does that decides nothing. */
  const switchOver =
    (opposite: typeof heat, wanted: typeof heat): ClimateCommand['send'] =>
    async (sdk, checkCar) => {
      await opposite(sdk, false).catch(() => undefined);
      await checkCar();
      return wanted(sdk, true);
    };

  switch (mode) {
    case Mode.seatsControl: {
      const levels = getSeatLevels('plain');
      return {
        events: getZAVSeatAnalyticsParam(levels),
        send: (sdk) => sdk.controlSeatsClimate({ ...base, ...levels }),
      };
    }
    case Mode.climateSeatsControl: {
      const levels = getSeatLevels('climate');
      return climate(getZAVSeatAnalyticsParam(levels), levels);
    }
    case Mode.windshieldHeating:
      return {
        events: reportWindshieldHeating(values.windshieldHeating),
        send: (sdk) =>
          values.windshieldHeating
            ? sdk.enableWindshieldHeating(values.duration)
            : sdk.disableWindshieldHeating(),
      };
    case Mode.climateWindshieldHeating:
      return climate(reportWindshieldHeating(windshield.windshieldHeating), windshield);
    case Mode.steeringWheelHeating:
      return {
        events: reportSwitch(
          values.steeringWheelHeating,
          Code.SteeringWheelHeatingEnable,
          Code.SteeringWheelHeatingDisable,
        ),
        send: (sdk) =>
          values.steeringWheelHeating ? sdk.enableSteeringWheelHeating() : sdk.disableSteeringWheelHeating(),
      };
    case Mode.temperatureChange:
      return climate([{ event: Code.SetAirTemperature, payload: base.temperature }], { enable: true });
    case Mode.windshieldDefrost:
      return climate(reportDefrost(windshield.windshieldAirDefrost), windshield);
    case Mode.rearWindowDefrost: {
      const rearAirDefrost = permitted(Permission.RearWindowDefrosting, values.rearWindowAirDefrost);
      return climate(reportDefrost(rearAirDefrost), { rearAirDefrost });
    }
    case Mode.airPurification: {
      const airPurification = permitted(Permission.AirPurification, values.airPurification);
      return climate(reportSwitch(airPurification, Code.AirPurificationEnable, Code.AirPurificationDisable), {
        airPurification,
      });
    }
    case Mode.climateControl:
      return climate(reportSwitch(base.enable, Code.AirConditionerEnable, Code.AirConditionerDisable));
    case Mode.onePressHeating:
      return { events: [{ event: Code.OnePressHeating }], send: switchOver(cool, heat) };
    case Mode.onePressCooling:
      return { events: [], send: switchOver(heat, cool) };
  }
}
