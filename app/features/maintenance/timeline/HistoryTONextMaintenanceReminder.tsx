/*
 * Draws the card for the next maintenance in one of two layouts. An upcoming one gets a message
 * with buttons for booking and for the work plan; otherwise there is a single row with the number,
 * the term and the mileage. With `isCarDetail` the card as a whole reacts to a tap through
 * `onPress`. The term and the mileage are calculated once, so the card and the detail screen
 * opened from it agree.
 */
import { addMonths } from 'date-fns/addMonths';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { orDash } from '@/services/utils/texts';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { MaintenanceRegulation } from '../regulationQueries';
import { getMaintenanceRegulationTimeCondition } from './rules/ageTexts';
import { getDueMileage } from './rules/planTimeline';

/**
 * `isUpcoming` selects the content and `isCarDetail` the container, independently of each other.
 */
interface ReminderProps {
  nextMaintenanceRegulation: MaintenanceRegulation;
  /**
   * The start for the deadline. Without it the detail screen is opened with no deadline.
   */
  dateOfPurchase?: Date;
  /** Due within a month. */
  isUpcoming?: boolean;
  /** Makes the whole card a button. */
  isCarDetail?: boolean;
  /**
   * Has an effect only together with `isCarDetail`; the plain panel ignores it.
   */
  onPress?: () => void;
  /** Mileage at the last visit, in kilometres. */
  mileage?: number;
}

/** Shows the next maintenance, with a button to book it if `isUpcoming`. */
export function HistoryTONextMaintenanceReminder({
  nextMaintenanceRegulation: item,
  dateOfPurchase,
  isUpcoming = false,
  isCarDetail = false,
  onPress,
  mileage: lastMileage,
}: ReminderProps) {
  const { translations } = useLocale();
  const { certificates, formatString, historyTO } = translations;
  const { secondary700BG } = useThemedStyles();
  const navigation = useAppNavigation();

  // The text is put into `yourCarAge` if the maintenance is upcoming and into `onUsage` if not, so
  // the helper has to know which case applies.
  const timeCondition = getMaintenanceRegulationTimeCondition(translations, item.pastMonths, isUpcoming);
  const mileage = getDueMileage(item, lastMileage);
  // The deadline travels as an ISO string, which keeps the route parameters serializable.
  // `addMonths` stays within the target month: 31 August plus 6 months gives the last day of
  // February. A regulation without `pastMonths` counts as 0 months, so its deadline is the
  // purchase date itself. The string is in UTC and can show the previous day, but it is the same
  // instant and must be read back as a local date.
  const openPlan = () =>
    navigation.navigate('HistoryTODetail', {
      isNext: true,
      isUpcoming,
      item,
      timeCondition,
      mileage,
      deadline: dateOfPurchase && addMonths(dateOfPurchase, item.pastMonths ?? 0).toISOString(),
    });

  // A missing maintenance number is replaced by `orDash`, so the sentence keeps its form. In the
  // single row the chevron appears only if the card can be tapped.
  const content = isUpcoming ? (
    <>
      <Typography fontWeight={700} colorVariant="AlternativeText">
        {`${formatString(historyTO.yourCarAge, timeCondition)}\n${historyTO.timeHasCome} №${orDash(item.maintenanceNumber)} :)`}
      </Typography>
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
        <ButtonWithText
          text={certificates.signUpTo}
          size={14}
          style={styles.button}
          onPress={() => navigation.navigate('CalculatorTO')}
        />
        <ButtonWithText
          text={historyTO.workPlan}
          size={14}
          styleVariant={ButtonStyleVariantEnum.SecondaryWhiteBlack}
          style={styles.button}
          onPress={openPlan}
        />
      </View>
    </>
  ) : (
    <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
      <Typography
        fontWeight={700}
        colorVariant="AlternativeText"
        style={sharedLayoutStyles.flex}
      >{`${historyTO.nextMaintenance} №${orDash(item.maintenanceNumber)}`}</Typography>
      <Typography size={12} textAlign="right" colorVariant="secondary200" style={sharedLayoutStyles.flex}>
        {formatString(historyTO.onUsage, timeCondition, formatNumber(mileage))}
      </Typography>
      {isCarDetail && <Typography icon={IconEnum.ChevronRight} size={24} colorVariant="secondary200" />}
    </View>
  );

  // Shared by both containers, so the card keeps its look and its test ID whether or not it can be
  // pressed.
  const panel = { testID: 'NEXT_MAINTENANCE', style: [styles.panel, secondary700BG] };
  return isCarDetail ? (
    <StyledTouchableOpacity {...panel} onPress={onPress}>
      {content}
    </StyledTouchableOpacity>
  ) : (
    <View {...panel}>{content}</View>
  );
}

/**
 * `flex: 1` gives the two buttons equal widths, and the small side padding leaves more room for
 * their texts.
 */
const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16, borderRadius: 20 },
  button: { flex: 1, paddingHorizontal: 8 },
});
