import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { IconEnum } from '@/ui/theme/icons';

import type { ZeltoTelematicsInfoItemProps } from './ZeltoTelematicsInfoItem';
import { getIsChargingOrCompleted } from '../vehicleState/vehicleAbilities';

export function getChargeFigure(state: ZAVVehicleState): ZeltoTelematicsInfoItemProps {
  const isCharging = getIsChargingOrCompleted(state.chargeState);
  return {
    icon: isCharging ? IconEnum.LightningFilled : IconEnum.Lightning,
    iconColorVariant: isCharging ? 'green200' : undefined,
    value: state.remainingBattery ?? 0,
    units: '%',
    isAlarm: !!state.lowBattery,
  };
}

export const getFuelFigure = (state: ZAVVehicleState): ZeltoTelematicsInfoItemProps => ({
  icon: IconEnum.Gas,
  value: state.remainingFuel ?? 0,
  units: '%',
  isAlarm: !!state.lowFuel,
});

/** Some cars report an electric range of 0, and the real one as the dynamic range. */
export const getRanges = (state: ZAVVehicleState) => ({
  isChargingOrCompleted: getIsChargingOrCompleted(state.chargeState),
  chargeGun: state.chargeGun,
  chargeState: state.chargeState,
  remainingElectricRange:
    state.remainingElectricRange || (state.dynamicElectricRange ?? state.remainingElectricRange),
  remainingFuelRange: state.remainingFuelRange,
});
