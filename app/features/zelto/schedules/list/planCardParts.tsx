/*
 * Provides the stateless parts that plan cards are built from: the texts for time and days, the
 * card surface, the row that joins both texts, and the on/off switch. The texts are derived from
 * the stored plan and the user's locale, and the caller places them in the row. The switch also
 * serves as a form field in the plan editor, so a change to it shows in both places.
 */
import { format } from 'date-fns/format';
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { SwitchWithText, type SwitchWithTextProps } from '@/ui/kit/choices/SwitchWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { useZeltoTelematicsSharedStyles } from '../../zeltoTelematicsSharedStyles';
import { getZeltoTelematicsScheduleDescription, type PlanTime } from '../planTimes';

/** The start time and the days of a plan, in local time and the user's language. */
export function usePlanTimeTexts({ startTime, weekDays }: PlanTime) {
  const { currentLocale, translations } = useLocale();
  // A missing start time counts as minute 0 and missing weekdays as an empty list.
  const { startDate, frequencyDescription } = getZeltoTelematicsScheduleDescription(
    startTime ?? 0,
    weekDays ?? [],
    currentLocale,
    translations.common.oneTime,
    translations.appSurvey.frequencyQuestion.options.daily,
  );
  // Only the time of day is taken from the date, in 24-hour form: half past seven in the evening
  // gives 19:30.
  return { time: format(startDate, 'HH:mm'), frequency: frequencyDescription };
}

export function PlanCard({ children }: PropsWithChildren) {
  const { surfaceCard } = useZeltoTelematicsSharedStyles();
  return (
    <View testID="ZELTO_PLAN_CARD" style={[surfaceCard, styles.card]}>
      {children}
    </View>
  );
}

export function FrequencyRow({ frequency, children }: { frequency: string; children: ReactNode }) {
  return (
    <View style={styles.frequency}>
      {children}
      <Typography icon={IconEnum.DotSmall} colorVariant="secondary500" />
      <Typography colorVariant="SecondaryText">{frequency}</Typography>
    </View>
  );
}

/**
 * The type leaves out both texts, so the wording is the same wherever the switch is used.
 */
export function PlanSwitch(props: Omit<SwitchWithTextProps, 'defaultText' | 'activeText'>) {
  const { common } = useLocale().translations;
  return <SwitchWithText defaultText={common.inactive} activeText={common.active} {...props} />;
}

/**
 * `rowCenter` is spread first, so the values after it take precedence. Wrapping lets a long list
 * of days move to the next line.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  frequency: { ...sharedLayoutStyles.rowCenter, flexWrap: 'wrap', columnGap: 4 },
});
