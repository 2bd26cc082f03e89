import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { readTime } from '@/services/utils/dates';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { describeMoment } from '../history/times';
import { useTelematicsLocationQuery } from '../queries';
import { SpeedText } from './SpeedText';
import { useDynamicNowDate } from './useDynamicNowDate';

export function ZavozTelematicsLocationInfo({ unitId }: { unitId: string }) {
  const { translations, dateLocale } = useLocale();
  const { commonBGWithShadow } = useThemedStyles();
  const { bottomPosition } = useSafeAreaStyles();
  const { data: location } = useTelematicsLocationQuery(unitId);
  const date = readTime(location?.date);
  const { now, resetNow } = useDynamicNowDate(date);
  useEffect(resetNow, [location?.date, resetNow]);

  if (!date && location?.speedKm === undefined) return null;
  return (
    <View testID="ZAVOZ_LOCATION.INFO" style={[styles.card, commonBGWithShadow, bottomPosition]}>
      <SpeedText speedKm={location?.speedKm} />
      {date && (
        <Typography size={12} colorVariant="SecondaryText">
          {`${translations.telematics.location.lastUpdated}: ${describeMoment(date, now, dateLocale)}`}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: layoutPadding,
    right: layoutPadding,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 16,
  },
});
