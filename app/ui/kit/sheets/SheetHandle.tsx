import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { UXTapZone8 } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useIsSheetRaised, useSnapSheet } from './useSnapSheet';

/** Can be dragged, or tapped by users who cannot drag. */
export function SheetHandle() {
  const { common } = useLocale().translations;
  const { secondary300 } = useAppTheme();
  const { collapse, expand, close } = useSnapSheet();
  const { enablePanDownToClose: isClosable } = useBottomSheetInternal();
  const isRaised = useIsSheetRaised();
  const frame = useRef<View>(null);
  useDragGuard(frame);

  const [label, press] = isRaised
    ? [common.collapse, collapse]
    : isClosable
      ? [common.hide, close]
      : [common.expand, expand];
  return (
    <View ref={frame}>
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        hitSlop={UXTapZone8}
        style={styles.handle}
        onPress={press}
      >
        <View style={[styles.bar, { backgroundColor: secondary300 }]} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { height: 24, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 32, height: 4, borderRadius: 2 },
});
