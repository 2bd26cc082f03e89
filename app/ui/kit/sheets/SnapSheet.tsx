import LibrarySheet, { type BottomSheetBackgroundProps, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';

import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { SheetHandle } from './SheetHandle';
import type { SnapPoint, SnapSheetHandle, SnapSheetProps } from './snapSheetTypes';
import { useExpandOnReach } from './useExpandOnReach';
import { useSnapAfterDrag } from './useSnapAfterDrag';
import { SnapSheetContext } from './useSnapSheet';

/** The library requires a snap point, also for a sheet that is not visible. */
const HIDDEN_SNAP_POINT = 1;
/** The library's default spring ends long after it looks finished, which would delay `onChange`. */
const MOTION = { duration: 280, easing: Easing.out(Easing.cubic) };

function Background({ style }: BottomSheetBackgroundProps) {
  const { commonBackground, secondary300 } = useAppTheme();
  return (
    <View
      style={[style, styles.background, { backgroundColor: commonBackground, borderColor: secondary300 }]}
    />
  );
}

type ContentProps = PropsWithChildren<{
  isClosed: boolean;
  testID?: string;
  onRest: (index: number) => void;
}>;

function Content({ isClosed, testID, onRest, children }: ContentProps) {
  const content = useRef<View>(null);
  useDragGuard(content);
  useExpandOnReach(content, isClosed);
  useSnapAfterDrag(onRest);

  // The library follows the keyboard only for its own text fields. Focus events bubble, so this does it for every
  // field in the sheet.
  const { animatedKeyboardState } = useBottomSheetInternal();
  const followKeyboard = (isFollowing: boolean) =>
    animatedKeyboardState.set((state) => {
      'worklet';
      return { ...state, target: isFollowing ? 1 : undefined };
    });

  return (
    <View
      ref={content}
      aria-hidden={isClosed}
      style={styles.content}
      testID={testID}
      onBlur={() => followKeyboard(false)}
      onFocus={() => followKeyboard(true)}
    >
      {children}
    </View>
  );
}

/**
 * A sheet with snap points over the lower part of its parent, without a backdrop, so that the content behind it stays
 * usable. For scrolling content use `SnapSheetList` or `SnapSheetScrollView`.
 */
export function SnapSheet({
  ref,
  snapPoints,
  index = 0,
  hasHandle = true,
  isClosable = false,
  onChange,
  testID,
  children,
}: SnapSheetProps) {
  const sheet = useRef<LibrarySheet>(null);
  const [startIndex, setStartIndex] = useState(index);
  const [isClosed, setIsClosed] = useState(index < 0);
  const restingIndex = useRef<number>(undefined);

  const topIndex = Math.max(0, snapPoints.length - 1);
  const handle = useMemo<SnapSheetHandle>(() => {
    const snapToIndex = (target: number) => {
      // The library ignores calls before its first layout, but then starts at `index`.
      if (restingIndex.current === undefined) setStartIndex(target);
      if (target < 0) sheet.current?.close();
      else sheet.current?.snapToIndex(target);
    };
    return {
      snapToIndex,
      collapse: () => snapToIndex(0),
      expand: () => snapToIndex(topIndex),
      close: () => snapToIndex(-1),
    };
  }, [topIndex]);
  useImperativeHandle(ref, () => handle, [handle]);

  const handleRest = (reached: number) => {
    setIsClosed(reached < 0);
    if (reached === restingIndex.current) return;
    restingIndex.current = reached;
    onChange?.(reached);
  };

  const pointsText = JSON.stringify(snapPoints.length > 0 ? snapPoints : [HIDDEN_SNAP_POINT]);
  const steadyPoints = useMemo(() => JSON.parse(pointsText) as SnapPoint[], [pointsText]);

  return (
    <SnapSheetContext value={handle}>
      <LibrarySheet
        ref={sheet}
        // Otherwise screen readers treat the whole sheet as one slider.
        accessible={false}
        accessibilityLabel={null}
        accessibilityRole={null}
        animationConfigs={MOTION}
        backgroundComponent={Background}
        enableDynamicSizing={false}
        enablePanDownToClose={isClosable}
        handleComponent={hasHandle ? SheetHandle : null}
        index={Math.min(startIndex, topIndex)}
        // The keyboard does not resize the window of an edge-to-edge app, so the sheet moves up instead.
        keyboardBehavior="interactive"
        keyboardBlurBehavior="restore"
        snapPoints={steadyPoints}
        onAnimate={(_from, to) => to >= 0 && setIsClosed(false)}
        onChange={handleRest}
        onClose={() => handleRest(-1)}
      >
        <Content isClosed={isClosed} testID={testID} onRest={handleRest}>
          {children}
        </Content>
      </LibrarySheet>
    </SnapSheetContext>
  );
}

const styles = StyleSheet.create({
  background: {
    // A border, because a shadow is not visible on a dark page.
    borderTopWidth: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
    pointerEvents: 'none',
  },
  content: { flex: 1 },
});
