/*
 * Shows one tariff as a panel with its name, duration and list of included services, followed by
 * the children. The data comes from two sources that may each be missing: the tariff record and
 * the entry from the app configuration.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TariffResponse } from '@/api/telematics/tariffRecords';
import type { TariffDetails } from '@/services/constants/appConfig';
import { bulletChar } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { describeDuration } from './tariffRules';
import { TariffText } from './TariffText';

type TariffDetailItemProps = PropsWithChildren<{
  tariff?: TariffResponse;
  tariffDetail?: TariffDetails | null;
}>;

export function ZavozTelematicsTariffDetailItem({ tariff, tariffDetail, children }: TariffDetailItemProps) {
  const { zavozTariffs } = useLocale().translations.telematics;
  const { secondary800BG } = useThemedStyles();
  // The empty object lets the destructuring work without a detail. Both values are then undefined.
  const { description, duration } = tariffDetail?.details ?? {};

  // The configured name wins over `service`, but the duration of the record wins over the
  // configured one. The description is one string with `;` between its items: "Alarm;Tracking"
  // gives two bullets. An empty description hides the whole block, heading included.
  return (
    <View style={[styles.panel, secondary800BG]}>
      <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap12]}>
        <TariffText size={20} fontWeight={600} accessibilityRole="header" style={sharedLayoutStyles.flex}>
          {tariffDetail?.name || tariff?.service}
        </TariffText>
        <TariffText size={14}>{describeDuration(tariff?.duration || duration)}</TariffText>
      </View>
      {!!description && (
        <View style={sharedLayoutStyles.gap4}>
          <TariffText fontWeight={700}>{zavozTariffs.whatIncluded}</TariffText>
          {description.split(';').map((item, index) => (
            <TariffText key={index}>{`${bulletChar} ${item}`}</TariffText>
          ))}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { gap: 20, padding: 24, borderRadius: 32 } });
