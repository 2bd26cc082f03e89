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
  /** Events for analytics, reported just before the command is sent. */
  events: ZAVEvent[];
  /** `checkCar` is called between two SDK calls, and rejects if the SDK is now connected to another car. */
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

/** Without a permission the switch is not sent, so no event is reported. */
const reportSwitch = (isOn: boolean | undefined, on: Code, off: Code): ZAVEvent[] =>
  isOn === undefined ? [] : [{ event: isOn ? on : off }];

const getLevels = (
  seats: readonly SeatFunction[],
  getLevel: (seat: SeatFunction) => ClimateLevelEnum | undefined,
): ZAVSeatLevels => Object.fromEntries(seats.map((seat) => [seat.field, getLevel(seat)]));

const onePresses = [Mode.onePressHeating, Mode.onePressCooling];

/** Whether a later or more general change of the burst makes this one redundant. */
function isRedundant(mode: Mode, index: number, burst: readonly Mode[]): boolean {
  // The climate command also sets the temperature. The temperature command would switch the climate on again.
  if (mode === Mode.temperatureChange && burst.includes(Mode.climateControl)) return true;
  // Heating and cooling switch each other off.
  const kind = onePresses.includes(mode) ? onePresses : [mode];
  return burst.slice(index + 1).some((later) => kind.includes(later));
}

/** One command for each kind of change, in the order of their last changes. All use the final form values. */
export const planClimateCommand = (
  burst: readonly Mode[],
  ...form: [ClimateForm, VehicleBody | undefined, ZeltoPermissions | undefined]
): ClimateCommand[] =>
  burst.filter((...change) => !isRedundant(...change)).map((mode) => planChange(mode, ...form));

/** Leaves parameters without a permission undefined. */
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
  // The rear window has no event codes of its own.
  const reportDefrost = (isOn?: boolean) =>
    reportSwitch(isOn, Code.WindshieldDefrostEnable, Code.WindshieldDefrostDisable);

  /** Parameters with the form's values, or with everything off. */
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
  /** Switches the opposite function off first. A failure of that is ignored. */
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
