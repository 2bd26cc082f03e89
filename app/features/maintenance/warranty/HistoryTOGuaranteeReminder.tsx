/*
 * Renders a tappable row that leads to the warranty screen. The warranty is worked out from the
 * car id on every render, and the tap handler sends that same object as the route's parameters, so
 * the screen opens with the data the row already holds.
 */
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCarsWarrantyData } from './useCarsWarrantyData';

/** A link to the car's warranty. */
export function HistoryTOGuaranteeReminder({ localCarId }: { localCarId: string }) {
  const { guarantee } = useLocale().translations;
  const { primary400BG } = useThemedStyles();
  const navigation = useAppNavigation();
  const warranty = useCarsWarrantyData(localCarId);

  // The row is drawn even while the warranty is null. A tap then does nothing: it neither
  // navigates nor counts as a press in the analytics.
  const open = () => {
    if (!warranty) return;
    // `void` drops the tracker's result, so navigation does not wait for it.
    void trackAnalyticsEvent('press_GuaranteeDetailNavigate');
    navigation.navigate('HistoryTOGuarantee', warranty);
  };

  return (
    <StyledTouchableOpacity
      style={[sharedLayoutStyles.rowCenterBetween, styles.line, primary400BG]}
      onPress={open}
    >
      <Typography size={14} colorVariant="AlternativeText" style={sharedLayoutStyles.flexShrink}>
        {guarantee.title}
      </Typography>
      <Typography icon={IconEnum.ChevronRight} size={24} colorVariant="secondary200" />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  line: { gap: 8, margin: 16, paddingVertical: 14, paddingHorizontal: 16, borderRadius: 12 },
});
