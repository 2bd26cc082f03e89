import LibrarySheet, { type BottomSheetBackgroundProps, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';

import { useDragGuard } from '@/ui/kit/overlays/useDragGuard';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { SheetHandle } from './SheetHandle';
import type { SnapPoint, SnapSheetHandle, SnapSheetProps } from './snapSheetTypes';
import { useBrowserReach } from './useBrowserReach';
import { useRestAfterDrag } from './useRestAfterDrag';
import { SnapSheetContext } from './useSnapSheet';

/** The library demands a snap point. */
const OUT_OF_SIGHT = 1;
/** The library's own spring seems at rest long before it ends, and `onChange` would wait for that. */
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
  useBrowserReach(content, isClosed);
  useRestAfterDrag(onRest);

  // The library follows the keyboard only for a field that has told it of its focus. Focus bubbles, so
  // this does it for every field in the sheet.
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
 * A sheet that rests at snap points over the lower part of its parent, without a backdrop: what lies
 * behind stays usable. Content that scrolls takes `SnapSheetList` or `SnapSheetScrollView`.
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
      // The library drops what it is told before it has been measured, but starts where `index` says.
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

  const pointsText = JSON.stringify(snapPoints.length > 0 ? snapPoints : [OUT_OF_SIGHT]);
  const steadyPoints = useMemo(() => JSON.parse(pointsText) as SnapPoint[], [pointsText]);

  return (
    <SnapSheetContext value={handle}>
      <LibrarySheet
        ref={sheet}
        // Else a screen reader takes the whole sheet for one slider.
        accessible={false}
        accessibilityLabel={null}
        accessibilityRole={null}
        animationConfigs={MOTION}
        backgroundComponent={Background}
        enableDynamicSizing={false}
        enablePanDownToClose={isClosable}
        handleComponent={hasHandle ? SheetHandle : null}
        index={Math.min(startIndex, topIndex)}
        // The app is drawn from edge to edge, so no keyboard resizes its window: the sheet rises instead.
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
    // No shadow sets a dark sheet off from a dark page.
    borderTopWidth: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.12)',
    pointerEvents: 'none',
  },
  content: { flex: 1 },
});
