/*
 * Draws one row of the maintenance timeline: a numbered badge, a card that opens the details, and
 * a line down to the following row. The flags worked out by the timeline plan choose the look, so
 * that the next maintenance stands out, a done one shows its visit, a missed one says so and the
 * others show their term. The values calculated for the card are also handed to the detail route.
 * The line is filled from a shared animation value, with no render per frame.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, clamp, useAnimatedStyle } from 'react-native-reanimated';

import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { noBreakSpace } from '@/services/constants/characters';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { capitalizeFirstLetter, orDash } from '@/services/utils/texts';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { MaintenanceRegulation } from '../regulationQueries';
import { useFormatDay } from '../useFormatDay';
import { getMaintenanceRegulationTimeCondition } from './rules/ageTexts';
import { type TimelineRow, getDueMileage } from './rules/planTimeline';

/**
 * Used for the gap between the rows and for the length of the connector. The two must stay equal,
 * or the line ends short of the next badge or runs into it.
 */
const ROW_GAP = 12;
const BADGE = 44;
/**
 * The connector starts at this height in each row. The badge of the next maintenance is 44 high
 * and covers the first 16 of its line.
 */
const PLAIN_BADGE_HEIGHT = 28;

/**
 * The list around the rows has to use this style, since the connectors are built for exactly this
 * gap.
 */
export const historyTOItemGapStyle = { gap: ROW_GAP };

interface RegulationItemProps extends TimelineRow {
  /** The backend's id. Undefined if the user looks at a plan without a car. */
  carId?: string;
  /**
   * Runs on the scale of the maintenance numbers: the line of number 2 fills while the value goes
   * from 2 to 3.
   */
  animatedSV: SharedValue<number>;
}

export function HistoryTORegulationItem({ carId, animatedSV, ...row }: RegulationItemProps) {
  const { item, maintenance, deadline, isLast, isMissed, isNext, isUpcoming } = row;
  const { translations } = useLocale();
  const { certificates, formatString, historyTO } = translations;
  const { altBackground, primary400BG } = useThemedStyles();
  const navigation = useAppNavigation();
  const formatDay = useFormatDay();

  const timeCondition = getMaintenanceRegulationTimeCondition(translations, item.pastMonths, isUpcoming);
  // The due mileage takes the last visit into account. It is shown for the next maintenance, while
  // ordinary rows show the plan's own `pastMileage`.
  const mileage = getDueMileage(item, row.lastMileage);
  // Done rows use the primary colour and open ones the secondary. Without a car there is no such
  // distinction, and the primary colour is used throughout. White for the next maintenance takes
  // precedence, because its background is coloured.
  const calmColor = maintenance || !carId ? 'PrimaryText' : 'SecondaryText';
  const color = isNext ? 'white' : calmColor;
  // The row of the next maintenance shows no visit, even if it has an entry. The details still
  // receive `maintenance` itself.
  const visit = isNext ? undefined : maintenance;

  // The deadline is converted to a string for the route and stays undefined if there is none.
  const openDetails = () =>
    navigation.navigate('HistoryTODetail', {
      isNext,
      isUpcoming,
      item,
      deadline: deadline?.toISOString(),
      maintenance,
      timeCondition,
      carId,
      mileage,
      isMissed,
    });

  // The connector comes first, so the badge is drawn over it. The second line of the card is the
  // visit, the missed note, the term or the deadline; the next maintenance without a deadline has
  // no second line. The booking button lies outside the touchable area, so a tap on it does not
  // open the details as well.
  return (
    <View
      testID={`TIMELINE.ROW.${item.maintenanceNumber}`}
      style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}
    >
      {!isLast && <Connector number={item.maintenanceNumber} animatedSV={animatedSV} />}
      <View style={[sharedLayoutStyles.center, styles.badge, isNext && [styles.nextBadge, primary400BG]]}>
        <Typography size={18} fontWeight={600} colorVariant={color}>
          {item.maintenanceNumber}
        </Typography>
      </View>
      <View style={[styles.card, isNext ? primary400BG : altBackground]}>
        <StyledTouchableOpacity style={[sharedLayoutStyles.rowCenter, styles.content]} onPress={openDetails}>
          {visit && <Typography icon={IconEnum.Check} size={24} colorVariant="green200" />}
          <View
            style={[sharedLayoutStyles.flex, isNext ? sharedLayoutStyles.gap12 : sharedLayoutStyles.gap4]}
          >
            <Typography
              fontWeight={700}
              colorVariant={color}
            >{`${historyTO.maintenanceShort} №${orDash(item.maintenanceNumber)}`}</Typography>
            {visit && <VisitLine visit={visit} item={item} />}
            {!visit && !isNext && (
              <Typography size={14} colorVariant="SecondaryText">
                {isMissed
                  ? historyTO.noMaintenanceMark
                  : formatString(historyTO.onUsage, timeCondition, formatNumber(item.pastMileage))}
              </Typography>
            )}
            {isNext && deadline && (
              <Typography size={14} colorVariant="white">
                {formatString(historyTO.doNotBeLate, formatDay(deadline), formatNumber(mileage))}
              </Typography>
            )}
          </View>
          <Typography icon={IconEnum.ChevronRight} size={24} colorVariant="secondary400" />
        </StyledTouchableOpacity>
        {isUpcoming && (
          <ButtonWithText
            text={certificates.signUpTo}
            styleVariant={ButtonStyleVariantEnum.White}
            style={styles.signUp}
            onPress={() => navigation.navigate('CalculatorTO')}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The mileage falls back to the plan's value if the visit has none; because of `??`, a recorded 0
 * is kept. The no-break space holds the number and the unit together, and in a narrow card the
 * mileage as a whole wraps below the date.
 */
function VisitLine({ visit, item }: { visit: MaintenanceInfoResponse; item: MaintenanceRegulation }) {
  const { common } = useLocale().translations;
  const formatDay = useFormatDay();
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.visit]}>
      <Typography size={14} fontWeight={700} style={sharedLayoutStyles.flexGrow}>
        {capitalizeFirstLetter(formatDay(visit.dateClose), true)}
      </Typography>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap4]}>
        <Typography icon={IconEnum.Milleage16} colorVariant="primary400" />
        <Typography
          size={14}
          colorVariant="SecondaryText"
        >{`${formatNumber(visit.mileage ?? item.pastMileage)}${noBreakSpace}${common.km}`}</Typography>
      </View>
    </View>
  );
}

/** The line to the next maintenance. It is filled while the progress animation passes it. */
function Connector({ number, animatedSV }: { number: number; animatedSV: SharedValue<number> }) {
  const { primary400BG, secondary400BG } = useThemedStyles();
  // For number 2, a value of 1.5 gives 0%, 2.4 gives about 40% and 3.7 gives 100%. Without the
  // clamp, rows far from the current value would get negative heights or heights beyond the line.
  // `number` is a dependency because the animated style captures it.
  const fill = useAnimatedStyle(
    () => ({ height: `${clamp(animatedSV.get() - number, 0, 1) * 100}%` }),
    [number],
  );
  return (
    <View style={[styles.connector, secondary400BG]}>
      <Animated.View style={[primary400BG, fill]} />
    </View>
  );
}

/**
 * `top` and `bottom` together give the connector its height, which the percentage of the fill
 * refers to. It runs from under a plain badge across the gap of 12 to the following row. Its left
 * edge is at 44 / 2 - 1 = 21, next to the middle of the badge.
 */
const styles = StyleSheet.create({
  connector: {
    position: 'absolute',
    top: PLAIN_BADGE_HEIGHT,
    bottom: -ROW_GAP,
    left: BADGE / 2 - 1,
    width: 1,
  },
  badge: { width: BADGE, height: PLAIN_BADGE_HEIGHT },
  nextBadge: { height: BADGE, borderRadius: 16 },
  card: { flex: 1, borderRadius: 16 },
  content: { gap: 8, padding: 16 },
  visit: { flexWrap: 'wrap', columnGap: 8, rowGap: 4 },
  signUp: { margin: 16, marginTop: 4 },
});
