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
  /** Only fields of the first page can have validation errors. */
  pages: readonly { title: string; content: ReactElement }[];
  initialIndex: number;
}

/**
 * Tabs for parts of one form. All pages stay mounted, so that their fields stay registered. An invalid submit opens
 * the first page and focuses the invalid field.
 */
export function EditorPages({ pages, initialIndex }: EditorPagesProps) {
  const { formatString, profile } = useLocale().translations;
  const [page, setPage] = useState(pages[initialIndex] ? initialIndex : 0);
  const position = useSharedValue(page);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * layoutWidth }] }));

  useEffect(() => position.set(withTiming(page)), [page, position]);

  const openPage = (index: number) => {
    Keyboard.dismiss();
    setPage(index);
  };

  const { setFocus, trigger } = useFormContext();
  const { errors, submitCount } = useFormState();
  const invalidField = Object.keys(errors).find((name) => name !== 'root');
  // Validate when the user leaves the first page, also fields that were never touched.
  useEffect(() => {
    if (page !== 0) void trigger();
  }, [page, trigger]);

  const [focusCount, setFocusCount] = useState(0);
  const showInvalidField = () => {
    setPage(0);
    setFocusCount((count) => count + 1);
  };
  const [lastSubmit, setLastSubmit] = useState(submitCount);
  if (lastSubmit !== submitCount) {
    setLastSubmit(submitCount);
    if (invalidField) showInvalidField();
  }
  const focusInvalidField = useEffectEvent(() => invalidField && setFocus(invalidField));
  // In an effect: the page must be visible before its field can get the focus.
  useEffect(() => {
    if (focusCount > 0) focusInvalidField();
  }, [focusCount]);

  return (
    <>
      <TabsWithAnimatedLine
        // TabsWithAnimatedLine reads `initialActiveTab` only on mount, so remount it.
        key={focusCount}
        tabs={pages.map(({ title }) => title)}
        initialActiveTab={page}
        onTabPress={openPage}
      />
      <View style={styles.window}>
        <Animated.View style={[styles.row, shift]}>
          {pages.map(({ title, content }, index) => (
            // `inert` keeps the Tab key out of the hidden page in the browser.
            <View key={title} aria-hidden={index !== page} {...{ inert: index !== page }} style={styles.page}>
              {content}
            </View>
          ))}
        </Animated.View>
      </View>
      {page !== 0 && !!invalidField && (
        <StyledTouchableOpacity hitSlop={UXTapZone8} onPress={showInvalidField}>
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
    // `clip`: with `hidden`, browsers scroll to a focused field while its page is still sliding in.
    overflow: Platform.select({ web: 'clip' as 'hidden', default: 'hidden' }),
  },
  row: { flexDirection: 'row', flexGrow: 1 },
  page: { width: layoutWidth },
});
