import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ShortTechLabel } from '@/features/cars/ShortTechLabel';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

interface ShortStockTechDetailsProps {
  data: Partial<Record<'engine' | 'gearbox' | 'drivetrain' | 'bodyType', string>>;
  /** The car's index in the list. */
  index: number;
  style?: StyleProp<ViewStyle>;
}

export const ShortStockTechDetails = ({ data, index, style }: ShortStockTechDetailsProps) => (
  <View
    testID={`CAR_TECH_DETAILS_BLOCK_${index + 1}`}
    style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8, style]}
  >
    <View style={sharedLayoutStyles.flex}>
      <ShortTechLabel icon={IconEnum.Engine16} text={data.engine} style={styles.upper} />
      <ShortTechLabel icon={IconEnum.Transmission16} text={data.gearbox} />
    </View>
    <View style={sharedLayoutStyles.flex}>
      <ShortTechLabel icon={IconEnum.DriveUnit} text={data.drivetrain} style={styles.upper} />
      <ShortTechLabel icon={IconEnum.Car16} text={data.bodyType} />
    </View>
  </View>
);

const styles = StyleSheet.create({ upper: { minHeight: 40, paddingBottom: 8 } });
