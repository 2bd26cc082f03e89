/*
 * Shows one telematics event as a card with its message, a dot while it is unseen and a line with
 * its time and age. Pressing the card acknowledges the event by id; the card holds no seen flag of
 * its own, so the dot and the disabled state change only when a new `item` arrives with `isAck`
 * set.
 */
import { StyleSheet, View } from 'react-native';

import type { TelematicsEvent } from '@/api/telematics/historyRecords';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { readTime } from '@/services/utils/dates';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { describeMoment } from './times';
import { getMessageText } from '../events/getMessageText';
import { useAcknowledgements } from '../events/useAcknowledgements';
import { useDynamicNowDate } from '../location/useDynamicNowDate';

/** A tap marks an unseen event as seen. */
export function ZavozTelematicsBlockMessage({
  item: { id, code, alarm, isAck, createdAt },
}: {
  item: TelematicsEvent;
}) {
  const { dateLocale } = useLocale();
  const { altBackgroundWithShadow, primary400BG, red300SC } = useThemedStyles();
  // The unit comes from the parameters of the `ZavozHistory` route, not from the event, so the
  // card depends on that route.
  const { acknowledge } = useAcknowledgements(useRouteParams('ZavozHistory').unitId);
  // A `createdAt` that cannot be read gives no date. The time line is then left out, while the
  // hook below still runs, because hooks must be called in every render.
  const date = readTime(createdAt);
  const { now } = useDynamicNowDate(date);

  // The alarm style comes last in the array, so it wins over the themed background where both set
  // the same property.
  return (
    <StyledTouchableOpacity
      testID="ZAVOZ_HISTORY.EVENT"
      disabled={isAck}
      style={[styles.card, altBackgroundWithShadow, alarm && red300SC]}
      onPress={() => void acknowledge(id)}
    >
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <Typography style={sharedLayoutStyles.flex}>{getMessageText(code)}</Typography>
        {!isAck && <View testID="ZAVOZ_HISTORY.UNSEEN" style={[styles.dot, primary400BG]} />}
      </View>
      {date && (
        <Typography size={12} colorVariant="SecondaryText">
          {describeMoment(date, now, dateLocale)}
        </Typography>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { gap: 5, marginBottom: 16, padding: 16, borderRadius: 16 },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
