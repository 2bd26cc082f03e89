import { Children, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getBottomInset } from '@/services/utils/layout';
import { SnapSheet } from '@/ui/kit/sheets/SnapSheet';
import type { SnapPoint, SnapSheetProps } from '@/ui/kit/sheets/snapSheetTypes';

import { BOTTOM_SHEET_HANDLE_HEIGHT } from './mapConstants';

const BLOCK_GAP = 20;
const DEFAULT_SNAP_POINTS: readonly SnapPoint[] = ['70%', '100%'];

export interface BottomSheetProps extends Omit<SnapSheetProps, 'snapPoints'> {
  /** The block that stays visible when the sheet is collapsed. */
  initialVisibleChildren?: ReactNode;
  /** The snap points above the collapsed one. */
  initialSnapPoints?: readonly SnapPoint[];
  /** The visible height of `children` when the sheet is collapsed. */
  collapsedSnapOffset?: number;
}

/** The sheet over a map. The height of its first block sets its lowest snap point. */
export function BottomSheet({
  initialVisibleChildren,
  initialSnapPoints = DEFAULT_SNAP_POINTS,
  collapsedSnapOffset = 0,
  children,
  ...sheetProps
}: BottomSheetProps) {
  const insets = useSafeAreaInsets();
  const [blockHeight, setBlockHeight] = useState(0);
  const hasBlock = Children.toArray(initialVisibleChildren).length > 0;
  const collapsedHeight =
    blockHeight + getBottomInset(insets) - BLOCK_GAP + BOTTOM_SHEET_HANDLE_HEIGHT + collapsedSnapOffset;

  return (
    <SnapSheet
      {...sheetProps}
      snapPoints={hasBlock ? [collapsedHeight, ...initialSnapPoints] : initialSnapPoints}
    >
      {hasBlock && (
        // In the browser, a screen that is covered by another one reports a height of 0.
        <View
          style={styles.block}
          onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setBlockHeight(layout.height)}
        >
          {initialVisibleChildren}
        </View>
      )}
      {children}
    </SnapSheet>
  );
}

const styles = StyleSheet.create({ block: { gap: BLOCK_GAP, paddingBottom: BLOCK_GAP } });
