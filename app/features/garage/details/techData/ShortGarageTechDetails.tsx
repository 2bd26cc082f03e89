import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ExternalCarDetailResponse } from '@/api/users/externalCarRecords';
import { ShortTechLabel } from '@/features/cars/ShortTechLabel';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { describeEngine } from './techTexts';

interface ShortGarageTechDetailsProps {
  car: ExternalCarDetailResponse;
  style?: StyleProp<ViewStyle>;
}

export function ShortGarageTechDetails({ car, style }: ShortGarageTechDetailsProps) {
  return (
    <View style={[sharedLayoutStyles.row, style]}>
      <View style={styles.column}>
        <ShortTechLabel icon={IconEnum.Transmission16} text={car.transmissionName} style={styles.top} />
        <ShortTechLabel icon={IconEnum.Engine16} text={describeEngine(car)} />
      </View>
      <View style={styles.column}>
        <ShortTechLabel icon={IconEnum.DriveUnit} text={car.gearTypeName} style={styles.top} />
        <ShortTechLabel icon={IconEnum.Car16} text={car.bodyTypeName} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ column: { width: '50%' }, top: { minHeight: 40, paddingBottom: 8 } });
