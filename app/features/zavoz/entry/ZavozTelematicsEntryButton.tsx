import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { getCarName } from '@/features/cars/getCarName';
import { useCarsController } from '@/features/cars/useCarsController';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useZavozTelematicsState } from '../live/useZavozTelematicsState';
import { TelematicsStateEnum } from '../state/TelematicsStateEnum';

export interface ZavozTelematicsEntryButtonProps {
  telematicsProfile: TelematicsProfile;
  /** Shows the car's name as the title. */
  showCarDetails?: boolean;
  lsCarId?: number;
  lsBrandId?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function ZavozTelematicsEntryButton({
  telematicsProfile,
  showCarDetails,
  lsCarId,
  lsBrandId,
  containerStyle,
}: ZavozTelematicsEntryButtonProps) {
  const { common, telematics } = useLocale().translations;
  const vin = telematicsProfile.vin ?? '';
  const { altBackground, green100BG, primary400BG } = useThemedStyles();
  const navigation = useAppNavigation();
  const car = useCarsController({ vin }).currentClientCar;
  const carName = showCarDetails && getCarName(car);

  return (
    <StyledTouchableOpacity
      testID="ZAVOZ_ENTRY_CARD"
      style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8, containerStyle]}
      onPress={() =>
        navigation.navigate('ZavozTelematicsRemoteControl', { vin, carId: lsCarId, carBrandId: lsBrandId })
      }
    >
      <View style={[styles.card, altBackground]}>
        <View style={[styles.unit, green100BG]}>
          <Typography fontWeight={600} numberOfLines={2}>
            {carName || telematics.remoteControl.title}
          </Typography>
          <Typography size={12}>{`${common.vin}: ${vin}`}</Typography>
          <Tag isEnabled text={common.available} fontSize={12} containerStyle={styles.badge} />
        </View>
        <Fuel unitId={telematicsProfile.id} />
      </View>
      <View style={[sharedLayoutStyles.center, styles.arrow, primary400BG]}>
        <Typography icon={IconEnum.ArrowRight} size={24} colorVariant="white" />
      </View>
    </StyledTouchableOpacity>
  );
}

/** A separate component, so that frequent status messages do not re-render the whole card. */
function Fuel({ unitId }: { unitId: string }) {
  const { liter } = useLocale().translations.common;
  const state = useZavozTelematicsState(unitId);
  const measure = state.get(TelematicsStateEnum.FuelType) === 'PERCENT' ? ' %' : liter;
  return (
    <View style={[sharedLayoutStyles.center, styles.fuel]}>
      <Typography icon={IconEnum.Gas} size={24} colorVariant="primary400" />
      <Typography
        size={14}
        colorVariant="primary400"
      >{`${state.get(TelematicsStateEnum.FuelValue) ?? '?'}${measure}`}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, flexDirection: 'row', borderRadius: 20 },
  unit: { flex: 1, gap: 2, paddingVertical: 12, paddingHorizontal: 16, borderRadius: 20 },
  badge: { alignSelf: 'flex-start', marginTop: 6 },
  fuel: { minWidth: 68, gap: 4, paddingHorizontal: 8 },
  arrow: { width: 48, borderRadius: 20 },
});
