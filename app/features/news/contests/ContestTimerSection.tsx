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
  /** Shows the tag alone. */
  hideText?: boolean;
}

function useCountdown(contest: TimedContest) {
  const [now, setNow] = useState(() => new Date());
  const countdown = calculateContestTimerData(contest, now);
  const { referenceDate, refreshIntervalInMilliseconds: interval } = countdown;

  // A tab lives as long as the app: hours may have passed while nobody looked.
  useAppRestoredFromBackground(() => setNow(new Date()));
  useFocusEffect(
    useCallback(() => {
      const renew = () => setNow(new Date());
      renew();
      if (!referenceDate || !interval) return undefined;
      const timer = setInterval(renew, interval);
      return () => clearInterval(timer);
    }, [interval, referenceDate]),
  );

  return countdown;
}

/** How long it is until a contest starts or ends, or how it stands after the end. */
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
