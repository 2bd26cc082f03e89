import { useLocale } from '@/services/locale/useLocale';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

import { getOutdoorLook } from './getOutdoorLook';
import { getBatteryColor, type StateValue } from './indicatorRules';
import type { ZavozTelematicsIndicatorCardProps } from './ZavozTelematicsIndicatorCard';
import { TelematicsStateEnum as State } from '../state/TelematicsStateEnum';

export interface IndicatorRow {
  stateKey: State;
  icon: IconGlyph;
  getTitleFromState: (value: StateValue) => string;
  /** Overrides the card's icon and colours depending on the value. */
  getLook?: (value: StateValue) => ZavozTelematicsIndicatorCardProps | undefined;
  activeStateValue?: string;
}

/** Listed row by row. A number sent as text gets no colour of its own. */
export function useZavozTelematicsIndicators(): IndicatorRow[] {
  const { car, common, telematics } = useLocale().translations;
  const { ignitionOn, ignitionOff, heatGlass, heatWheel, heatSeats } = telematics.remoteControl;
  const figure = (stateKey: State, icon: IconGlyph, unit: string): IndicatorRow => ({
    stateKey,
    icon,
    getTitleFromState: (value) => `${value ?? '-'} ${unit}`,
  });
  const lamp = (stateKey: State, icon: IconGlyph, title: string): IndicatorRow => ({
    stateKey,
    icon,
    getTitleFromState: () => title,
    activeStateValue: 'ON',
  });

  return [
    {
      ...figure(State.VehicleChargeVolt, IconEnum.Battery2, car.v),
      getLook: (volts) =>
        typeof volts === 'number' ? { iconColorVariant: getBatteryColor(volts) } : undefined,
    },
    figure(State.SalonTemp, IconEnum.Climate, common.celsiusDegree),
    figure(State.EngineTemp, IconEnum.CoolantTemp, common.celsiusDegree),
    {
      ...figure(State.OutdoorTemp, IconEnum.Snow32, common.celsiusDegree),
      getLook: (degrees) => getOutdoorLook(typeof degrees === 'number' ? degrees : NaN),
    },
    {
      ...lamp(State.Ignition, IconEnum.Key, ignitionOff),
      getTitleFromState: (value) => {
        if (value === 'ON') return ignitionOn;
        return value == null ? '-' : ignitionOff;
      },
    },
    lamp(State.HeaterGlass, IconEnum.WindshieldDefrosting, heatGlass),
    lamp(State.HeaterWheel, IconEnum.HeatingWheel, heatWheel),
    lamp(State.HeaterSeats, IconEnum.SeatHeating, heatSeats),
    figure(State.MileageKm, IconEnum.Road, common.km),
  ];
}
