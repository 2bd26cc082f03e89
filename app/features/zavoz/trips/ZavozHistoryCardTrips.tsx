import { StyleSheet, View } from 'react-native';

import type { HistoryTrip } from '@/api/telematics/historyRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { describeDuration, formatClockTime } from '../history/times';

export function ZavozHistoryCardTrips({
  distanceKm,
  startDate,
  endDate,
  tripPoints,
}: Omit<HistoryTrip, 'recordId'>) {
  const { translations, dateLocale } = useLocale();
  const navigation = useAppNavigation();
  const { commonBGWithShadow } = useThemedStyles();
  const open = () =>
    navigation.navigate('ZavozHistoryTrip', { distanceKm, startDate, endDate, tripPoints: tripPoints ?? [] });

  return (
    <StyledTouchableOpacity
      testID="ZAVOZ_TRIPS.TRIP"
      style={[styles.card, commonBGWithShadow]}
      onPress={open}
    >
      <View style={sharedLayoutStyles.rowCenterBetween}>
        <Typography fontWeight={600}>{`${distanceKm ?? '-'} ${translations.common.km}`}</Typography>
        <Typography colorVariant="SecondaryText">{formatClockTime(startDate)}</Typography>
      </View>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <Typography icon={IconEnum.Time} size={24} colorVariant="primary400" />
        <Typography>{describeDuration(startDate, endDate, dateLocale) ?? '-'}</Typography>
      </View>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ card: { gap: 8, padding: 16, borderRadius: 16 } });
