/*
 * Lays out two cards side by side that lead to the settings of the unit and to its driving style.
 * Both take the VIN from the current route and the unit from the props. The scroll offset is only
 * passed through to the driving style card, whose gauge uses it.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { IconEnum } from '@/ui/theme/icons';

import { ZavozTelematicsDrivingStyleButton } from './ZavozTelematicsDrivingStyleButton';
import { ZavozTelematicsCard } from '../frame/ZavozTelematicsCard';

interface ZavozTelematicsButtonsSectionProps {
  unitId: string;
  /**
   * Not shown here, only handed to the driving style screen under the name `licensePlateNumber`.
   */
  licensePlate: string;
  scrollOffsetSV: SharedValue<number>;
}

export function ZavozTelematicsButtonsSection({
  unitId,
  licensePlate,
  scrollOffsetSV,
}: ZavozTelematicsButtonsSectionProps) {
  // `carId` may be undefined, which the settings route accepts. The driving style route does not
  // take it.
  const { vin, carId } = useRouteParams('ZavozTelematicsRemoteControl');
  const { navigate } = useAppNavigation();
  const { telematics } = useLocale().translations;

  return (
    <View style={styles.row}>
      <StyledTouchableOpacity onPress={() => navigate('ZavozBlockSettings', { unitId, carId, vin })}>
        <ZavozTelematicsCard
          icon={IconEnum.Settings}
          title={telematics.zidaduSettings.title}
          doNotFlex
          contentContainerStyle={styles.settings}
        />
      </StyledTouchableOpacity>
      <StyledTouchableOpacity
        style={styles.rest}
        onPress={() => navigate('ZavozDrivingStyleScreen', { licensePlateNumber: licensePlate, unitId, vin })}
      >
        <ZavozTelematicsDrivingStyleButton unitId={unitId} scrollOffsetSV={scrollOffsetSV} />
      </StyledTouchableOpacity>
    </View>
  );
}

/**
 * The settings card has a fixed width, and `rest` gives the other card what is left of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  settings: { width: 110, height: 190 },
  rest: { flex: 1 },
});
