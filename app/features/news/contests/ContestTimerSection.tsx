/*
 * Shows a contest's countdown as a tag with an optional title. The hook keeps the current time in
 * state, and the texts are calculated from it on each render. That calculation also tells how
 * often to refresh, so the timer adapts as the end comes nearer.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { Typography } from '@/ui/kit/basics/Typography';
import { Tag } from '@/ui/kit/cards/Tag';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { calculateContestTimerData, type TimedContest } from './calculateContestTimerData';

interface ContestTimerSectionProps {
  item: TimedContest;
  textColorVariant?: TextColorName;
  containerStyles?: StyleProp<ViewStyle>;
  /** Shows only the tag. */
  hideText?: boolean;
}

function useCountdown(contest: TimedContest) {
  const [now, setNow] = useState(() => new Date());
  const countdown = calculateContestTimerData(contest, now);
  const { referenceDate, refreshIntervalInMilliseconds: interval } = countdown;

  // Tabs stay mounted, so the time may be hours old when the app returns from the background.
  useAppRestoredFromBackground(() => setNow(new Date()));
  // Runs while the screen has focus, and again when the interval or the date changes, for example
  // when a step of 15 minutes becomes one minute. Updating the time alone does not restart it,
  // because `now` is not a dependency.
  useFocusEffect(
    useCallback(() => {
      const update = () => setNow(new Date());
      update();
      // An interval of zero means no timer: the text is then renewed on focus or on return from
      // the background.
      if (!referenceDate || !interval) return undefined;
      const timer = setInterval(update, interval);
      // Stops the old timer on blur and before a new one starts, so two never run at once.
      return () => clearInterval(timer);
    }, [interval, referenceDate]),
  );

  return countdown;
}

/** The time until a contest starts or ends. After the end, its status. */
export function ContestTimerSection({
  item,
  textColorVariant,
  containerStyles,
  hideText = false,
}: ContestTimerSectionProps) {
  const { remainingTitle, tagText } = useCountdown(item);

  return (
    <View style={[styles.section, containerStyles]}>
      {!hideText && !!remainingTitle && (
        <Typography size={12} colorVariant={textColorVariant}>
          {remainingTitle}
        </Typography>
      )}
      <Tag text={tagText} labelColorVariant="primary400" labelFontWeight={600} fontSize={14} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { alignItems: 'flex-start', gap: 4 } });
