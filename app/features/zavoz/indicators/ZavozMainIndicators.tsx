/*
 * Shows the fuel level, outdoor temperature, battery voltage, openings and coolant temperature of
 * a unit in three equal columns. One state object supplies every value: `textOf` prepares it for
 * display, while `numberOf` feeds the rules that choose colours and the fuel fill. Car models are
 * loaded only to find the tank capacity, which turns litres into a percentage.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useBackendModelsQuery } from '@/features/cars/modelQueries';
import { useLocale } from '@/services/locale/useLocale';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { FuelFill } from './FuelFill';
import { getOutdoorLook } from './getOutdoorLook';
import { getBatteryColor, getCoolantColor, getTankCapacity, toNumber } from './indicatorRules';
import { ZavozTelematicsIndicatorCard as Card } from './ZavozTelematicsIndicatorCard';
import { useZavozTelematicsState } from '../live/useZavozTelematicsState';
import { TelematicsStateEnum as State } from '../state/TelematicsStateEnum';

/** Only the first open one is shown. */
const openings = [
  {
    name: 'doors',
    icon: IconEnum.DoorOpen32,
    codes: [State.DoorFrontLeft, State.DoorFrontRight, State.DoorBackLeft, State.DoorBackRight],
  },
  { name: 'boot', icon: IconEnum.Trunk, codes: [State.DoorBoot] },
  { name: 'hood', icon: IconEnum.DoorOpen32, codes: [State.Hood] },
] as const;

/**
 * Without `blockHeightSV` the height is not reported.
 */
interface ZavozMainIndicatorsProps {
  unitId: string;
  /** Ids of the dealer system, to look up the tank capacity. */
  brandId?: number;
  modelId?: number;
  /** Receives the measured height. */
  blockHeightSV?: SharedValue<number>;
}

export function ZavozMainIndicators({ unitId, brandId, modelId, blockHeightSV }: ZavozMainIndicatorsProps) {
  const { car, common, telematics } = useLocale().translations;
  const { zavozIndicators } = telematics;
  const { isLight } = useAppTheme();
  const { commonBGWithShadow, secondary700BG } = useThemedStyles();
  const { data: models } = useBackendModelsQuery();
  const state = useZavozTelematicsState(unitId);
  const numberOf = (code: State) => toNumber(state.get(code));
  // The raw value is printed without rounding. A missing one becomes "?" but keeps its unit, for
  // example "?%".
  const textOf = (code: State, unit: string) => `${state.get(code) ?? '?'}${unit}`;

  const fuel = numberOf(State.FuelValue);
  // A fuel value that is not a number is never treated as litres, so its text ends in "%" and NaN
  // reaches `FuelFill`. In litres the fill is a share of the tank: 30 of 60 litres gives 50.
  // Otherwise the value already is the percentage.
  const isInLitres = !Number.isNaN(fuel) && state.get(State.FuelType) === 'LITER';
  // The order of `openings` is the priority: with both boot and hood open, the card names the
  // boot.
  const opening = openings.find(({ codes }) => codes.some((code) => state.get(code) === 'OPEN'));
  // Missing door states are shown as "?": the car may be open.
  const knowsDoors = openings.some(({ codes }) => codes.some((code) => state.get(code) != null));
  // Used only when nothing reads 'OPEN'. One reported code, even for the boot or hood, is enough
  // for the closed text; "?" stands for no report at all.
  const closedText = knowsDoors ? common.closed : '?';

  return (
    <View
      testID="ZAVOZ_MAIN_INDICATORS"
      style={styles.row}
      onLayout={({ nativeEvent: { layout } }) => {
        // A height of zero is ignored, so the shared value keeps the last real measurement.
        if (layout.height) blockHeightSV?.set(layout.height);
      }}
    >
      <View style={styles.column}>
        <Card
          isBigCard
          mode="firstIcon"
          icon={IconEnum.LowFuel}
          iconColorVariant="black"
          textColorVariant="black"
          textValue={textOf(State.FuelValue, isInLitres ? common.liter : '%')}
          style={[styles.tank, isLight ? commonBGWithShadow : secondary700BG]}
        >
          <FuelFill percent={isInLitres ? (100 * fuel) / getTankCapacity(models, brandId, modelId) : fuel} />
        </Card>
      </View>
      <View style={styles.column}>
        <Card
          isBigCard
          {...getOutdoorLook(numberOf(State.OutdoorTemp))}
          textValue={textOf(State.OutdoorTemp, ` ${common.celsiusDegree}`)}
          textLabel={telematics.climate.title}
        />
        <Card
          icon={IconEnum.Battery2}
          iconColorVariant={getBatteryColor(numberOf(State.VehicleChargeVolt))}
          textValue={textOf(State.VehicleChargeVolt, ` ${car.v}`)}
          textLabel={zavozIndicators.battery}
        />
      </View>
      <View style={styles.column}>
        <Card
          mode="firstIcon"
          isActive={!!opening}
          icon={opening?.icon ?? IconEnum.DoorClose32}
          textValue={opening ? zavozIndicators.opened[opening.name] : closedText}
          textValueSize={14}
        />
        <Card
          isBigCard
          mode="firstIcon"
          icon={IconEnum.CoolantTemp}
          iconColorVariant={getCoolantColor(numberOf(State.EngineTemp))}
          textValue={textOf(State.EngineTemp, ` ${common.celsiusDegree}`)}
          textLabel={zavozIndicators.coolant}
        />
      </View>
    </View>
  );
}

/**
 * The tank card aligns its icon and value to the top, above most of the fill, and drops the side
 * padding.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 8 },
  tank: { justifyContent: 'flex-start', paddingTop: 24, paddingHorizontal: 0 },
});
