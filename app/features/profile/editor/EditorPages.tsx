import { type ReactElement, useEffect, useEffectEvent, useState } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { layoutWidth, UXTapZone8 } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TabsWithAnimatedLine } from '@/ui/kit/tabs/TabsWithAnimatedLine';

interface EditorPagesProps {
  /** Only the first has fields that can be refused. */
  pages: readonly { title: string; content: ReactElement }[];
  initialIndex: number;
}

/**
 * Pages side by side, turned by their tabs and to a field that keeps the form from being saved. All stay mounted:
 * their fields belong to one form.
 */
export function EditorPages({ pages, initialIndex }: EditorPagesProps) {
  const { formatString, profile } = useLocale().translations;
  const [page, setPage] = useState(pages[initialIndex] ? initialIndex : 0);
  const position = useSharedValue(page);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * layoutWidth }] }));

  useEffect(() => position.set(withTiming(page)), [page, position]);

  const turnTo = (index: number) => {
    Keyboard.dismiss();
    setPage(index);
  };

  const { setFocus, trigger } = useFormContext();
  const { errors, submitCount } = useFormState();
  const refusedField = Object.keys(errors).find((name) => name !== 'root');
  // Who leaves the fields is done with them, also with those that were never touched.
  useEffect(() => {
    if (page !== 0) void trigger();
  }, [page, trigger]);

  const [leadCount, setLeadCount] = useState(0);
  const leadToField = () => {
    setPage(0);
    setLeadCount((count) => count + 1);
  };
  const [lastSubmit, setLastSubmit] = useState(submitCount);
  if (lastSubmit !== submitCount) {
    setLastSubmit(submitCount);
    if (refusedField) leadToField();
  }
  const focusRefusedField = useEffectEvent(() => refusedField && setFocus(refusedField));
  // Its page can have the focus by now.
  useEffect(() => {
    if (leadCount > 0) focusRefusedField();
  }, [leadCount]);

  return (
    <>
      <TabsWithAnimatedLine
        // They know of no turn but their own.
        key={leadCount}
        tabs={pages.map(({ title }) => title)}
        initialActiveTab={page}
        onTabPress={turnTo}
      />
      <View style={styles.window}>
        <Animated.View style={[styles.row, shift]}>
          {pages.map(({ title, content }, index) => (
            // A browser's keyboard would reach the page that is out of sight.
            <View key={title} aria-hidden={index !== page} {...{ inert: index !== page }} style={styles.page}>
              {content}
            </View>
          ))}
        </Animated.View>
      </View>
      {page !== 0 && !!refusedField && (
        <StyledTouchableOpacity hitSlop={UXTapZone8} onPress={leadToField}>
          <Typography size={14} colorVariant="red300" aria-live="polite">
            {formatString(profile.checkPage, profile.personalInfo)}
          </Typography>
        </StyledTouchableOpacity>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  window: {
    flexGrow: 1,
    // A browser scrolls what is only hidden to a field that takes the focus while its page still slides in.
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
  },
  row: { flexDirection: 'row', flexGrow: 1 },
  page: { width: layoutWidth },
});
