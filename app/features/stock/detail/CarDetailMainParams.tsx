import { StyleSheet, View } from 'react-native';

import type { StockEngine, StockVehicle } from '@/api/stock/vehicleRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const TRUNK_VOLUME = { group: 1, option: 106 };
const CONSUMPTION = { group: 5, option: 118 };

type MainFigures = ReturnType<typeof getMainFigures>;

export function getMainFigures({ specifications }: StockVehicle, engine?: StockEngine) {
  const find = ({ group, option }: typeof CONSUMPTION) =>
    specifications
      ?.find(({ sku }) => Number(sku) === group)
      ?.options?.find(({ sku }) => Number(sku) === option)?.value;
  return {
    enginePower: engine?.enginePower,
    torque: engine?.torque,
    trunkVolume: find(TRUNK_VOLUME),
    consumption: find(CONSUMPTION),
  };
}

/** Shows only known values, two in a row. */
export function CarDetailMainParams({ data }: { data: MainFigures }) {
  const { car } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const names = (Object.keys(data) as (keyof MainFigures)[]).filter((name) => data[name]);

  return (
    <View style={styles.grid}>
      {names.map((name, index) => (
        <View
          key={name}
          style={[sharedLayoutStyles.center, styles.cell, index % 2 === 1 && styles.second, secondary300BC]}
        >
          <Typography size={14} textAlign="center" colorVariant="SecondaryText">
            {car[name]}
          </Typography>
          <Typography size={48} textAlign="center">
            {data[name]}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', height: 116, paddingHorizontal: 4 },
  second: { borderLeftWidth: 1 },
});
