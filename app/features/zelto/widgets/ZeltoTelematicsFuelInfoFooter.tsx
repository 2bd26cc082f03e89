import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { ZeltoTelematicsChargeInfo, type ZeltoTelematicsChargeInfoProps } from './ZeltoTelematicsChargeInfo';

export interface ZeltoTelematicsFuelInfoFooterProps extends ZeltoTelematicsChargeInfoProps {
  isElectric: boolean;
  isHybrid: boolean;
  isChargingOrCompleted: boolean;
  /** In kilometres, like `remainingFuelRange`. */
  remainingElectricRange?: number;
  remainingFuelRange?: number;
}

export function ZeltoTelematicsFuelInfoFooter({
  isElectric,
  isHybrid,
  isChargingOrCompleted,
  chargeGun,
  chargeState,
  remainingElectricRange,
  remainingFuelRange,
  fontSize = 14,
}: ZeltoTelematicsFuelInfoFooterProps) {
  const { common } = useLocale().translations;
  const renderRange = (range?: number) =>
    typeof range === 'number' && (
      <Typography size={fontSize} colorVariant="SecondaryText">{`~${range} ${common.km}`}</Typography>
    );
  if (!isHybrid && !isElectric) return renderRange(remainingFuelRange);

  const idleColor = chargeGun ? 'primary400' : 'secondary500';
  return (
    <View>
      <View style={[sharedLayoutStyles.rowCenter, styles.line]}>
        {renderRange(remainingElectricRange)}
        {(!!chargeGun || isChargingOrCompleted) && (
          <>
            <Typography icon={IconEnum.DotSmall} colorVariant="secondary500" />
            <ZeltoTelematicsChargeInfo chargeGun={chargeGun} chargeState={chargeState} fontSize={fontSize} />
          </>
        )}
        {isHybrid && (
          <Typography
            icon={isChargingOrCompleted ? IconEnum.LightningFilled : IconEnum.Lightning}
            colorVariant={isChargingOrCompleted ? 'green200' : idleColor}
            style={styles.glyph}
          />
        )}
      </View>
      {isHybrid && (
        <View style={sharedLayoutStyles.rowCenter}>
          {renderRange(remainingFuelRange)}
          <Typography icon={IconEnum.Gas} colorVariant="secondary500" style={styles.glyph} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexWrap: 'wrap' }, glyph: { marginLeft: 4 } });
