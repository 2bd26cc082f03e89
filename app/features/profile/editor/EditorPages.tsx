import { type ReactElement, useEffect, useState } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { layoutWidth } from '@/services/constants/layout';
import { TabsWithAnimatedLine } from '@/ui/kit/tabs/TabsWithAnimatedLine';

interface EditorPagesProps {
  /** Only the first has fields that can be refused. */
  pages: readonly { title: string; content: ReactElement }[];
  initialIndex: number;
}

/** Pages side by side, turned by their tabs alone. All stay mounted: their fields belong to one form. */
export function EditorPages({ pages, initialIndex }: EditorPagesProps) {
  const [page, setPage] = useState(pages[initialIndex] ? initialIndex : 0);
  const position = useSharedValue(page);
  const shift = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * layoutWidth }] }));

  useEffect(() => position.set(withTiming(page)), [page, position]);

  const turnTo = (index: number) => {
    Keyboard.dismiss();
    setPage(index);
  };

  const { setFocus } = useFormContext();
  const { errors, submitCount } = useFormState();
  const [lastSubmit, setLastSubmit] = useState<{ count: number; refusedField?: string }>({
    count: submitCount,
  });
  if (lastSubmit.count !== submitCount) {
    const refusedField = Object.keys(errors).find((name) => name !== 'root');
    setLastSubmit({ count: submitCount, refusedField });
    if (refusedField) setPage(0);
  }
  // Its page can have the focus by now.
  useEffect(() => {
    if (lastSubmit.refusedField) setFocus(lastSubmit.refusedField);
  }, [lastSubmit, setFocus]);

  return (
    <>
      <TabsWithAnimatedLine
        // They know of no turn but their own.
        key={lastSubmit.refusedField && lastSubmit.count}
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
